/*
 * Shows the follow list screen in one of three layouts. Without follows, the main list holds
 * recommendations under an empty notice; with them, it is either the student's own list below its
 * filters or the separate recommended list. `Lists` owns the tab and the query, hands the query to
 * `useFollowLists` and draws the lists that come back, and all rows share one `toggle`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { RuledTitle } from '../RuledTitle';
import { FollowItem } from './FollowItem';
import type { FollowTarget } from './FollowTarget';
import { QueryBars } from './QueryBars';
import { TabbedHeader } from './TabbedHeader';
import { type FollowQuery, useFollowLists } from './useFollowLists';
import { useFollowToggle } from './useFollowToggle';

const RECOMMENDED = 1;
/**
 * A value of `sort`, not a tab, though the number is the same as above.
 */
const RECENT = 1;

/** The schools and programmes that the student follows, and others that they might. */
export const FollowList = observer(function FollowList() {
  // Another guest id means another key, so `Lists` is mounted afresh: tab, query and loaded rows
  // of the former user are dropped, and the counts are asked again.
  return <Lists key={useUserStore().info?.id_guest} />;
});

const EmptyTips = ({ text = '暂无内容' }: { text?: string }) => (
  <View style={styles.tips}>
    <EmptyView title={text} style={styles.tipsPicture} />
  </View>
);

const Lists = observer(function Lists() {
  const analytics = usePostAnalysisData(PageNames.FollowList);
  const post = analytics.postAnalyticsData;
  useScreenRecords(analytics);
  const setup = useAppStore().config?.config?.['login-setup'];

  const [tab, setTab] = useState(0);
  const [query, setQuery] = useState<FollowQuery>({ type: 0, sort: 0 });
  const { main, recommended, hasFollows, hasBothKinds } = useFollowLists(query);
  const { toggle, alert } = useFollowToggle(post);

  const changeTab = (next: number) => {
    // Coming over from the other tab reloads the recommendations; a tap on the tab that is already
    // open does not.
    if (next === RECOMMENDED && tab !== next) void recommended.reload();
    setTab(next);
  };
  const changeQuery = (next: FollowQuery) => {
    // A changed query is a new question to the list, which then loads by itself. Only the same
    // choice made again needs a reload of its own.
    if (next.type === query.type && next.sort === query.sort) void main.reload();
    setQuery(next);
  };

  // Shared by all three lists and spread first, so that the followed list can raise
  // `initialNumToRender` to 20.
  const rows = {
    canPull: true,
    failureTop: 120,
    initialNumToRender: 15,
    onEndReachedThreshold: 0.1,
    // School 12 and programme 12 become `1 12` and `2 12`; by id alone they would clash in a mixed
    // list.
    keyOf: ({ id, type }: FollowTarget) => `${type} ${id}`,
    renderItem: ({ item }: { item: FollowTarget }) => (
      <FollowItem item={item} onPress={toggle} postAnalyticsData={post} />
    ),
  };
  const band = <RuledTitle title="您可能感兴趣的院校专业" />;
  // A missing setting becomes the text `undefined` and so keeps the tabs; only 0, as number or
  // string, hides them.
  const hasTabs = hasFollows && String(setup) !== '0';
  return (
    <Page
      title="关注列表"
      header={hasTabs ? <TabbedHeader tab={tab} onTab={changeTab} /> : undefined}
    >
      {!hasFollows && (
        <PagedList
          {...rows}
          list={main}
          empty={null}
          ListHeaderComponent={
            main.status === 'success' ? (
              <>
                <EmptyTips />
                {band}
              </>
            ) : undefined
          }
        />
      )}
      {hasFollows && tab === RECOMMENDED && (
        <PagedList {...rows} list={recommended} ListHeaderComponent={band} />
      )}
      {hasFollows && tab !== RECOMMENDED && (
        <>
          <QueryBars query={query} hasBothKinds={hasBothKinds} onChange={changeQuery} post={post} />
          <PagedList
            {...rows}
            list={main}
            initialNumToRender={20}
            empty={
              <EmptyTips
                text={query.sort === RECENT ? '您关注的院校专业近一个月内无更新内容' : '暂无数据'}
              />
            }
          />
        </>
      )}
      <BottomSafeSpacer />
      {alert}
    </Page>
  );
});

const styles = StyleSheet.create({
  tips: { height: 240 },
  tipsPicture: { paddingBottom: 0 },
});
