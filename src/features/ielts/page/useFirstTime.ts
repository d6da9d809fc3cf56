import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { appStorage } from '#/core/storage/appStorage';

/** Calls `open` as soon as it is due and the screen is on top, once in the life of the device. */
export function useFirstTime(key: 'yasi' | 'yasinum', isDue: boolean, open: () => void) {
  const isOnTop = useIsFocused();
  useEffect(() => {
    if (!isDue || !isOnTop) return;
    let isShown = true;
    void appStorage.getItem(key).then(({ value }) => {
      if (value || !isShown) return;
      open();
      void appStorage.setItem(key, true);
    });
    return () => {
      isShown = false;
    };
  }, [key, isDue, isOnTop, open]);
}
