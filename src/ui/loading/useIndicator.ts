import { useEffect } from 'react';
import { toast } from '#/core/toast/toast';

/** The app's loading indicator, which goes with its screen at the latest. */
export function useIndicator(isShown: boolean, text: string) {
  useEffect(() => {
    if (!isShown) return;
    toast.loading(text);
    return () => void toast.hide();
  }, [isShown, text]);
}
