import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { toast } from '#/core/toast/toast';

/** The app's loading indicator. It lies over everything, so it shows only while its screen is on top. */
export function useIndicator(isShown: boolean, text: string) {
  const isOnTop = useIsFocused();
  useEffect(() => {
    if (!isShown || !isOnTop) return;
    toast.loading(text);
    return () => void toast.hide();
  }, [isShown, isOnTop, text]);
}
