import { useEffect, useEffectEvent, useState } from 'react';
import { clock } from '#/core/clock';

const TYPING_PAUSE = 600;
const NOTHING: readonly never[] = [];

/**
 * What the server suggests for a text while the student types it. Asks when the typing pauses, and takes the
 * answer only if the text is still the same. `ask` answers null to leave what is shown, as after a failure.
 */
export function useLookup<Found>(
  text: string,
  ask: (text: string) => Promise<readonly Found[] | null>,
): readonly Found[] {
  const [found, setFound] = useState<readonly Found[]>(NOTHING);
  const askLatest = useEffectEvent(ask);

  useEffect(() => {
    if (!text) {
      setFound(NOTHING);
      return;
    }
    let isNewest = true;
    const cancel = clock.after(TYPING_PAUSE, async () => {
      const answer = await askLatest(text);
      if (isNewest && answer) setFound(answer);
    });
    return () => {
      isNewest = false;
      cancel();
    };
  }, [text]);

  return text ? found : NOTHING;
}
