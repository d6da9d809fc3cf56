/*
 * Shows the consultant's bar under the list of programmes, or nothing if the user gets no consult
 * entries or no adviser can be read from the route's data. Taps on the bar go through useConsult,
 * which also supplies the modal rendered next to it.
 */
import { observer } from 'mobx-react-lite';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { useUserStore } from '#/core/state/useStores';
import { ConsultantBar } from '#/ui/detail/ConsultantBar';
import { consultActions } from '#/ui/detail/consultActions';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useConsult } from '#/ui/detail/useConsult';
import { adviserIn } from './adviserIn';

type Props = { id?: Id; adviserData?: unknown; postAnalyticsData: PostRecord };

/**
 * The keys are the names that onConsult passes to openClue, so a new name has to be changed in
 * both places.
 */
const ENTRIES = {
  button: { name: '专业列表底部点击获客助手', code: 1030, withBooth: true },
  portrait: { name: '专业列表底部点击获客助手:点击顾问头像打开', code: 1029, withBooth: true },
};
const ORIGIN = { chatSource: '全部专业列表底部页面', expertCode: '960021' };

/** The consultant whom the university's page has handed over. */
export const ConsultFooter = observer(function ConsultFooter({
  id,
  adviserData,
  postAnalyticsData,
}: Props) {
  const { openClue, modal } = useConsult({
    entries: ENTRIES,
    page: PageNames.SchoolMajorList,
    postAnalyticsData,
    channel: '1079204',
  });
  const adviser = adviserIn(adviserData);
  // The store's hook sits in the first operand on purpose of order: behind `!adviser ||` it would
  // be skipped on some renders, which React's rules for hooks forbid.
  if (!showsConsultEntries(useUserStore().info) || !adviser) return null;
  return (
    <>
      <ConsultantBar
        id={id}
        adviser={adviser}
        actions={consultActions((button_id) => postAnalyticsData({ button_id }), ORIGIN)}
        onConsult={(isPortrait) => openClue(isPortrait ? 'portrait' : 'button', adviser)}
      />
      {modal}
    </>
  );
});
