/** Tells whether any of the texts holds what was searched for, in any letter case. */
export const containsWord = (word: unknown, ...texts: string[]) =>
  texts
    .join('\n')
    .toLowerCase()
    .includes(
      String(word ?? '')
        .trim()
        .toLowerCase(),
    );
