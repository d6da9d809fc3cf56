/** Cuts a text around its keyword, by default in any letter case: every second piece is a match. */
export function splitByKeyword(
  text?: string | null,
  keyword?: string,
  exactCase = false,
): string[] {
  if (!text || !keyword) return [text ?? ''];
  const literal = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return text.split(new RegExp(`(${literal})`, exactCase ? 'g' : 'gi'));
}
