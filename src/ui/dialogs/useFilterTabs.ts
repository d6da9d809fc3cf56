import { useState } from 'react';
import type { DropDownControl } from './useDropDown';

/**
 * Which tab of a filter bar is open: it turns the arrows and drives the panel. `current` is the tab whose
 * filter the panel shows.
 */
export function useFilterTabs(menu: DropDownControl) {
  const [open, setOpen] = useState<number | null>(null);
  const [current, setCurrent] = useState(0);

  // However the panel closes, its tab closes with it.
  const [wasShown, setWasShown] = useState(menu.isShown);
  if (wasShown !== menu.isShown) {
    setWasShown(menu.isShown);
    if (!menu.isShown) setOpen(null);
  }

  const press = (index: number) => {
    if (open === index) {
      setOpen(null);
      menu.close();
    } else {
      setOpen(index);
      setCurrent(index);
      menu.show();
    }
  };

  return {
    current,
    tab: (index: number) => ({ isOpen: open === index, onPress: () => press(index) }),
  };
}
