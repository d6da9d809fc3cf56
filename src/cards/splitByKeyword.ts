/** Cuts a text around its keyword, in whatever case that is written: every second piece is a match. */
export function splitByKeyword(text?: string | null, keyword?: string): string[] {
  if (!text || !keyword) return [text ?? ''];
  const literal = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return text.split(new RegExp(`(${literal})`, 'gi'));
}
