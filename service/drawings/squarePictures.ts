/*
 * Draws the backgrounds, icons and cards of the case square at load and serves them by name. A
 * shade only defines a gradient; band paints it over a whole rectangle and adds further shapes on
 * top, while tile and placed deal with glyphs. The lookup accepts a path only if it is
 * orv-app/square/ followed by a single run of letters, digits or underscores, so a new key must
 * keep to those characters.
 */
import { glyph } from './glyph.ts';

const PAGE = '#F7F9FC';
/**
 * The sticky band ends in this colour and the half page ground begins with it, so the two join
 * without a visible edge when one lies above the other.
 */
const SKY = '#D9E8FF';

/** The app stretches these to their boxes. */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${content}</svg>`;

/**
 * Without these attributes an SVG gradient runs from left to right.
 */
const DOWN = 'x2="0" y2="1"';

const shade = (from: string, to: string, way = '') =>
  `<linearGradient id="g" ${way}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The rectangle refers to the id g, so the gradient passed in must come from shade or define the
 * same id.
 */
const band = (width: number, height: number, gradient: string, more = '') =>
  svg(
    width,
    height,
    `${gradient}<rect width="${width}" height="${height}" fill="url(#g)"/>${more}`,
  );

const placed = (name: string, colour: string, x: number, y: number, scale: number, opacity = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}">${glyph(name, colour)}</g>`;

const glows = (...circles: [x: number, y: number, radius: number][]) =>
  circles
    .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFFFFF" opacity=".1"/>`)
    .join('');

/**
 * A glyph of 24 units at scale 0.6 is 14.4 wide, and margins of 4.8 on both sides complete the 24.
 */
const tile = (name: string, ground: string, colour: string) =>
  svg(
    24,
    24,
    `<rect width="24" height="24" rx="7" fill="${ground}"/>${placed(name, colour, 4.8, 4.8, 0.6)}`,
  );

/**
 * Yields two entries to spread into the table, for example recommend_case in grey and
 * recommend_case_active in blue.
 */
const modelIcons = (key: string, name: string) => ({
  [key]: tile(name, '#EEF1F6', '#8D97A8'),
  [`${key}_active`]: tile(name, '#2372FF', '#FFFFFF'),
});

/** A letter with a seal, half out of the panel that lists the newest offers. */
const OFFER = `<g transform="rotate(9 308 76)"><rect x="278" y="34" width="64" height="84" rx="5" fill="#FFFFFF"/>
<text x="310" y="54" font-family="sans-serif" font-size="13" font-weight="800" text-anchor="middle" fill="#2372FF">OFFER</text>
<path d="M288 64h44M288 72h44M288 80h24" stroke="#CFDDF5" stroke-width="3"/><circle cx="326" cy="90" r="9" fill="#FFB23E"/>${placed('check', '#FFFFFF', 320, 84, 0.5)}</g>`;

/**
 * The order of painting matters: the white panel comes after the letter and hides whatever of it
 * reaches below 105. The panel itself runs on to 265, but the clip ends at 247, so the lower
 * corners get their rounding from the clip.
 */
const NEWS = svg(
  375,
  257,
  `${shade('#1D5FE0', '#5AA2FF')}<clipPath id="c"><rect x="10" y="14" width="355" height="233" rx="6"/></clipPath>
<g clip-path="url(#c)"><rect width="375" height="200" fill="url(#g)"/>${glows([330, 30, 80], [190, 130, 56])}${OFFER}
<rect x="10" y="105" width="355" height="160" rx="6" fill="#FFFFFF"/></g>`,
);

/**
 * Uses the filter b without defining it, so the picture around it has to, as dim_img does. Cards
 * at 10 and 145 are 125 high, which leaves 10 between them.
 */
const blurredCard = (
  y: number,
) => `<rect x="15" y="${y}" width="345" height="125" rx="4" fill="#FFFFFF"/>
<g filter="url(#b)" transform="translate(25 ${y + 10})"><rect width="52" height="70" fill="#B9D0F5"/><rect x="288" width="34" height="36" fill="#FFD9A3"/>
<path d="M62 12h120" stroke="#8A93A3" stroke-width="13"/><path d="M62 34h170M0 84h210M0 102h270" stroke="#C5CBD6" stroke-width="8"/><path d="M62 60h140" stroke="#C9DDFF" stroke-width="14" stroke-dasharray="42 7"/></g>`;

/**
 * The tint turns white within the top 24 percent, about 37 of the 154 units.
 */
const boardGround = (tint: string) => band(375, 154, shade(tint, '#FFFFFF', 'x2="0" y2=".24"'));

const PICTURES: Record<string, string> = {
  page_sticky_bg: band(375, 64, shade('#CBDFFF', SKY, DOWN)),
  page_half_bg: band(375, 520, shade(SKY, PAGE, DOWN)),
  title_line: band(74, 7.5, shade('#FFC53D', '#FFC53D00')),
  head_bg: NEWS,
  report: svg(16, 21, placed('file-badge', '#FFE066', -1.6, 0.9, 0.8)),
  streak: svg(
    150,
    30,
    '<radialGradient id="g"><stop stop-color="#FFFFFF" stop-opacity=".6"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient><ellipse cx="75" cy="26" rx="75" ry="3" fill="url(#g)"/>',
  ),
  board_set: boardGround('#EDF4FF'),
  board_unset: boardGround('#FFF5E6'),
  board_icon: tile('target', '#FF8A2B', '#FFFFFF'),
  board_bg: band(
    351,
    100,
    shade('#FFFFFF', '#F1F6FF'),
    placed('graduation-cap', '#2372FF', 270, 22, 3.4, 0.06),
  ),
  model_bg: band(375, 52, shade(SKY, PAGE, DOWN)),
  ...modelIcons('recommend_case', 'thumbs-up'),
  ...modelIcons('sameschool_case', 'graduation-cap'),
  ...modelIcons('dreamschool_case', 'heart'),
  dim_img: svg(
    375,
    280,
    `<filter id="b" x="-.1" y="-.2" width="1.2" height="1.4"><feGaussianBlur stdDeviation="4"/></filter>${blurredCard(10)}${blurredCard(145)}`,
  ),
  lock: svg(24, 24, glyph('lock', '#FFFFFF')),
  rec_line_left: band(64, 1, shade('#B5BCC900', '#B5BCC9')),
  rec_line_right: band(64, 1, shade('#B5BCC9', '#B5BCC900')),
  collection_bg: band(
    375,
    172,
    shade('#1B4FD8', '#4C9BFF'),
    glows([330, 150, 90], [10, 0, 64]) + placed('file-badge', '#FFFFFF', 272, 66, 3.4, 0.25),
  ),
  caselist_bg: band(
    375,
    300,
    shade('#1D3686', '#3D86F5', DOWN),
    glows([350, 40, 96], [20, 200, 80]) + placed('graduation-cap', '#FFFFFF', 282, 56, 3, 0.16),
  ),
};

/** What the case square and the collections are drawn with, by its path on the content host. */
export const squarePicture = (path: string): string | undefined =>
  PICTURES[/^orv-app\/square\/(\w+)$/.exec(path)?.[1] ?? ''];
