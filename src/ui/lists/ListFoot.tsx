import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LoadMoreFooter } from '../loading/LoadMoreFooter';
import { LoadingEnd } from './LoadingEnd';
import type { PagedRows } from './PageLoader';
import { RetryFooter } from './RetryFooter';

export type FootLook = {
  loadingText?: string;
  endText?: string;
  /** White unless given. */
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** It stands inside a longer page, and looks like `LoadingEnd`. */
  isInPage?: boolean;
  /** An empty list has a foot too. */
  evenEmpty?: boolean;
  /** No page is on its way: until one is, the foot says nothing. */
  isIdle?: boolean;
};

type Props = FootLook & {
  list: Pick<PagedRows<unknown>, 'items' | 'end' | 'hasFailed'> & { more: () => unknown };
};

/** What stands under the rows of every list that loads page by page: try again, more to come, or the end. */
export const ListFoot = observer(function ListFoot({ list, style, ...look }: Props) {
  const { isInPage, evenEmpty, isIdle, ...words } = look;
  const { end, hasFailed } = list;
  const { length } = list.items;
  if (length === 0 && !isInPage && !evenEmpty && !hasFailed) return null;
  return (
    <View style={style}>
      {hasFailed ? (
        <RetryFooter onPress={() => void list.more()} />
      ) : isIdle && !end ? null : isInPage ? (
        <LoadingEnd end={end} loading text={length} endText={words.endText} />
      ) : (
        <LoadMoreFooter {...words} isEnd={end} />
      )}
    </View>
  );
});
