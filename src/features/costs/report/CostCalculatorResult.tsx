/*
 * Shows one cost report as a page, built from the id and answer in the route. A Budget holds all
 * that is loaded or picked, and as an observer the screen redraws when the fields it reads change.
 * The sections below get plain values and callbacks; presses are recorded here before or after
 * they navigate or share.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { ClickTypes } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { CostPage } from '../CostPage';
import { parseAnswerString } from '../costAnswer';
import type { CollegeCost } from '../records';
import { useCostRecords } from '../useCostRecords';
import { Budget } from './Budget';
import { BudgetCard } from './BudgetCard';
import { CollegeCosts } from './CollegeCosts';
import { CostPanel } from './CostPanel';
import { ReportFooter } from './ReportFooter';
import { SavingHints } from './SavingHints';
import { shareBudget } from './shareBudget';
import { useReportFilters } from './useReportFilters';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    costcalculatorresult: { id?: string; answer?: string; answerObject?: string };
  }
}

/**
 * Used for the tips when the report's country is missing, zero or not a number.
 */
const DEFAULT_COUNTRY = 7;

export const CostCalculatorResult = observer(function CostCalculatorResult({
  route,
}: ScreenProps<'costcalculatorresult'>) {
  const { id, answer, pageId } = route.params;
  // Another id or answer makes a new Budget. A missing id becomes '', which `open` turns into the
  // error status without a request.
  const budget = useMemo(
    () => new Budget(String(id ?? ''), parseAnswerString(answer)),
    [id, answer],
  );
  // Leaving raises the budget's turn, so a report still under way is dropped on arrival. `leave`
  // can be handed over bare because Budget binds its methods.
  useEffect(() => {
    void budget.open();
    return budget.leave;
  }, [budget]);
  const record = useCostRecords(pageId);
  const filters = useReportFilters(budget, record);
  const { report } = budget;

  const openTips = () => {
    newRouteTo(
      addressTo('costcalculatortips', { type: Number(report.country_id) || DEFAULT_COUNTRY }),
    );
    record({ button_id: ClickTypes.Tips });
  };
  const openShare = () => {
    record({ button_id: ClickTypes.ShareRt });
    void shareBudget(budget.shareLink);
  };
  const openCollege = ({ univ_col_id }: CollegeCost) => {
    record({ button_id: ClickTypes.UnivDetail, related_id: univ_col_id ?? '' });
    newRouteTo(addressTo('univ', { id: univ_col_id }));
  };

  return (
    <CostPage
      status={budget.status}
      onRefresh={budget.open}
      onScroll={filters.onScroll}
      footer={<ReportFooter onTips={openTips} onShare={openShare} />}
      overlay={filters.dropdown}
    >
      <BudgetCard report={report} filters={filters.buttons} />
      <CostPanel report={report} />
      <CollegeCosts report={report} colleges={budget.colleges} onPress={openCollege} />
      <SavingHints countryId={report.country_id} />
    </CostPage>
  );
});
