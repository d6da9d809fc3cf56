import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import type { DropDownControl } from '#/ui/dialogs/useDropDown';
import { FILTER_BAR_HEIGHT } from './FilterBar';
import { FilterPanel, type FilterPanelProps } from './FilterPanel';

type Props = FilterPanelProps & {
  control: Pick<DropDownControl, 'isShown' | 'close'>;
  /** The bar's lower edge, from the top of the view in which the menu lies. */
  top?: number;
};

/** Hangs under a `FilterBar` and shades what lies below. Put it after the list, beside it. */
export const FilterMenu = ({ control, top = FILTER_BAR_HEIGHT, ...panel }: Props) => (
  <DropDownMenu
    menu={control}
    translateY={top - 1}
    startY={top - FILTER_BAR_HEIGHT + 1}
    maskStyle={{ top }}
  >
    <FilterPanel {...panel} />
  </DropDownMenu>
);
