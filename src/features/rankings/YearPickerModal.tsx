/*
 * Lets the student pick a year on a wheel with one column, and gives back the year as it was
 * offered, without the 年 shown after it.
 */
import type { Id } from '#/api/catalogue/Id';
import { WheelSheet } from '#/ui/dialogs/WheelSheet';

const DEFAULT_YEARS = ['2026', '2025', '2024', '2023', '2022', '2021', '2020'];

type Props = {
  current: Id;
  isModalVisible: boolean;
  years?: readonly (Id | null | undefined)[];
  /** It opens where it was left, and not on `current`. */
  keepsPlace?: boolean;
  onConfirm: (choice: { yearIndex: number; year: Id }) => void;
  onClose: () => void;
};

export function YearPickerModal({ current, isModalVisible, years, onConfirm, ...sheet }: Props) {
  // Empty entries go first, so `yearIndex` counts in the filtered list: of [null, 2025, 2024] the
  // year 2024 has index 1.
  const known = years?.filter((year) => year != null) ?? [];
  const offered = known.length > 0 ? known : DEFAULT_YEARS;
  const index = offered.findIndex((year) => String(year) === String(current));
  return (
    <WheelSheet
      {...sheet}
      isVisible={isModalVisible}
      lockName="picker-year-modal"
      columns={[{ options: offered.map((year) => `${year}年`), index }]}
      onConfirm={([yearIndex = 0]) => onConfirm({ yearIndex, year: offered[yearIndex] ?? '' })}
    />
  );
}
