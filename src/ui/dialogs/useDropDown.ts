import { useState } from 'react';

/** What opens and closes a drop-down panel. */
export type DropDownControl = {
  isShown: boolean;
  show: () => void;
  close: () => void;
  /** Closes the panel when it is open, and opens it otherwise. */
  changePopup: () => void;
};

/**
 * For `<DropDownMenu menu={menu}>`.
 * @param onClosePopup at every `close()`, also when the panel is closed already
 */
export function useDropDown(onClosePopup?: () => void): DropDownControl {
  const [isShown, setShown] = useState(false);
  const show = () => setShown(true);
  const close = () => {
    onClosePopup?.();
    setShown(false);
  };
  return { isShown, show, close, changePopup: isShown ? close : show };
}
