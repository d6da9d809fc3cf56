import { GUARANTEE } from '../../src/features/cases/detail/guarantee.ts';
import { glyph } from './glyph.ts';

const BLUE = '#2372FF';
const GOLD = '#B9822F';

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}" font-family="sans-serif" text-anchor="middle">${content}</svg>`;

const words = (x: number, y: number, size: number, ink: string, text: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${ink}" dominant-baseline="central" ${more}>${text}</text>`;

const BOLD = 'font-weight="700"';

/** A word on a coloured plate. */
const plate = (width: number, height: number, ground: string, ink: string, text: string) =>
  svg(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="4" fill="${ground}"/>${words(width / 2, height / 2, height * 0.58, ink, text, BOLD)}`,
  );

const faded = (width: number, height: number, from: string, to: string, more = '') =>
  svg(
    width,
    height,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="${width}" height="${height}" fill="url(#g)"/>${more}`,
  );

const faintGlyph = (name: string, colour: string, x: number, y: number, scale: number) =>
  `<g opacity=".1" transform="translate(${x} ${y}) scale(${scale})">${glyph(name, colour)}</g>`;

const rocket = (colour: string) =>
  svg(
    22.2,
    18,
    `<path d="M0 9 6 6.5v5z" fill="#FFB23F"/><path d="M4 2.5h4L12 6v6l-4 3.5H4L6.5 9z" fill="${colour}" opacity=".6"/><path d="M6 5.5C12 3.5 18 5 22 9c-4 4-10 5.5-16 3.5z" fill="${colour}"/><circle cx="15" cy="9" r="1.7" fill="#FFF"/>`,
  );

const quotes = (turn: number) =>
  svg(
    21,
    20,
    `<path transform="rotate(${turn} 10.5 10)" d="M2 16v-6c0-4 2-6 6-6v3c-2 0-3 1-3 3h4v6zM12 16v-6c0-4 2-6 6-6v3c-2 0-3 1-3 3h4v6z" fill="#C5D9FF"/>`,
  );

const statement = GUARANTEE.map(([heading, text], index) => {
  const top = 18 + index * 128;
  const lines = text.match(/.{1,19}[，。]?/g) ?? [];
  return `<rect y="${top}" width="347" height="116" rx="10" fill="#FFF"/>
<g text-anchor="start">${words(18, top + 30, 18, GOLD, `0${index + 1}　${heading}`, BOLD)}
${lines.map((line, row) => words(18, top + 64 + row * 24, 15, '#595959', line)).join('')}</g>`;
}).join('');

const watermarks = Array.from({ length: 8 }, (_, index) => {
  const [x, y] = [index % 2 ? 280 : 95, 50 + index * 73];
  return words(
    x,
    y,
    20,
    '#51607A',
    'Orvane留学',
    `opacity=".05" transform="rotate(-24 ${x} ${y})"`,
  );
}).join('');

const PICTURES: Record<string, string> = {
  'univ/icon-unstart': plate(31, 15, '#FFF1DC', '#E08A00', '未开始'),
  'univ/icon-inprogress': plate(31, 15, '#22B856', '#FFF', '进行中'),
  'univ/icon-end': plate(31, 15, '#E4E7EC', '#7A7F8A', '已结束'),
  'univ/icon-rocket-1': rocket(BLUE),
  'univ/icon-rocket-2': rocket('#7650FD'),
  'univ/logo-brand': plate(80, 21, GOLD, '#FFF', 'Orvane榜单'),
  'univ/major-apply-rank': plate(88, 21, GOLD, '#FFF', '英国申录榜'),
  'univ/major-apply-bg-1': faded(
    110,
    68,
    '#E3EDFF',
    '#F5F9FF',
    faintGlyph('file-text', BLUE, 74, 30, 1.8),
  ),
  'univ/major-apply-bg-2': faded(
    110,
    68,
    '#E0F6EA',
    '#F4FCF8',
    faintGlyph('award', '#22A06B', 74, 30, 1.8),
  ),
  'univ/major-apply-bg-3': faded(
    110,
    68,
    '#FFEEDC',
    '#FFF9F2',
    faintGlyph('percent', '#FF8A3D', 74, 30, 1.8),
  ),
  'major/bg': faded(347, 128, '#DFEBFF', '#F5F9FF', faintGlyph('briefcase', BLUE, 280, -10, 3)),
  'search/yinhao-up': quotes(0),
  'search/yinhao-down': quotes(180),
  'case/nerin': plate(84, 22, '#262B3D', '#F3D9A4', 'Nerin计划 ›'),
  'case/soft-rank': svg(26, 18, words(13, 9, 12, '#D0342C', '软科', BOLD)),
  'case/core-exp': plate(50, 17, '#FF8A3D', '#FFF', '核心经历'),
  'case/final-choice': svg(
    46,
    46,
    `<g fill="none" stroke="#E8604C"><circle cx="23" cy="23" r="21.5" stroke-width="1.6"/><circle cx="23" cy="23" r="18.5" stroke-width=".6"/></g>${words(23, 23, 8.6, '#E8604C', '最终选择', `${BOLD} transform="rotate(-18 23 23)"`)}`,
  ),
  'case/watermark': svg(375, 612, watermarks),
  'case/safeguard-bg': faded(
    375,
    656,
    '#FBE9C8',
    '#FDF8EF',
    faintGlyph('shield-check', GOLD, 0, 4, 4) +
      words(187, 56, 25, '#8A5A1B', '真实案例　假一赔万', BOLD),
  ),
  'case/safeguard-statement': svg(347, 541, statement),
};

/** What the pages of programmes and cases are drawn with. */
export const programmePicture = (place: string): string | undefined =>
  PICTURES[place.replace(/^orv-app\//, '')];
