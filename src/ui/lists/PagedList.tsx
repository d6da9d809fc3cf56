import { observer } from 'mobx-react-lite';
import { type ReactElement, type Ref, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type FlatList, type ScrollViewProps, StyleSheet } from 'react-native';
import type { FlatListPropsWithLayout } from 'react-native-reanimated';
import { clock } from '#/core/time/clock';
import { EmptyView } from '../loading/EmptyView';
import { LoadingView } from '../loading/LoadingView';
import { LoadMoreFooter } from '../loading/LoadMoreFooter';
import { LongList } from './LongList';
import type { PagedRows } from './PageLoader';
import { PullRefresh } from './PullRefresh';
import { RetryFooter } from './RetryFooter';
import { uniqueKeys } from './uniqueKeys';

type Taken =
  | 'data'
  | 'keyExtractor'
  | 'refreshControl'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'onEndReached'
  | 'onLayout'
  | 'onContentSizeChange';

/** Besides these it takes what the toolkit's list takes, also animated scroll handlers. */
type Props<Row> = Omit<FlatListPropsWithLayout<Row>, Taken> & {
  ref?: Ref<FlatList>;
  /** From `usePagedList`, `usePagedQuery`, or a store's `PageLoader`. */
  list: Omit<PagedRows<Row>, 'edit'>;
  keyOf: (row: Row) => string | number;
  /** Whether a pull at the top loads the list again. */
  canPull?: boolean;
  /** What stands there during a first page, such as skeleton rows. */
  loading?: ReactElement;
  /** What stands there after a failed first page, in place of the usual view. */
  failure?: ReactElement;
  /** See `LoadingView`. */
  failureTop?: number;
  /** Null for nothing. */
  empty?: ReactElement | null;
  footer?: ReactElement;
} & Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange'>;

/** By then the new rows have told their size. */
const LAID_OUT = 500;

/** A list that loads page by page, with everything that can stand in the place of its rows. */
export const PagedList = observer(function PagedList<Row>({
  list,
  keyOf,
  canPull = false,
  loading,
  failure,
  failureTop,
  empty = <EmptyView title="暂无相关数据" />,
  footer = <LoadMoreFooter length={list.items.length} isEnd={list.end} />,
  contentContainerStyle,
  ...others
}: Props<Row>) {
  const { items, status, isReloading, hasFailed } = list;
  const isShown = status === 'success';
  const keys = uniqueKeys(items.map(keyOf));

  // The failure's own foot changes the list's length, and so reports the end again.
  const loadMore = () => isShown && !hasFailed && void list.more();

  const mayGrow = isShown && items.length > 0 && !list.end;
  const sizes = useRef({ room: 0, content: 0 });
  const fillRoom = useEffectEvent((before: number) => {
    const { room, content } = sizes.current;
    // On a covered page nothing has a size, and a list as high as its rows scrolls with the page around it.
    if (room === 0 || content === 0 || content === room) return;
    if (content < room || content === before) loadMore();
  });
  const count = mayGrow ? items.length : 0;
  // The toolkit tells of the end only where the content's length changes. Rows that leave room don't change it.
  useLayoutEffect(() => {
    if (count === 0) return;
    const before = sizes.current.content;
    return clock.after(LAID_OUT, () => fillRoom(before));
  }, [count]);

  const standIn = (status === 'loading' ? loading : failure) || (
    <LoadingView
      loadingStatus={status}
      failureTop={failureTop}
      onRefresh={() => void list.reload()}
    />
  );
  const foot = hasFailed ? <RetryFooter onPress={() => void list.more()} /> : footer;

  return (
    <LongList
      windowSize={11}
      {...others}
      data={isShown ? items : []}
      keyExtractor={(_, index) => keys[index] ?? ''}
      contentContainerStyle={[!mayGrow && styles.content, contentContainerStyle]}
      onEndReached={loadMore}
      onLayout={(event) => {
        sizes.current.room = event.nativeEvent.layout.height;
        others.onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        sizes.current.content = height;
        others.onContentSizeChange?.(width, height);
      }}
      ListEmptyComponent={isShown ? (empty ?? undefined) : standIn}
      ListFooterComponent={isShown ? foot : undefined}
      refreshControl={
        canPull ? (
          <PullRefresh refreshing={isShown && isReloading} onRefresh={() => void list.reload()} />
        ) : undefined
      }
    />
  );
});

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
