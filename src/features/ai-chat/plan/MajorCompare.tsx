/*
 * Shows the live comparison table of a plan and handles the presses in it. The columns come from
 * usePlanTable and the scroll state from the parent. A press on a rank or on a column's card posts
 * an analytics event and then navigates, while a tip press puts its key into a layer from which
 * the dialog beside the table takes its text.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { ClickTypes } from '#/api/analytics';
import { LiveTable } from '#/cards/compare/LiveTable';
import type { PkItem } from '#/cards/compare/records';
import type { TableScroll } from '#/cards/compare/scrolling/useTableScroll';
import type { CellOptions } from '#/cards/compare/TableLook';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import type { VisitRecords } from '../useVisitRecords';
import { GearCard } from './GearCard';
import { COMPARE_TAB, type PlanPage } from './PlanPage';
import { CELLS, TIPS, usePlanTable } from './planTable';

const module_name = COMPARE_TAB.label;

type Props = { page: PlanPage; scroll: TableScroll; post: VisitRecords['postAnalyticsData'] };

export const MajorCompare = observer(function MajorCompare({ page, scroll, post }: Props) {
  const table = usePlanTable(page);
  const tip = useLayer<string>();
  // Memoised so that the cells get the same options object until tip.open or post changes. The
  // handlers stand after the spread, so they win over entries of the same name in CELLS.
  const cells = useMemo<CellOptions>(
    () => ({
      ...CELLS,
      onTip: tip.open,
      onRank(related_id, address) {
        post({ button_id: ClickTypes.RankDetail, related_id, module_name });
        newRouteTo(address);
      },
    }),
    [tip.open, post],
  );
  const open = ({ id }: PkItem) => {
    post({ button_id: ClickTypes.MajorDetail, related_id: id, module_name });
    newRouteTo(addressTo('major', { id }));
  };

  // Stands below the hooks because an early return above them would change how many run per
  // render. The retry repeats the comparison request alone and leaves the rest of the page as it
  // is.
  if (page.comparisonStatus === 'error') {
    return <LoadingView loadingStatus="error" failureTop={40} onRefresh={page.getPkList} />;
  }
  return (
    <>
      <LiveTable
        {...table}
        scroll={scroll}
        cells={cells}
        card={(column) => <GearCard column={column} onPress={() => open(column)} />}
      />
      <TipsModal
        {...TIPS[tip.value ?? '']}
        modalVisible={tip.isOpen}
        lockName="ai-pick-school-tips-modal"
        onClose={tip.close}
      />
    </>
  );
});
