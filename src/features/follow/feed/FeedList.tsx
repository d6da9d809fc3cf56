/*
 * Shows the store's feed as a list that can be pulled to refresh and loads more near its end.
 * Rows, flags and the version all come from `dynamicDatas`, read inside an observer, so a change
 * in the store redraws the list. What a student does to a row goes out through `actions`, and
 * scrolling is left to `useFeedScroll`.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { adaptW, HEIGHT } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { ListFoot } from '#/ui/lists/ListFoot';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { isUpdate } from '../feedEdits';
import { RuledTitle } from '../RuledTitle';
import { DynamicItem } from './DynamicItem';
import type { FollowProps } from './FollowProps';
import { useFeedScroll } from './useFeedScroll';

type Props = {
  page: FollowProps;
  /**
   * Taken from the row's own props, so the two can't drift apart.
   */
  actions: Pick<ComponentProps<typeof DynamicItem>, 'onOpenClose' | 'onFollow' | 'changeShadow'>;
};

export const FeedList = observer(function FeedList({ page, actions }: Props) {
  const userStore = useUserStore();
  const { isPermission } = userStore;
  const { list, isEnd, hasFailed, showLoading, refreshVersion } = userStore.dynamicDatas;
  const { scroller, onPull } = useFeedScroll(page, refreshVersion);

  // Worked out for the whole list and looked up by index, since a single entry can't tell whether
  // its id occurs twice. An entry that isn't an update goes by its type.
  const keys = uniqueKeys(list.map((entry) => (isUpdate(entry) ? entry.id : entry.type)));
  const more = () => void userStore.getDynamicList(isPermission, false);
  // A new `refreshVersion` changes the key, so React mounts a fresh list that has none of the old
  // one's scroll state. The `slice` reads the observable array during the render and gives the
  // list a new one, so edits made in place are seen too. Scrolling asks for no page while the list
  // is empty or after a failure; then `more` is left to the foot.
  return (
    <FlatList
      key={refreshVersion}
      {...scroller}
      data={list.slice()}
      keyExtractor={(_, index) => keys[index] ?? ''}
      renderItem={({ item }) => (
        <DynamicItem
          type="list"
          data={item}
          isPermission={isPermission}
          selectId={page.selectId}
          {...actions}
        />
      )}
      contentContainerStyle={styles.content}
      ListHeaderComponent={isPermission ? undefined : EmptyFollowList}
      ListEmptyComponent={<EmptyView title="暂无相关动态" style={styles.empty} />}
      ListFooterComponent={
        <ListFoot
          list={{ items: list, end: isEnd, hasFailed, more }}
          backgroundColor="transparent"
        />
      }
      onEndReached={() => list.length > 0 && !hasFailed && more()}
      onEndReachedThreshold={0.5}
      refreshControl={<PullRefresh refreshing={showLoading} onRefresh={onPull} />}
      windowSize={10}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  );
});

/**
 * Stands above the recommendations, not in their place: its last line is the title for the rows
 * that follow.
 */
const EmptyFollowList = () => (
  <View>
    <EmptyView title="暂无内容" style={styles.nothing} />
    <Text style={styles.advice}>快去将院校专业添加至选校清单获取最新动态吧～</Text>
    <RuledTitle title="您可能感兴趣的内容" />
  </View>
);

const styles = StyleSheet.create({
  // The tab bar's bubble stands over the list's lower edge.
  content: { paddingTop: adaptW(10), paddingBottom: 20 },
  empty: { minHeight: HEIGHT - 300, backgroundColor: 'transparent' },
  nothing: { minHeight: 200, paddingBottom: 0, backgroundColor: 'transparent' },
  advice: {
    marginBottom: 12,
    fontSize: 12,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.faint,
  },
});
