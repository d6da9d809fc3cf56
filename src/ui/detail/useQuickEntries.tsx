import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { watchSession } from '#/core/state/inThisSession';
import { useLayer } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';
import { CommonMore } from './CommonMore';
import type { PostRecord } from './PostRecord';
import type { QuickRow } from './QuickTile';
import { useWhileHere } from './useWhileHere';

type Rows = { data?: QuickRow[] | null };

const KINDS = {
  1: { lock: 'univ-more-menu', near: (id: Id) => api.univRelatedlist<Rows>({ id, page_size: 6 }) },
  2: {
    lock: 'major-more-menu',
    near: (id: Id) => api.majorRelatedMajors<Rows>({ is_detail: 1, id, page_size: 10 }),
  },
  3: { lock: 'case-more-menu', near: (id: Id) => api.caseRelatelist<Rows>({ id, page_size: 20 }) },
};

/** The sheet behind a detail page's 更多: `tab` is 1 for a university, 2 for a programme, 3 for a case. */
export function useQuickEntries(tab: keyof typeof KINDS, id: Id, postAnalyticsData: PostRecord) {
  const { lock, near } = KINDS[tab];
  const layer = useLayer<{ nearDatas: QuickRow[]; historyDatas: QuickRow[] }>();
  useModalLock(lock, layer.isOpen);
  const whileHere = useWhileHere();

  const load = async () => {
    const isSameStudent = watchSession();
    const [close, seen] = await Promise.all([
      near(id),
      api.getMajorHistoryList<Rows>({ is_detail: 1, type: tab }),
    ]);
    const history = isSameStudent() ? seen.data?.data : null;
    return { nearDatas: close.data?.data ?? [], historyDatas: history ?? [] };
  };
  const open = () =>
    void whileHere(load, (lists) => {
      layer.open(lists);
      postAnalyticsData({ button_id: ClickTypes.More, module_name: '更多' });
    });

  const sheet = layer.value && (
    <CommonMore
      {...layer.value}
      visible={layer.isOpen}
      onpenMore={layer.close}
      postAnalyticsData={postAnalyticsData}
      tab={tab}
      id={id}
    />
  );
  return { open, sheet };
}
