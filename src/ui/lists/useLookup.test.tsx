/*
 * Drives the lookup hook with a fake clock and answers released by hand, so that typing, pauses
 * and late replies can overlap in a chosen order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLookup } from './useLookup';

afterEach(() => jest.useRealTimers());

test('it asks once the typing pauses, and only the newest text counts', async () => {
  jest.useFakeTimers();
  const answers: Record<string, (found: string[] | null) => void> = {};
  const ask = (text: string) =>
    new Promise<string[] | null>((resolve) => {
      // Kept by text, so a question can be answered after the text has moved on.
      answers[text] = resolve;
    });
  const { result, rerender } = renderHook(({ text }: { text: string }) => useLookup(text, ask), {
    initialProps: { text: '' },
  });
  const type = (text: string, pause: number) => {
    rerender({ text });
    act(() => jest.advanceTimersByTime(pause));
  };
  const answer = (text: string, found: string[] | null) => act(async () => answers[text]?.(found));

  // One millisecond short of the pause: the next text cancels this question.
  type('伦', 599);
  type('伦敦', 600);
  expect(Object.keys(answers)).toEqual(['伦敦']);
  type('伦敦大', 100);
  await answer('伦敦', ['伦敦国王学院']);
  expect(result.current).toEqual([]);
  // The same text doesn't restart the wait, so 100 and 500 make up the full 600.
  type('伦敦大', 500);
  await answer('伦敦大', ['伦敦大学学院']);
  expect(result.current).toEqual(['伦敦大学学院']);
  type('伦敦大学', 600);
  await answer('伦敦大学', null);
  expect(result.current).toEqual(['伦敦大学学院']);

  type('', 0);
  expect(result.current).toEqual([]);
  // The emptied text has dropped the old suggestions, so they don't come back here.
  type('牛', 0);
  expect(result.current).toEqual([]);
});
