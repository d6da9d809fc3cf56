import { observer } from 'mobx-react-lite';
import { type ReactElement, type Ref, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import Animated, { type FlatListPropsWithLayout } from 'react-native-reanimated';
import { EmptyView } from '../page/EmptyView';
import { LoadingView } from '../page/LoadingView';
import { LoadMoreFooter } from '../page/LoadMoreFooter';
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
  | 'onTouchStart';

/** Besides these it takes what the toolkit's list takes, also animated scroll handlers. */
type Props<Row> = Omit<FlatListPropsWithLayout<Row>, Taken> & {
  ref?: Ref<FlatList>;
  /** From `usePagedList`, or a store's `PageLoader`. */
  list: PagedRows<Row>;
  keyOf: (row: Row) => string | number;
  /** Whether a pull at the top loads the list again. */
  canPull?: boolean;
  empty?: ReactElement;
  footer?: ReactElement;
};

/** A list that loads page by page, with everything that can stand in the place of its rows. */
export const PagedList = observer(function PagedList<Row>({
  list,
  keyOf,
  canPull = false,
  empty = <EmptyView title="暂无相关数据" />,
  footer = <LoadMoreFooter length={list.items.length} isEnd={list.end} />,
  contentContainerStyle,
  ...others
}: Props<Row>) {
  const { items, status, isReloading } = list;
  const isShown = status === 'success';
  const keys = uniqueKeys(items.map(keyOf));

  const endedAt = useRef(0);
  const loadMore = () => {
    if (!isShown) return;
    endedAt.current = items.length;
    void list.more();
  };
  /** The list reports its end once for every length. When that load failed, the next touch tries again. */
  const retryMore = () => {
    if (endedAt.current === items.length) loadMore();
  };

  return (
    <Animated.FlatList
      windowSize={11}
      {...others}
      data={isShown ? items : []}
      keyExtractor={(_, index) => keys[index] ?? ''}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      onEndReached={loadMore}
      onTouchStart={retryMore}
      ListEmptyComponent={
        isShown ? (
          empty
        ) : (
          <LoadingView loadingStatus={status} onRefresh={() => void list.reload()} />
        )
      }
      ListFooterComponent={isShown ? footer : undefined}
      refreshControl={
        canPull ? (
          <PullRefresh refreshing={isShown && isReloading} onRefresh={() => void list.reload()} />
        ) : undefined
      }
    />
  );
});

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
