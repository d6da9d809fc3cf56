/*
 * Lists the talks of the question bank page by page under the chosen part and type. Each choice
 * raises a counter, which starts a new paged load and mounts a new list. Coming back to the screen
 * takes another path: the rows already shown are fetched again and replaced in place, so the
 * scroll position stays. A user who is not signed in is sent to the login.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { useUserStore } from '#/core/state/useStores';
import { latestOnly } from '#/core/time/latestOnly';
import { useLayer } from '#/ui/layers/useLayer';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useIndicator } from '#/ui/loading/useIndicator';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { Draggable } from '#/ui/scroll/Draggable';
import { logView } from '../clickLog';
import { FloatingFace } from '../page/FloatingFace';
import { IeltsPage } from '../page/IeltsPage';
import { loginFor } from '../page/openSignedIn';
import { FOOTER_TEXTS, idOf } from '../page/rows';
import { useFirstTime } from '../page/useFirstTime';
import type { Numeric, YasiTalk } from '../records';
import { type TalkFilter, TalkFilters, type TalkOptions } from './TalkFilters';
import { TalkItem } from './TalkItem';
import { YasiExplainModal } from './YasiExplainModal';

/**
 * Used both for the request and for finding the end in `readTalks`; the two must agree.
 */
const PAGE_SIZE = 10;

type TalkPage = { list?: YasiTalk[] | null; total_count?: Numeric | null };

function readTalks({ list, total_count }: TalkPage, page: number) {
  const rows = list ?? [];
  const total = Number(total_count ?? 0);
  // Page 3 with 4 rows covers 2 * 10 + 4 = 24 talks, so a total of 24 ends the list and 25 does
  // not. An empty page ends it whatever the total says, which prevents endless loading, and a
  // missing total counts as 0 and ends it too.
  return { rows, total, end: rows.length === 0 || (page - 1) * PAGE_SIZE + rows.length >= total };
}

/** The question bank. */
export const YasiList = observer(function YasiList() {
  useVisit(PageNames.YasiList);
  useEffect(() => logView('talk_list'), []);
  const explanation = useLayer();
  useFirstTime('yasi', true, explanation.open);

  const userStore = useUserStore();
  const { info } = userStore;
  // Runs again when `info` changes, so the unread count is fetched once the login has filled it
  // in.
  useEffect(() => {
    if (info) void userStore.getUnreadMessage();
    else loginFor('yasilist');
  }, [info, userStore]);

  const [filter, setFilter] = useState<TalkFilter>({ talk_part: '1', talk_type: '' });
  const options = useAnswer('all', () => api.getTalkOptions<TalkOptions>());
  // Counts choices instead of using the filter as key, because choosing the same option twice
  // leaves the filter equal but must still load.
  const [choices, setChoices] = useState(0);
  // Each choice loads anew, also of what is chosen already.
  const list = usePagedList<YasiTalk, TalkPage>(
    choices,
    (page) => {
      // The options have no retry of their own on this page, so loading any page of talks also
      // tries them again after a failure.
      if (options.status === 'error') void options.reload();
      return api.getTalkList({ ...filter, page, count: PAGE_SIZE });
    },
    { read: readTalks },
  );
  // Kept in state so that all calls go through one wrapper; a new wrapper per render could not
  // know of the earlier requests.
  const [askAgain] = useState(() => latestOnly(api.getTalkList<TalkPage>));
  // An effect event sees the current filter and list, although the focus effect that calls it has
  // no dependencies and is not set up again for each change.
  const showProgress = useEffectEvent(async () => {
    // At the first focus nothing has been loaded yet, and the paged list does that itself.
    if (list.items.length === 0) return;
    // Asks for what is shown as a single page: with three pages loaded, page 1 with a count of 30
    // covers them all.
    const shown = { ...filter, page: 1, count: list.items.length };
    const answer = await askAgain(shown);
    // A failed or missing answer leaves the rows as they are, without a message.
    if (answer?.code !== 0) return;
    const latest = new Map(answer.data?.list?.map((talk) => [talk.id, talk]));
    // Replaces by id and keeps the order. A talk that the answer lacks keeps its old row, and one
    // that is new in the answer is not added, so the list neither shrinks nor jumps.
    list.edit((talks) => talks.map((talk) => latest.get(talk.id) ?? talk));
  });
  // Whoever comes back from practising finds the list where it was.
  useFocusEffect(useCallback(() => void showProgress(), []));
  const choose = (chosen: TalkFilter) => {
    // Both updates land in one render, so the load started by the new count already uses the new
    // filter.
    setFilter(chosen);
    setChoices((count) => count + 1);
  };
  // The first load is left to the list's own loading view. After a choice that view is empty, and
  // this indicator takes its place; it also shows when a list that has loaded once reloads.
  useIndicator(list.isReloading && (choices > 0 || list.status === 'success'), '正在加载');

  return (
    <IeltsPage
      title="雅思口语题库"
      ground="assets/yasi_list_bg.png"
      pageInfo={{ page: PageNames.YasiList }}
      share={{ path: '/subpages/yasi/list' }}
      footer={
        <Draggable onPress={explanation.open}>
          <FloatingFace picture="btn-explain.png" name="题库说明" />
        </Draggable>
      }
    >
      <TalkFilters options={options.data} filter={filter} onChoose={choose} />
      <PagedList
        key={choices}
        list={list}
        keyOf={idOf}
        canPull
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => <TalkItem item={item} />}
        loading={choices > 0 ? <View /> : undefined}
        empty={<EmptyView title="暂无数据" style={styles.empty} />}
        foot={{ ...FOOTER_TEXTS, backgroundColor: 'transparent' }}
      />
      <YasiExplainModal layer={explanation} />
    </IeltsPage>
  );
});

const styles = StyleSheet.create({ empty: { backgroundColor: 'transparent' } });
