import { useEffect } from 'react';
import { toast } from '#/core/toast/toast';

/** Tells each failure of a cached query once. */
export function useFailureToast(failure?: Error | null) {
  useEffect(() => {
    if (failure) toast.error(failure.message);
  }, [failure]);
}
