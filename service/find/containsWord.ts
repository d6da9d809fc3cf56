/** Tells whether the texts hold each of the words that were searched for, in any letter case. */
export function containsWord(words: unknown, ...texts: string[]): boolean {
  const text = texts.join('\n').toLowerCase();
  return String(words ?? '')
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word));
}
