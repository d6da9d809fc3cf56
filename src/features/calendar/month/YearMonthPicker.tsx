/*
 * Offers a year wheel and a month wheel, and turns the chosen positions back into the first day of
 * that month.
 */
import { WheelSheet } from '#/ui/dialogs/WheelSheet';
import type { LayerControl } from '#/ui/layers/useLayer';
import { calendarYears, type Day, dayAt, partsOf, today } from './days';

const MONTHS = Array.from({ length: 12 }, (_, index) => String(index + 1));
/**
 * Must lie within `calendarYears`, or `indexOf` below would give -1.
 */
const FALLBACK_YEAR = 2024;

type Props = {
  layer: LayerControl;
  defaultDate: Day;
  /** The first day of the chosen month. */
  onConfirm: (day: Day) => void;
};

export function YearMonthPicker({ layer, defaultDate, onConfirm }: Props) {
  const years = calendarYears();
  const given = partsOf(defaultDate);
  // A year out of reach is replaced together with its month: 2019-05-10, opened in December 2026,
  // starts the wheels at 2024 and 12.
  const { year, month } = years.includes(given.year)
    ? given
    : { year: FALLBACK_YEAR, month: partsOf(today()).month };
  return (
    <WheelSheet
      isVisible={layer.isOpen}
      title="选择日期"
      lockName="year-month-picker"
      rowHeight={40}
      rows={6.5}
      columns={[
        { options: years.map(String), index: years.indexOf(year), label: '年' },
        { options: MONTHS, index: month - 1, label: '月' },
      ]}
      onClose={layer.close}
      onConfirm={([yearIndex = 0, monthIndex = 0]) =>
        onConfirm(dayAt(years[yearIndex] ?? year, monthIndex + 1, 1))
      }
    />
  );
}
