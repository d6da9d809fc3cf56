import { characterEntitiesHtml4 } from 'character-entities-html4';

const ENTITIES = new Map(Object.entries({ ...characterEntitiesHtml4, apos: "'" }));

/** Browsers don't show these either. Word leaves plenty of them. */
const HIDDEN = /<!--.*?(?:-->|$)|<(style|script|title|xml)\b.*?(?:<\/\1\s*>|$)/gis;
/** "GPA<3.0" is no tag. */
const TAG = /<[a-z/!?][^<>]*>/gi;
const LINE_BREAK = /<\/?br\b[^<>]*>\s*/gi;
const BLOCK =
  /<\/?(?:p|div|[uod]l|li|d[td]|h[1-6r]|pre|table|t[rdh]|section|blockquote|center)\b[^<>]*>/gi;

/** Some texts were encoded twice on their way. */
const decode = (text: string) =>
  text
    .replace(/&amp;(?=#?\w+;)/g, '&')
    .replace(/&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w+));/gi, (whole, decimal, hex, name) =>
      name ? (ENTITIES.get(name) ?? whole) : String.fromCodePoint(Number(decimal ?? `0x${hex}`)),
    );

/** What comes out may hold "<" and "&": it is text, and never HTML again. */
export const withoutTags = (html?: string | null): string =>
  decode((html ?? '').replace(HIDDEN, '').replace(TAG, ''));

const paragraphsIn = (html?: string | null) =>
  (html ?? '')
    .replace(HIDDEN, '')
    .split(BLOCK)
    .map((part) => withoutTags(part.replace(LINE_BREAK, '\n')).trim())
    .filter(Boolean);

/** Plain text that keeps the lines and paragraphs of its HTML. */
export const cleanText = (html?: string | null): string => paragraphsIn(html).join('\n');

/** Plain text in one paragraph. Chinese is written without blanks, so line breaks in its source vanish. */
export const handleHtml = (html?: string | null): string =>
  paragraphsIn(html?.replace(LINE_BREAK, '<p>'))
    .map((text) => text.replace(/([\u4E00-\u9FA5])[ \t\r\n]+(?=[\u4E00-\u9FA5])/g, '$1'))
    .join(' ')
    .replace(/\s+/g, ' ');
