/*
 * Shows one programme row and, after the last row that the section had already shown, the divider.
 */
import { observer } from 'mobx-react-lite';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { isLastSeen } from '#/cards/isLastSeen';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import { ProgrammeRow } from '#/cards/programmes/ProgrammeRow';
import { SeenDivider } from '#/cards/SeenDivider';
import { useUserStore } from '#/core/state/useStores';
import { KINDS } from '../store/listKinds';
import type { ResultRowProps } from './ResultRowProps';

/** A programme among search results. */
export const MajorItem = observer(function MajorItem({
  isFirst,
  index,
  ...row
}: ResultRowProps<MajorListRow>) {
  const { cname_cate, major_detail_name, cname_schl, sort_name, sort } = row.data;
  // Indexes start at 0, so the last of shown rows has index shown - 1. rowPlaces adds the
  // divider's height at that same index; change both together, or the rows below stand off their
  // computed places. The marked row drops its ruled frame because the divider follows it.
  const isMarked = isLastSeen({ isFirst, index }, KINDS.major.shown - 1);
  return (
    <>
      <ProgrammeRow
        {...row}
        frame={isMarked ? 'plain' : 'ruled'}
        rank={{ sort_name, sort }}
        chips={[cname_cate, major_detail_name, cname_schl].flatMap((text) => text || [])}
        showsFlag={showsConsultEntries(useUserStore().info)}
        showsFee
        facts="under"
      />
      {isMarked && <SeenDivider />}
    </>
  );
});
