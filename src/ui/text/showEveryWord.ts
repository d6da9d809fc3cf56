import { defaultHTMLElementModels, type Element } from '@native-html/render';

const BLOCKS = ['center', 'form', 'fieldset', 'legend', 'details', 'summary', 'caption'];
const WORDS = ['label', 'button'];
const BOXES = ['section', 'div', 'p'];

const WIDTH = /^\s*width\s*:[^%]*$/i;
const LIMIT = /^\s*(?:min-width|max-height)\s*:[^%]*$/i;
const SHARE = /^\s*flex(?:-basis)?\s*:/i;
const ROW = /(?:^|;)\s*flex-(?:flow|direction)\s*:(?!\s*column)/i;
const HIGH = /(?:^|;)\s*height\s*:/i;
const ALIGNED = /(?:^|;)\s*align-items\s*:/i;
const CENTRED = /(?:^|;)\s*text-align\s*:\s*center/i;

/** Browsers give words in a line none, and phones would take a padding off it. */
const hasOwnWidth = (name: string, style: string) =>
  (BOXES.includes(name) || /inline-/i.test(style)) &&
  (!/padding[^;]*[1-9]/i.test(style) || /border-box/i.test(style));

/** Old editors write looks as attributes, which the library doesn't read. */
const looksOf = ({ name, attribs: { align, bgcolor, color } }: Element) => [
  (name === 'center' || name === 'caption') && 'text-align:center',
  align && name !== 'table' && `text-align:${align}`,
  bgcolor && `background-color:${bgcolor}`,
  name === 'font' && color && `color:${color}`,
];

const styleOf = (element: Element) => [...looksOf(element), element.attribs.style];

/** Styles are written for a big screen and for browsers. On a phone each word must find its room. */
function fitted({ name, parent, attribs: { style = '' } }: Element): string[] {
  const around = parent && 'attribs' in parent ? styleOf(parent).join(';') : '';
  const isInRow = ROW.test(around);
  const rules = style
    .split(';')
    .filter((rule) => !LIMIT.test(rule) && (!WIDTH.test(rule) || hasOwnWidth(name, style)))
    // Of a column's height a share is nothing, and what follows would lie over the words.
    .filter((rule) => isInRow || !SHARE.test(rule))
    // Phones, unlike browsers, let words stick out of a height.
    .map((rule) => rule.replace(/^\s*height\s*:/i, 'min-height:'))
    // The library takes no percentage for a corner.
    .map((rule) => rule.replace(/(radius\s*:)\s*(?:50|100)%/i, '$1 99px'));
  const isSized = rules.some((rule) => WIDTH.test(rule));
  if (isInRow) {
    return [
      // Long words give way, not the circle around a number beside them.
      `flex-shrink:${isSized ? 1 : 99}`,
      // The height that has become the least would grow with the words.
      HIGH.test(style) && !ALIGNED.test(around) ? 'align-self:flex-start' : '',
      ...rules,
    ];
  }
  if (!isSized) return rules;
  return [...rules, 'max-width:100%', CENTRED.test(around) ? 'align-self:center' : ''];
}

/** The library leaves out elements that it doesn't know, with all their words. */
export function showEveryWord(element: Element): void {
  const { name, attribs } = element;
  if (name === 'img') return;
  const style = [...looksOf(element), ...fitted(element)].filter(Boolean).join(';');
  element.attribs = { ...attribs, style };
  if (BLOCKS.includes(name)) element.name = 'div';
  else if (WORDS.includes(name) || !(name in defaultHTMLElementModels)) element.name = 'span';
}
