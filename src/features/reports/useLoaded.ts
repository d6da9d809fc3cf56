import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a screen makes of an answer: nothing until it has come, and the last one while it asks again, which it
 * does for another `key`. `take` hears only the newest answer, and none once the screen is gone.
 */
export function useLoaded<Answer, Value>(
  key: unknown,
  ask: () => Promise<Answer>,
  take: (answer: Answer) => Value,
) {
  const [value, setValue] = useState<Value>();
  const [attempt, setAttempt] = useState(0);
  const load = useEffectEvent(() => {
    let isNewest = true;
    void ask().then((answer) => isNewest && setValue(take(answer)));
    return () => {
      isNewest = false;
    };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: their change is all that counts
  useEffect(() => load(), [key, attempt]);
  return [value, () => setAttempt((count) => count + 1)] as const;
}

/** For a `take` that answers null after a failure. */
export const statusOfLoaded = (value: unknown) =>
  value === undefined ? 'loading' : value === null ? 'error' : 'success';
