import { schoolCalled } from './schoolCalled.ts';

/** Two or three letters stand in the middle of too many words. */
const ABBREVIATION = /^[a-z]{1,3}$/;

/**
 * Tells whether the texts hold each of the words that were searched for, in any letter case. What is a
 * university's everyday name stands for its full one.
 */
export function containsWord(words: unknown, ...texts: string[]): boolean {
  const text = texts.join('\n').toLowerCase();
  return String(words ?? '')
    .toLowerCase()
    .split(/\s+/)
    .every((word) => {
      const school = schoolCalled(word);
      // Columbia's name is the end of another one.
      if (school) return new RegExp(`(?<!英属)${school.name}`).test(text);
      return ABBREVIATION.test(word)
        ? new RegExp(`(?<![a-z])${word}`).test(text)
        : text.includes(word);
    });
}
