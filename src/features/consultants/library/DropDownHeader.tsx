/*
 * Draws the tab of one library filter by giving `FilterTab` a fixed look and a width that depends
 * on `index`.
 */
import type { ComponentProps } from 'react';
import { adaptW, WIDTH } from '#/core/device/layout';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { colors } from '#/ui/theme';

type Props = Omit<ComponentProps<typeof FilterTab>, 'look'> & { index: number };

/**
 * The widths add up again: with a WIDTH of 376 a third is 112, and 104 + 104 + 128 is 336.
 */
const THIRD = (WIDTH - 40) / 3;

/** One of the library's three filters. The last has the longest names. */
export const DropDownHeader = ({ index, ...tab }: Props) => (
  <FilterTab
    {...tab}
    look={{
      fontSize: adaptW(13),
      arrowSize: adaptW(9),
      activeColor: colors.brand,
      titleColor: colors.title,
      arrowColor: colors.title,
      cell: { width: index === 2 ? THIRD + 16 : THIRD - 8 },
    }}
  />
);
