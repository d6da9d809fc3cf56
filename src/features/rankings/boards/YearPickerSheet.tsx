/*
 * Offers the years as a wheel of one column, turning the current year into a row and the confirmed
 * row back into its entry.
 */
import type { Id } from '#/api/catalogue/Id';
import { WheelSheet } from '#/ui/dialogs/WheelSheet';
import type { LayerControl } from '#/ui/layers/useLayer';
import { colors } from '#/ui/theme';
import type { YearEntry } from './topBoards';

type Props = {
  layer: LayerControl;
  yearMap: readonly YearEntry[];
  year: Id;
  confirm: (entry: YearEntry) => void;
};

/**
 * Ids are compared as texts, so 2023 finds '2023'; an unlisted year gives row -1. A confirmed row
 * without an entry, such as row 0 of an empty list, does not call `confirm`.
 */
export const YearPickerSheet = ({ layer, yearMap, year, confirm }: Props) => (
  <WheelSheet
    isVisible={layer.isOpen}
    frame="bar"
    title="选择年份"
    rowHeight={49}
    rounding="drag"
    fontSize={18}
    activeColor={colors.link}
    columns={[
      {
        options: yearMap.map(({ name }) => name),
        index: yearMap.findIndex(({ id }) => String(id) === String(year)),
      },
    ]}
    onClose={layer.close}
    onConfirm={([row = 0]) => yearMap[row] && confirm(yearMap[row])}
  />
);
