import { useEffect } from 'react';
import { toast } from '#/core/toast';

/** The loading indicator, which goes with its screen at the latest. */
export function useIndicator(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return;
    toast.loading('正在加载');
    return () => void toast.hide();
  }, [isShown]);
}
