export type ThinkingLine = { text: string; boldTexts: readonly string[] };

const readLine = (line: string): ThinkingLine => ({
  text: line.replace(/<\/?s>/g, ''),
  boldTexts: [...line.matchAll(/<s>(.*?)<\/s>/gs)].map(([, phrase = '']) => phrase),
});

/** The lines that say something, without their marks, and the phrases that stood between these. */
export const readThinking = (lines?: readonly (string | null)[] | null): ThinkingLine[] =>
  (lines ?? []).map((line) => readLine(line ?? '')).filter(({ text }) => text.trim() !== '');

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
