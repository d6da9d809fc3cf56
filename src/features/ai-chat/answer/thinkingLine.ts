/** A line without its marks, and the phrases that stood between them. */
export const readThinkingLine = (line: string) => ({
  text: line.replace(/<\/?s>/g, ''),
  boldTexts: [...line.matchAll(/<s>(.*?)<\/s>/gs)].map(([, phrase = '']) => phrase),
});

type Run = { start: number; text: string; isBold: boolean };

/** A phrase is bold wherever it stands whole. */
export function boldRuns(typed: string, boldTexts: readonly string[]): Run[] {
  const runs: Run[] = [];
  for (let start = 0; start < typed.length; ) {
    const phrase = boldTexts.find((one) => one && typed.startsWith(one, start));
    const text = phrase ?? typed.charAt(start);
    const last = runs.at(-1);
    if (!phrase && last && !last.isBold) last.text += text;
    else runs.push({ start, text, isBold: !!phrase });
    start += text.length;
  }
  return runs;
}
