import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { useUserStore } from '#/core/state/useStores';
import { useLayer } from '#/ui/layers/useLayer';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useIndicator } from '#/ui/loading/useIndicator';
import { useVisit } from '#/ui/page/useVisit';
import { Draggable } from '#/ui/scroll/Draggable';
import { logView } from '../clickLog';
import { FloatingFace } from '../page/FloatingFace';
import { IeltsPage } from '../page/IeltsPage';
import { loginFor } from '../page/openSignedIn';
import { FOOTER_TEXTS, idOf } from '../page/rows';
import { useFirstTime } from '../page/useFirstTime';
import type { Numeric, YasiTalk } from '../records';
import { type TalkFilter, TalkFilters } from './TalkFilters';
import { TalkItem } from './TalkItem';
import { YasiExplainModal } from './YasiExplainModal';

const PAGE_SIZE = 10;

type TalkPage = { list?: YasiTalk[] | null; total_count?: Numeric | null };

function readTalks({ list, total_count }: TalkPage, page: number) {
  const rows = list ?? [];
  const total = Number(total_count ?? 0);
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
  useEffect(() => {
    if (info) void userStore.getUnreadMessage();
    else loginFor('yasilist');
  }, [info, userStore]);

  const [filter, setFilter] = useState<TalkFilter>({ talk_part: '1', talk_type: '' });
  const [choices, setChoices] = useState(0);
  // Each choice loads anew, also of what is chosen already.
  const list = usePagedList<YasiTalk, TalkPage>(
    choices,
    (page) => api.getTalkList({ ...filter, page, count: PAGE_SIZE }),
    { read: readTalks },
  );
  const choose = (chosen: TalkFilter) => {
    setFilter(chosen);
    setChoices((count) => count + 1);
  };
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
      <TalkFilters filter={filter} onChoose={choose} />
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
