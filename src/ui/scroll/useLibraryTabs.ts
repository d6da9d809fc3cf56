import { useDropDown } from '../dialogs/useDropDown';
import { useFilterTabs } from '../dialogs/useFilterTabs';
import type { LibraryHeaderControl } from './useLibraryHeader';

/**
 * The filter tabs of a library: `<FilterTab {...tab(0)}>` in its header, the panel of `current` in
 * `<DropDownMenu {...dropDown}>`. A panel opens once the header is small.
 */
export function useLibraryTabs(header: LibraryHeaderControl) {
  const menu = useDropDown(header.cancelFilterMenu);
  const tabs = useFilterTabs({ ...menu, show: () => header.openFilterMenu(menu.show) });
  const top = header.dropDownTop;
  return {
    ...tabs,
    close: menu.close,
    dropDown: { menu, translateY: top, startY: top, maskStyle: { top } },
  };
}
