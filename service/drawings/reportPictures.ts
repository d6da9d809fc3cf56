/*
 * Supplies two kinds of drawing for boards and reports. The board drawings are functions that
 * return bare markup, laid out around x = 200 and partly reaching far beyond 0 to 400, so their
 * user must provide the svg element and the view. The report pictures are complete SVG strings,
 * built at load and found by their exact path; an unlisted path gives undefined.
 */
import { campus } from './campus.ts';
import { type Drawing, ground } from './Drawing.ts';
import { glyph } from './glyph.ts';

const GOLD = '#FFD98A';

const words = (text: string, y: number, size: number, fill: string) =>
  `<text x="200" y="${y}" font-family="sans-serif" font-size="${size}" font-weight="700" fill="${fill}" text-anchor="middle" dominant-baseline="central">${text}</text>`;

/** Leaves up both sides of a board's title. Without a ground: the board brings its colour. */
const laurel: Drawing = (name) => {
  // The transforms apply from right to left: each ellipse is tilted, pushed 150 to the left, then
  // swung to its angle, which spreads the seven along an arc.
  const leaves = [-36, -24, -12, 0, 12, 24, 36]
    .map(
      (angle) =>
        `<ellipse rx="9" ry="24" transform="rotate(${angle}) translate(-150) rotate(-30)"/>`,
    )
    .join('');
  // The right branch is the left one mirrored by scale(-1 1). Names of up to eight characters keep
  // size 52; longer ones shrink to stay about 420 wide, so ten characters get 42.
  return `<g fill="#FFFFFF" opacity=".07"><circle cx="200" cy="190" r="200"/><circle cx="200" cy="190" r="300"/></g>
<g fill="${GOLD}"><g transform="translate(90 195)">${leaves}</g><g transform="translate(310 195) scale(-1 1)">${leaves}</g></g>
<g transform="translate(170 40) scale(2.5)">${glyph('trophy', GOLD)}</g>
${words(name, 150, Math.min(52, 420 / name.length), '#FFFFFF')}${words('留学战绩榜', 228, 72, GOLD)}${words('Orvane留学', 304, 24, '#FFFFFFCC')}`;
};

/** A heading between two lines, seven times as wide as high. */
const caption: Drawing = (text) =>
  `<path d="M-1100 200h300M1200 200h300" stroke="${GOLD}" stroke-width="10" stroke-linecap="round"/>${words(text, 200, 150, GOLD)}`;

/** The same for a light ground. */
const plaque: Drawing = (text) =>
  `<rect x="-1000" y="10" width="2400" height="380" rx="190" fill="${GOLD}"/>${words(text, 200, 170, '#5A3A00')}`;

/**
 * The band is painted over the campus to keep the words readable; 356 is the middle of its span
 * from 312 to 400.
 */
const boardcard: Drawing = (name) =>
  `${campus(name)}<rect x="-100" y="312" width="600" height="88" fill="#14295C" opacity=".8"/>${words('留学战绩榜', 356, 44, GOLD)}`;

export const BOARD_DRAWINGS = { laurel, caption, plaque, boardcard };

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const shareIcon = (name: string) =>
  svg(
    200,
    200,
    `${ground('#2372FF')}<g transform="translate(40 40) scale(5)">${glyph(name, '#FFFFFF')}</g>`,
  );

/**
 * Each bar starts on the header's lower edge at 244 and goes up: the first becomes "M300
 * 244v-70h32v70z". A step of 52 leaves 20 between bars 32 wide.
 */
const BARS = [70, 110, 90, 150, 190]
  .map((height, index) => `M${300 + index * 52} 244v-${height}h32v${height}z`)
  .join('');

const PICTURES: Record<string, string> = {
  'orv-app/admission_report/list-header-bg': svg(
    750,
    244,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="#CFDEFF"/><stop offset="1" stop-color="#FFFFFF"/></linearGradient>
<rect width="750" height="244" fill="url(#g)"/><path d="${BARS}" fill="#FFFFFF" opacity=".45"/>`,
  ),
  'orv-app/admission_report/report_title1': svg(
    176,
    40,
    '<text y="20" font-family="sans-serif" font-size="37" font-weight="800" fill="#0F172A" dominant-baseline="central">录取<tspan fill="#0C32F6" dominant-baseline="central">报告</tspan></text>',
  ),
  'orv-app/admission_report/share_logo0817': shareIcon('clipboard-list'),
  'assets/achievement': shareIcon('trophy'),
};

/** The fixed pictures of the report library and the boards, by their paths. */
export const reportPictureAt = (path: string): string | undefined => PICTURES[path];
