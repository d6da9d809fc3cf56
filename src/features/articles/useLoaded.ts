import { useEffect, useEffectEvent, useState } from 'react';
import { crashReporter } from '#/core/crashReporter';
import type { LoadingStatus } from '#/ui/page/LoadingView';

/** The one record that a screen shows. `load` answers null for a failure; give the screen its id as `key`. */
export function useLoaded<Value>(load: () => Promise<Value | null>) {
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
  }, [round]);

  const status: LoadingStatus = value === undefined ? 'loading' : value ? 'success' : 'error';
  return { value: value ?? undefined, status, reload: () => setRound(round + 1) };
}
