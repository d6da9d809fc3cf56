import { defaultHTMLElementModels, type Element, isDomElement } from '@native-html/render';
import { WIDTH } from '#/core/device/layout';

const BLOCKS = ['center', 'form', 'fieldset', 'legend', 'details', 'summary', 'caption'];
const WORDS = ['label', 'button'];

/** Old editors write looks as attributes, which the library doesn't read. */
const looksOf = ({ name, attribs: { align, bgcolor, color } }: Element) => [
  (name === 'center' || name === 'caption') && 'text-align:center',
  align && name !== 'table' && `text-align:${align}`,
  bgcolor && `background-color:${bgcolor}`,
  name === 'font' && color && `color:${color}`,
];

const rulesOf = (style: string): Record<string, string | undefined> =>
  Object.fromEntries(style.split(';').map((rule) => rule.split(':').map((part) => part.trim())));

/** What holds for all within a box. */
type Around = {
  isRow?: boolean;
  isAligned?: boolean;
  isTable?: boolean;
  align?: string;
  width?: number;
};

/**
 * The library leaves out elements that it doesn't know, with all their words. And styles are written
 * for big screens: on a phone only small boxes keep their width, as the least one, and rows wrap, so
 * that what doesn't fit beside its neighbour goes below it.
 */
export function showEveryWord({ children }: Pick<Element, 'children'>, around: Around = {}): void {
  const elements = children.filter(isDomElement);
  for (const element of elements) {
    const { name, attribs } = element;
    const look = [...looksOf(element), attribs.style].filter(Boolean).join(';');
    const rules = rulesOf(look);
    const { width = '', height, flex = '', 'text-align': align = around.align } = rules;
    const points = width.endsWith('px') && !around.isTable ? parseFloat(width) : Number.NaN;
    const isSmall = points < 100;
    const isWide = points >= 100 || width.endsWith('%') || parseFloat(flex) > 0;
    const isCell = name === 'td' || name === 'th';
    const isRow = /^(?!column)./.test(rules['flex-direction'] ?? rules['flex-flow'] ?? '');
    const part = (!around.isTable && width.endsWith('%') && parseFloat(width)) || 100;
    const room = around.width ?? WIDTH;
    // Of a row, which has room for three columns, or as wide as the phone for five; tables don't wrap.
    const least = room > 300 ? Math.min(Math.max(part, 20), 30) : 30;
    const share = isCell ? 100 / elements.length : around.isRow && isWide && !isSmall ? least : 0;
    const [, size = 0, unit] = /^([\d.]+)(p[xt])$/.exec(rules['font-size'] ?? '') ?? [];
    const fitted = [
      // The library inherits a line's height in points, and takes no factor for it.
      Number(size) >= 18 && `line-height:${Number(size) * 1.4}${unit}`,
      // Only small boxes leave room for automatic margins.
      isSmall ? look : look.replaceAll('auto', '0'),
      width && `width:${name === 'hr' ? '100%' : 'auto'}`,
      height && `height:auto;min-height:${height}`,
      `min-width:${isSmall ? width : `${share}%`}`,
      `flex:${share ? `${part} 1 ${share}%` : '0 1 auto'}`,
      isRow && 'flex-wrap:wrap',
      isSmall &&
        (around.isRow ? height && !around.isAligned : true) &&
        `align-self:${around.align === 'center' ? 'center' : 'flex-start'}`,
      parseFloat(rules['line-height'] ?? '') === 0 && 'line-height:24px',
      // Word moves a signature to the right half of its page.
      parseFloat(rules['margin-left'] ?? '') >= 100 && 'margin-left:0',
      // The library takes no percentage for a corner.
      rules['border-radius'] === '50%' && 'border-radius:99px',
    ];
    const isLimited = rules['max-width']?.endsWith('px');
    const picture = [look, around.width && !isLimited && `max-width:${around.width}px`];
    const style = (name === 'img' ? picture : fitted).filter(Boolean).join(';');
    element.attribs = { ...attribs, style };
    if (BLOCKS.includes(name)) element.name = 'div';
    else if (WORDS.includes(name) || !(name in defaultHTMLElementModels)) element.name = 'span';
    const isTable = around.isTable || name === 'table';
    const isAligned = 'align-items' in rules;
    const own = part < 100 ? (room * part) / 100 : around.width;
    showEveryWord(element, { isRow, isAligned, isTable, align, width: points > 9 ? points : own });
  }
}
