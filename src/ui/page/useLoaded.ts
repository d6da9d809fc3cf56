import { useEffect, useEffectEvent, useState } from 'react';
import { crashReporter } from '#/core/crashReporter';
import type { LoadingStatus } from './LoadingView';

/**
 * The one record that a screen shows. `load` answers null for a failure; give the screen its id as `key`.
 * Another `question` asks anew.
 */
export function useLoaded<Value>(load: () => Promise<Value | null>, question?: unknown) {
  const [value, setValue] = useState<Value | null>();
  const [round, setRound] = useState(0);

  const ask = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new round asks anew
  useEffect(() => {
    let isNewest = true;
    void ask()
      .catch((error) => {
        crashReporter.captureException(error);
        return null;
      })
      .then((loaded) => isNewest && setValue(loaded));
    return () => {
      isNewest = false;
    };
  }, [round, question]);

  const status: LoadingStatus = value === undefined ? 'loading' : value ? 'success' : 'error';
  const reload = () => {
    setValue((shown) => shown ?? undefined);
    setRound(round + 1);
  };
  return { value: value ?? undefined, status, reload };
}
