/*
 * Moves a made-up page and fake time past the 20 seconds that a pause may last.
 */
import { isTyping } from './isTyping';

test("a browser's focus counts from the last letter, and not for ever", () => {
  jest.useFakeTimers();
  const field = { value: '', matches: () => true };
  const page = { activeElement: field as typeof field | null };
  Object.assign(globalThis, { document: page });
  const after = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    return isTyping();
  };
  expect([after(0), after(15)]).toEqual([true, true]);
  field.value = '3.7';
  // New text starts the count again: 15 seconds are within it, 30 are not.
  expect([after(0), after(15), after(15)]).toEqual([true, true, false]);
  page.activeElement = null;
  expect(after(0)).toBe(false);
  page.activeElement = field;
  // Leaving the field forgot it, so coming back counts as new although the text is the same.
  expect(after(0)).toBe(true);
  jest.useRealTimers();
});
