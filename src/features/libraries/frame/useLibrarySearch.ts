/*
 * Keeps the text of the search box and decides when it becomes a keyword for the caller.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { clock } from '#/core/time/clock';
import type { LibraryHeaderControl } from '#/ui/scroll/useLibraryHeader';
import { usePressGuard } from '#/ui/usePressGuard';

const TYPING_PAUSE = 500;

/** A library's search box. It searches when the typing pauses or the key is pressed. */
export function useLibrarySearch(
  header: Pick<LibraryHeaderControl, 'resetScroll' | 'scrollToSticky'>,
  onKeyword: (keyword: string) => void,
) {
  const [value, setValue] = useState('');
  // Holds the cancel function of the latest wait, so a new letter replaces the pending search and
  // unmounting drops it.
  const cancelWait = useRef(() => {});
  useEffect(() => () => cancelWait.current(), []);

  // The keyword is trimmed, but the box keeps the text as typed.
  const search = (text: string) => {
    header.scrollToSticky();
    onKeyword(text.trim());
  };

  const onChange = (text: string) => {
    setValue(text);
    cancelWait.current();
    if (text) {
      cancelWait.current = clock.after(TYPING_PAUSE, () => search(text));
      return;
    }
    // An emptied box doesn't wait: the full list is asked for at once.
    onKeyword('');
    header.resetScroll();
  };

  const onSubmit = usePressGuard(
    () => {
      search(value);
      Keyboard.dismiss();
    },
    600,
    'press',
  );

  return { value, onChange, onSubmit };
}
