import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { errorText } from '#/core/errorText';
import type { LoadingStatus } from './LoadingView';

type Options = {
  /** 刷新 brings the spinner back; otherwise the failure view stays until there is an answer. */
  spinsAgain?: boolean;
  onFail?: (message: string) => void;
};

/** What a screen loads of its subject when it opens. Without an id it has failed from the start. */
export function useLoadedOnce<Data>(
  id: Id | undefined,
  load: (id: Id) => Promise<ApiResponse<Data>>,
  { spinsAgain = false, onFail }: Options = {},
) {
  const [state, setState] = useState<{ status: LoadingStatus; data?: Data | null }>({
    status: id ? 'loading' : 'error',
  });
  const turn = useRef(0);

  const reload = async () => {
    if (!id) return;
    turn.current += 1;
    const asked = turn.current;
    if (spinsAgain) setState({ status: 'loading' });
    const { code, message, data } = await load(id).catch((error) => ({
      code: 1,
      message: errorText(error),
      data: null,
    }));
    if (asked !== turn.current) return;
    setState(code === 0 ? { status: 'success', data } : { status: 'error' });
    if (code !== 0) onFail?.(message);
  };

  const open = useEffectEvent(reload);
  useEffect(() => {
    void open();
    return () => {
      turn.current += 1;
    };
  }, []);

  return { ...state, reload: () => void reload() };
}
