import { useEffect, useEffectEvent, useState } from 'react';
import { clock } from '#/core/time/clock';
import type { LoadingStatus } from '../loading/LoadingView';

const TYPING_PAUSE = 600;
const NOTHING: readonly never[] = [];

type Options = {
  /** The last suggestions stay when the text is emptied. */
  keepsWhenEmpty?: boolean;
  /** The empty text is a question like any other. */
  asksWhenEmpty?: boolean;
  /** Tells the text that the suggestions answer from now on. */
  onAnswer?: (text: string) => void;
};

/**
 * What the server suggests for a text while the student types it. Asks when the typing pauses, and takes the
 * answer only if the text is still the same. `ask` answers null to leave what is shown, as after a failure.
 */
export function useLookupState<Found>(
  text: string,
  ask: (text: string) => Promise<readonly Found[] | null>,
  { keepsWhenEmpty = false, asksWhenEmpty = false, onAnswer }: Options = {},
) {
  const [found, setFound] = useState<readonly Found[]>(NOTHING);
  const [attempt, setAttempt] = useState(0);
  const [ended, setEnded] = useState<{ text: string; attempt: number; status: LoadingStatus }>();
  const askLatest = useEffectEvent(ask);
  const take = useEffectEvent((answer: readonly Found[] | null) => {
    setEnded({ text, attempt, status: answer ? 'success' : 'error' });
    if (!answer) return;
    setFound(answer);
    onAnswer?.(text);
  });

  const isQuestion = text !== '' || asksWhenEmpty;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt asks anew
  useEffect(() => {
    if (!isQuestion) {
      if (!keepsWhenEmpty) setFound(NOTHING);
      return;
    }
    let isNewest = true;
    const cancel = clock.after(TYPING_PAUSE, async () => {
      const answer = await askLatest(text);
      if (isNewest) take(answer);
    });
    return () => {
      isNewest = false;
      cancel();
    };
  }, [text, isQuestion, keepsWhenEmpty, attempt]);

  return {
    found: isQuestion || keepsWhenEmpty ? found : NOTHING,
    /** Of the question for the present text. */
    status: ended?.text === text && ended.attempt === attempt ? ended.status : 'loading',
    retry: () => setAttempt(attempt + 1),
  };
}

/** The suggestions alone. */
export const useLookup = <Found>(...args: Parameters<typeof useLookupState<Found>>) =>
  useLookupState(...args).found;
