import { useEffect, useEffectEvent, useState } from 'react';
import { clock } from '#/core/clock';

const TYPING_PAUSE = 600;
const NOTHING: readonly never[] = [];

type Options = {
  /** The last suggestions stay when the text is emptied. */
  keepsWhenEmpty?: boolean;
  /** Tells the text that the suggestions answer from now on. */
  onAnswer?: (text: string) => void;
};

/**
 * What the server suggests for a text while the student types it. Asks when the typing pauses, and takes the
 * answer only if the text is still the same. `ask` answers null to leave what is shown, as after a failure.
 */
export function useLookup<Found>(
  text: string,
  ask: (text: string) => Promise<readonly Found[] | null>,
  { keepsWhenEmpty = false, onAnswer }: Options = {},
): readonly Found[] {
  const [found, setFound] = useState<readonly Found[]>(NOTHING);
  const askLatest = useEffectEvent(ask);
  const take = useEffectEvent((answer: readonly Found[]) => {
    setFound(answer);
    onAnswer?.(text);
  });

  useEffect(() => {
    if (!text) {
      if (!keepsWhenEmpty) setFound(NOTHING);
      return;
    }
    let isNewest = true;
    const cancel = clock.after(TYPING_PAUSE, async () => {
      const answer = await askLatest(text);
      if (isNewest && answer) take(answer);
    });
    return () => {
      isNewest = false;
      cancel();
    };
  }, [text, keepsWhenEmpty]);

  return text || keepsWhenEmpty ? found : NOTHING;
}
