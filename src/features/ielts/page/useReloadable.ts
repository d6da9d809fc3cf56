import { useEffect, useMemo, useState } from 'react';
import type { ApiResponse } from '#/api/types';
import { latestOnly } from '#/core/latestOnly';
import type { LoadingStatus } from '#/ui/page/LoadingView';

type State<Data> = { status: LoadingStatus; data?: Data };

/**
 * One answer that a screen asks for again and again: the newest is shown, and a failed reload keeps it.
 * Both functions have to keep their identity.
 */
export function useReloadable<Data>(
  ask: () => Promise<ApiResponse<Data>>,
  onFailure?: (message: string) => void,
) {
  const [state, setState] = useState<State<Data>>({ status: 'loading' });
  const reload = useMemo(() => {
    const askLatest = latestOnly(ask);
    return async () => {
      const answer = await askLatest();
      if (!answer) return;
      if (answer.code === 0 && answer.data)
        return setState({ status: 'success', data: answer.data });
      setState((shown) => (shown.data ? shown : { status: 'error' }));
      if (answer.message) onFailure?.(answer.message);
    };
  }, [ask, onFailure]);
  useEffect(() => void reload(), [reload]);
  return { ...state, reload };
}
