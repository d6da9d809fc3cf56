/*
 * Draws the two filter tabs, for classes and for areas, and the panel that belongs to the current
 * one. Both parts take the same `reports` and `tabs`, so a choice confirmed in a panel comes back
 * as the name on its tab. A panel keeps its draft to itself until it is confirmed; then the filter
 * is set and the drop-down closes.
 */
import { useState } from 'react';
import { adaptW } from '#/core/device/layout';
import { usePanelKind } from '#/filters/frame/PanelKind';
import { TickList } from '#/filters/panels/ticks/TickList';
import type { PanelMemory } from '#/filters/types';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import type { useFilterTabs } from '#/ui/dialogs/useFilterTabs';
import { SelectClassNew } from './SelectClassNew';
import type { ReportList } from './useReportList';

type Props = { reports: ReportList; tabs: ReturnType<typeof useFilterTabs> };

const LOOK = { cell: { flex: 1 } };

export const ReportTabs = ({ reports, tabs }: Props) => (
  <>
    <FilterTab {...tabs.tab(0)} title="专业类别" name={reports.classes.label} look={LOOK} />
    <FilterTab {...tabs.tab(1)} title="地区" name={reports.areaLabel} look={LOOK} />
  </>
);

/** The panel of the current tab. It stays mounted in the closed drop-down, and so keeps what wasn't confirmed. */
export function ReportPanels({ reports, tabs, onClose }: Props & { onClose: () => void }) {
  const { list, classes, majorList } = reports;
  // One object for the life of this component, changed in place. It outlives the class panel,
  // which starts anew whenever its key changes.
  const [browseProgress] = useState<PanelMemory>({});
  const { blue } = usePanelKind();
  const counter = { count: list.total, typeName: '报告' };

  // `SelectClassNew` reads `ids` only when it mounts, so its key changes with the applied classes
  // and with the arrival of the options. Going to the other tab unmounts the panel and drops its
  // draft.
  return tabs.current === 0 ? (
    <SelectClassNew
      key={`${classes.ids} ${majorList.length}`}
      majorList={majorList}
      ids={classes.ids}
      browseProgress={browseProgress}
      counter={{ ...counter, queryCount: reports.countClasses }}
      onConfirm={(ids, label) => {
        reports.setClasses({ ids, label });
        onClose();
      }}
    />
  ) : (
    <TickList
      options={reports.areaList}
      ids={reports.city}
      order="picking"
      rowHeight={adaptW(40)}
      fontSize={14}
      isRuled={false}
      blue={blue}
      counter={{ ...counter, queryCount: reports.countAreas }}
      onConfirm={(ids) => {
        reports.setCity(ids);
        onClose();
      }}
    />
  );
}
