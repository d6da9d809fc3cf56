import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { crashReporter } from '#/core/crashes/crashReporter';
import type { LoadingStatus } from '../loading/LoadingView';

type Options = {
  /** Another one asks anew. What is shown stays until the answer; `key={id}` starts from the spinner. */
  question?: unknown;
  /** 刷新 brings the spinner back; otherwise the failure view stays until there is an answer. */
  spinsAgain?: boolean;
  /** A failed reload keeps what is shown. */
  keepsShown?: boolean;
};

/**
 * The one record that a screen shows. `load` answers null for a failure. Before it toasts it asks `isWanted`,
 * which is false after a newer load and once the screen is gone.
 */
export function useLoaded<Value>(
  load: (isWanted: () => boolean) => Promise<Value | null>,
  { question, spinsAgain = false, keepsShown = false }: Options = {},
) {
  const [value, setValue] = useState<Value | null>();
  const turn = useRef(0);

  const ask = async () => {
    turn.current += 1;
    const asked = turn.current;
    const isWanted = () => asked === turn.current;
    const loaded = await load(isWanted).catch((error) => {
      crashReporter.captureException(error);
      return null;
    });
    if (isWanted()) setValue((shown) => loaded ?? (keepsShown ? (shown ?? null) : null));
  };

  const open = useEffectEvent(ask);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is all that counts
  useEffect(() => {
    void open();
    return () => {
      turn.current += 1;
    };
  }, [question]);

  const reload = () => {
    if (spinsAgain) setValue((shown) => shown ?? undefined);
    return ask();
  };
  const status: LoadingStatus =
    value === undefined ? 'loading' : value === null ? 'error' : 'success';
  return { value: value ?? undefined, status, reload };
}
