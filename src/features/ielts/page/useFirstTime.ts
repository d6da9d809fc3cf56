import { useEffect } from 'react';
import { appStorage } from '#/core/storage/appStorage';

/** Calls `open` as soon as it is due, once in the life of the device. */
export function useFirstTime(key: 'yasi' | 'yasinum', isDue: boolean, open: () => void) {
  useEffect(() => {
    if (!isDue) return;
    let isShown = true;
    void appStorage.getItem(key).then(({ value }) => {
      if (value || !isShown) return;
      open();
      void appStorage.setItem(key, true);
    });
    return () => {
      isShown = false;
    };
  }, [key, isDue, open]);
}
