import { observer } from 'mobx-react-lite';
import { type ReactElement, type Ref, useRef } from 'react';
import { type FlatList, type ScrollViewProps, StyleSheet } from 'react-native';
import type { FlatListPropsWithLayout } from 'react-native-reanimated';
import { EmptyView } from '../loading/EmptyView';
import { LoadingView } from '../loading/LoadingView';
import { type FootLook, ListFoot } from './ListFoot';
import { LongList } from './LongList';
import type { PagedRows } from './PageLoader';
import { PullRefresh } from './PullRefresh';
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
  /** Null for one that only offers another try after a failure. */
  foot?: FootLook | null;
} & Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange'>;

const DRAWN_AT_ONCE = 10;

/** A list that loads page by page, with everything that can stand in the place of its rows. */
export const PagedList = observer(function PagedList<Row>({
  list,
  keyOf,
  canPull = false,
  loading,
  failure,
  failureTop,
  empty = <EmptyView title="暂无相关数据" />,
  foot = {},
  contentContainerStyle,
  ...others
}: Props<Row>) {
  const { items, status, isReloading, hasFailed } = list;
  const isShown = status === 'success';
  const keys = uniqueKeys(items.map(keyOf));

  // The failure's own foot changes the list's length, and so reports the end again.
  const loadMore = () => isShown && !hasFailed && void list.more();

  // Nobody can scroll to the end of rows that leave room, and the toolkit overlooks it among those it draws at once.
  const room = useRef(0);
  const mayGrow = isShown && items.length > 0 && !list.end;
  const fillRoom = (width: number, height: number) => {
    others.onContentSizeChange?.(width, height);
    const isAllDrawn = items.length <= (Number(others.initialNumToRender) || DRAWN_AT_ONCE);
    if (mayGrow && isAllDrawn && height > 0 && height < room.current) loadMore();
  };

  const standIn = (status === 'loading' ? loading : failure) || (
    <LoadingView
      loadingStatus={status}
      failureTop={failureTop}
      onRefresh={() => void list.reload()}
    />
  );

  return (
    <LongList
      windowSize={11}
      {...others}
      data={isShown ? items : []}
      keyExtractor={(_, index) => keys[index] ?? ''}
      contentContainerStyle={[
        styles.content,
        contentContainerStyle,
        // Nothing may hide from `fillRoom` that the rows leave room.
        mayGrow && styles.asLongAsRows,
      ]}
      onEndReached={loadMore}
      onLayout={(event) => {
        room.current = event.nativeEvent.layout.height;
        others.onLayout?.(event);
      }}
      onContentSizeChange={fillRoom}
      ListEmptyComponent={isShown ? (empty ?? undefined) : standIn}
      ListFooterComponent={
        isShown && (foot || hasFailed) ? <ListFoot {...foot} list={list} /> : undefined
      }
      refreshControl={
        canPull ? (
          <PullRefresh refreshing={isShown && isReloading} onRefresh={() => void list.reload()} />
        ) : undefined
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  asLongAsRows: { flexGrow: 0, minHeight: 0 },
});
