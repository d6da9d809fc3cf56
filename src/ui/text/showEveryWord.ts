import { defaultHTMLElementModels, type Element, isDomElement } from '@native-html/render';
import { WIDTH } from '#/core/device/layout';

const BLOCKS = ['center', 'form', 'fieldset', 'legend', 'details', 'summary', 'caption'];
const WORDS = ['label', 'button'];
/** As the library counts them. */
const UNITS: Record<string, number> = { px: 1, pt: 4 / 3, em: 14, rem: 14, cm: 38 };
/** How wide editors see what they write. */
const PAGE = 677;

type Rules = Record<string, string | undefined>;

/** An element as its editor wants it. */
type Box = {
  rules: Rules;
  isInTable: boolean;
  isRow: boolean;
  /** A phone has room for it as it is, a table's cell for less. */
  isSmall: boolean;
  /** Otherwise it is as wide as its words. */
  isSized: boolean;
  /** Of the width around it. */
  percent: number;
  align?: string;
  /** How wide a picture may be in it. */
  room: number;
};

const join = (...rules: (string | false | undefined)[]) => rules.filter(Boolean).join(';');

/** 0 for percentages, factors and sums. */
const pointsOf = (size = '') => parseFloat(size) * (UNITS[size.replace(/[\d.]+/, '')] ?? 0) || 0;

/** Old editors write looks as attributes, which the library doesn't read. */
const styleOf = ({ name, attribs: { align, bgcolor, color, style } }: Element) =>
  join(
    (name === 'center' || name === 'caption') && 'text-align:center',
    align && name !== 'table' && `text-align:${align}`,
    bgcolor && `background-color:${bgcolor}`,
    name === 'font' && color && `color:${color}`,
    style,
  );

function readBox(name: string, style: string, around: Partial<Box>): Box {
  const rules: Rules = Object.fromEntries(
    style.split(';').map((rule) => rule.split(':').map((side) => side.trim())),
  );
  const { isInTable = false, align, room = WIDTH } = around;
  const flow = rules['flex-direction'] ?? rules['flex-flow'] ?? 'column';
  const width = pointsOf(rules.width) || Infinity;
  const most = pointsOf(rules['max-width']) || Infinity;
  // Without the factor for shrinking.
  const flex = rules.flex?.replace(/ \d+/, '');
  const sizes = join(rules.width, flex, rules['flex-grow'], rules['flex-basis']);
  // Also of calc(50% - 10px) and 0 0 50%.
  const percent = Number(/([\d.]+)(?:%|vw)/.exec(sizes)?.[1]) || 100;
  return {
    rules,
    isInTable: isInTable || name === 'table',
    isRow: !flow.startsWith('column'),
    isSmall: width <= (isInTable ? 30 : 100),
    isSized: /[1-9]/.test(sizes),
    percent,
    align: rules['text-align'] ?? align,
    // A table's columns are equally wide, and a box of a few points is meant to grow.
    room:
      isInTable && name !== 'img'
        ? room
        : Math.min((room * percent) / 100, most, width < 10 ? room : width),
  };
}

/** The library knows how wide the page is, but not the box around a picture. */
const fitPicture = ({ room }: Box) => `max-width:${room}px`;

/** The library takes no factor for a line's height, and hands down one in points to larger words. */
function fitLines({ 'font-size': size, 'line-height': line = '' }: Rules) {
  const letters = pointsOf(size);
  const isLow = letters < 18 ? parseFloat(line) === 0 : pointsOf(line) < letters;
  return isLow && `line-height:${Math.max(24, letters * 1.4)}px`;
}

/** As wide and as high as its words need. */
function fitBox({ rules, isRow, isSmall }: Box) {
  const { height, margin = '', 'margin-left': left = '' } = rules;
  // Word moves a signature to the right half of its page. Automatic margins squeeze a large box.
  const isFlush =
    (isRow && !isSmall) ||
    pointsOf(left.replace('%', 'px')) >= 100 ||
    (!isSmall && (margin + left).includes('auto'));
  return join(
    'width:auto;min-width:0;flex:0 1 auto',
    height && `height:auto;min-height:${height}`,
    rules['max-height'] && 'max-height:99999px',
    isRow && 'flex-wrap:wrap;max-width:100%',
    isFlush && 'margin-left:0;margin-right:0',
    // The library takes no percentage for a corner.
    /^(50|100)%/.test(rules['border-radius'] ?? '') && 'border-radius:99px',
    fitLines(rules),
  );
}

function fitSmallBox({ rules }: Box, around: Partial<Box>) {
  const alone = around.align === 'center' ? 'center' : 'flex-start';
  // A line beside words is as high as they are, a circle isn't.
  const beside =
    rules['align-self'] ??
    around.rules?.['align-items'] ??
    (rules.height ? 'flex-start' : 'stretch');
  return `min-width:${rules.width};align-self:${around.isRow ? beside : alone}`;
}

/** One of several to swipe through. */
const isSlide = ({ width, flex = '', 'flex-shrink': shrink }: Rules) =>
  (shrink === '0' || flex.startsWith('0 0 ')) && /\b100%/.test(join(width, flex));

/** At least two characters wide. It leaves room for others and for margins, and fills the rest. */
function fitColumn({ percent, rules }: Box, around: Partial<Box>, siblings: number) {
  const { rules: row = {}, percent: pages = 100 } = around;
  const wraps = /\bwrap/.test(join(row['flex-flow'], row['flex-wrap']));
  // Some rows have several lines on a big screen, too, or are wider than it, to be swiped.
  const isLong = (wraps && siblings > 5) || siblings * pointsOf(rules.width) > PAGE;
  const share = percent * Math.max(1, pages / 100);
  const least =
    percent < 100 ? Math.min(60, share * 0.85) : Math.min(30, 85 / (isLong ? 3 : siblings));
  const [ends, sides = ends] = rules.padding?.split(' ') ?? [];
  return `min-width:${Math.max(44, 32 + 2 * pointsOf(sides))}px;flex:${percent} 1 ${least}%`;
}

/** As wide as can be: a narrow row gets higher than measured, and lies over what follows. */
const fitRow = (around: Partial<Box>) => (around.isRow ? 'flex:1 1 100%' : 'min-width:100%');

function fitPlace(name: string, box: Box, around: Partial<Box>, siblings: number) {
  if (name === 'hr') return 'width:100%';
  if (name === 'td' || name === 'th') return `flex:1 1 ${100 / siblings}%`;
  if (box.isSmall) return fitSmallBox(box, around);
  if (around.isRow && isSlide(box.rules)) return fitRow(around);
  if (around.isRow && box.isSized) return fitColumn(box, around, siblings);
  return box.isRow && fitRow(around);
}

/**
 * The library leaves out elements that it doesn't know, with all their words. And styles are written
 * for big screens: on a phone only small boxes keep their width, as the least one, and rows wrap, so
 * that what doesn't fit beside its neighbour goes below it.
 */
export function showEveryWord({ children }: Pick<Element, 'children'>, around: Partial<Box> = {}) {
  const elements = children.filter(isDomElement);
  for (const element of elements) {
    const { name, attribs } = element;
    const style = styleOf(element);
    const box = readBox(name, style, around);
    const place = fitPlace(name, box, around, elements.length);
    const fitted = name === 'img' ? fitPicture(box) : join(fitBox(box), place);
    element.attribs = { ...attribs, style: join(style, fitted) };
    if (BLOCKS.includes(name)) element.name = 'div';
    else if (WORDS.includes(name) || !(name in defaultHTMLElementModels)) element.name = 'span';
    showEveryWord(element, box);
  }
}
