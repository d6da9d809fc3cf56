/** The plain text of a piece of HTML. Chinese is written without blanks, so line breaks in it vanish. */
export const handleHtml = (text?: string | null): string =>
  (text ?? '')
    .replace(/<[^>]*>/g, '')
    .replace(/\s{2,}/g, ' ')
    .replace(/([\u4E00-\u9FA5])\s(?=[\u4E00-\u9FA5])/g, '$1')
    .trim();

export const withoutTags = (html?: string | null): string => (html ?? '').replace(/<[^>]+>/g, '');

/** Plain text that keeps the lines and paragraphs of its HTML. */
export const cleanText = (html?: string | null): string =>
  withoutTags(html?.replace(/<br\s*\/?\s*>|<\/p>/gi, '\n')).trim();
