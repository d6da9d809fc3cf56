import { withoutTags } from '#/core/text/handleHtml';

const BOLD = /(<b(?:\s[^>]*)?>.*?<\/b>)/is;

/** The runs of an admission guide: plain words and bold ones, without any tag. */
export const renderAdmissionGuide = (guide?: string | null) =>
  (guide ?? '')
    .replace(/<br\b[^<>]*>|<\/(p|li|div)>\s*<\1\b[^<>]*>/gi, '\n')
    .replace(/\n(?:\s|&nbsp;)*\n/g, '\n')
    .split(BOLD)
    .map((piece) => ({ isBold: BOLD.test(piece), text: withoutTags(piece) }))
    .filter(({ text }) => text);
