/*
 * Loads a list on demand and keeps its status and rows together in one state. Nothing is fetched
 * until the caller runs `load`, whose arguments go on to the request.
 */
import { useCallback, useState } from 'react';
import type { ApiResponse } from '#/api/types';
import { latestOnly } from '#/core/time/latestOnly';
import type { LoadingStatus } from '#/ui/loading/LoadingView';

type State<Row> = { status: LoadingStatus; rows: readonly Row[] };

/** A list that comes whole, and fails without a message. Only the newest load counts. */
export function useAnswerList<Row, Args extends unknown[]>(
  request: (...args: Args) => Promise<ApiResponse<Row[]>>,
) {
  // Made once, so that all loads share one wrapper and `load` stays the same function; a `request`
  // passed on a later render is not taken up.
  const [ask] = useState(() => latestOnly(request));
  const [state, setState] = useState<State<Row>>({ status: 'loading', rows: [] });

  const load = useCallback(
    async (...args: Args) => {
      // The old rows stay while the new ones load.
      setState(({ rows }) => ({ status: 'loading', rows }));
      const answer = await ask(...args);
      if (!answer) return;
      const { code, data } = answer;
      setState({ status: code === 0 ? 'success' : 'error', rows: Array.isArray(data) ? data : [] });
    },
    [ask],
  );

  return { ...state, load };
}
