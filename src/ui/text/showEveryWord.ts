import { defaultHTMLElementModels, type Element } from '@native-html/render';

const BLOCKS = ['center', 'form', 'fieldset', 'legend', 'details', 'summary', 'caption'];
const WORDS = ['label', 'button'];

/** Of big screens. Phones, unlike browsers, would also let words stick out of a height. */
const narrowed = (style = '') =>
  style
    .replace(/(^|;)\s*(?:min-)?width\s*:[^;%]*(?=;|$)/gi, '$1')
    .replace(/(^|;)\s*height\s*:/gi, '$1min-height:');

/** Old editors write looks as attributes, which the library doesn't read. */
const looksOf = ({ name, attribs: { align, bgcolor, color } }: Element) => [
  (name === 'center' || name === 'caption') && 'text-align:center',
  align && name !== 'table' && `text-align:${align}`,
  bgcolor && `background-color:${bgcolor}`,
  name === 'font' && color && `color:${color}`,
];

/** The library leaves out elements that it doesn't know, with all their words. */
export function showEveryWord(element: Element): void {
  const { name, attribs } = element;
  if (name === 'img') return;
  const style = [...looksOf(element), narrowed(attribs.style)].filter(Boolean).join(';');
  element.attribs = { ...attribs, style };
  if (BLOCKS.includes(name)) element.name = 'div';
  else if (WORDS.includes(name) || !(name in defaultHTMLElementModels)) element.name = 'span';
}
