type Scrolled = { pageHeight: number; innerHeight: number; scrollTop: number };

/** Per cent of the page that were read. It only grows: who scrolls back has still read on. */
export function readingProgress(
  { pageHeight, innerHeight, scrollTop }: Scrolled,
  before: number,
): number {
  if (pageHeight <= innerHeight) return 100;
  return Math.max(before, Math.trunc((scrollTop / (pageHeight - innerHeight)) * 100));
}
