/*
 * Draws the grounds, badges and icons of comparisons as SVG strings and keeps them in one table by
 * path. `svg` makes the outer element, which also centres text on its `x`; `faded` adds a gradient
 * ground and whatever is to lie on it. The table is filled when the module loads, so
 * `comparisonPicture` just looks a path up and gives undefined for one that isn't listed.
 */
import { glyph } from './glyph.ts';

/**
 * From dark to light, while `ORANGE` runs from light to dark: side by side, the two light ends
 * meet in the middle. `titleGround` relies on this order too when it takes the light end of each.
 */
const BLUE = ['#1D5FE0', '#5AA2FF'] as const;
const ORANGE = ['#FFA04D', '#F2600C'] as const;

/** The app stretches these to their boxes. */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none" font-family="sans-serif" text-anchor="middle">${content}</svg>`;

/**
 * Runs from left to right unless `isUpright`. Ids must differ within one picture, which is why the
 * two halves of `pk_bg` use `l` and `r`.
 */
const fade = (id: string, [from, to]: readonly string[], isUpright = false) =>
  `<linearGradient id="${id}"${isUpright ? ' x2="0" y2="1"' : ''}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The shape decides the direction: downwards once the height exceeds half the width. 188 by 63
 * runs across, since 63 is less than 94. Two equal colours give a flat ground, as in `logo` and
 * `tick`. The id `g` is taken, so `more` must not define it again.
 */
const faded = (width: number, height: number, colours: readonly string[], more = '', corner = 0) =>
  svg(
    width,
    height,
    `${fade('g', colours, height > width / 2)}<rect width="${width}" height="${height}" rx="${corner}" fill="url(#g)"/>${more}`,
  );

const words = (x: number, y: number, size: number, text: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" fill="#FFFFFF" ${more}>${text}</text>`;

/**
 * Mostly placed near a corner, where the picture's edge or a clip path leaves just a part of the
 * circle.
 */
const glow = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#FFFFFF" opacity=".1"/>`;

/**
 * `y` is the circle's centre, but text hangs on its baseline, so a third of the radius is added:
 * for radius 20 the letters are 18.4 high and stand 6.6 below the centre.
 */
const versus = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#FFFFFF"/><text x="${x}" y="${y + radius * 0.33}" font-size="${radius * 0.92}" font-weight="800" font-style="italic" fill="#1D3686">VS</text>`;

const logo = (width: number, size: number, name: string, colour: string) =>
  faded(width, 18, [colour, colour], words(width / 2, 9 + size * 0.36, size, name), 2);

const icon = (name: string, colour: string) => svg(24, 24, glyph(name, colour));

/**
 * The glyph shrinks from 24 to 13.92 and starts at 5, so it ends at 18.92, close to centred.
 */
const tick = (name: string, colour: string) =>
  faded(
    24,
    24,
    [colour, colour],
    `<g transform="translate(5 5) scale(.58)">${glyph(name, '#FFFFFF')}</g>`,
    3,
  );

/**
 * At width 115 the gradient turns downwards above a height of 57.5: the grounds of 26 and 46 run
 * across, that of 69 runs down.
 */
const rankGround = (height: number) => faded(115, height, ['#FFE3CB', '#FFF3E8'], '', 3);

/**
 * The right-hand marks are measured from `width`, so both sides keep 7 units from the edge at any
 * width. Between 32 and `width - 32` nothing is drawn: 86 units at width 150, 106 at 170.
 */
const titleGround = (width: number) =>
  svg(
    width,
    32,
    `<path d="M10 12h14l-3 8H7zM28 12h4l-3 8h-4z" fill="${BLUE[1]}"/><path d="M${width - 21} 12h14l-3 8h-14zM${width - 29} 12h4l-3 8h-4z" fill="${ORANGE[0]}"/>`,
  );

const cardGround = (title: string) =>
  svg(
    250,
    200,
    `${fade('g', [BLUE[0], '#DCE9FF'], true)}<rect width="250" height="200" fill="url(#g)"/>${glow(10, 10, 70)}${glow(245, 80, 50)}${words(125, 40, 24, title)}${words(125, 60, 11, 'Orvane留学 · 差别一眼看清')}${versus(125, 86, 15)}`,
  );

const WATERMARK = [0, 1, 2, 3]
  .map((row) => {
    // Rows lie at 90, 240, 390 and 540, within the picture's height of 612, and alternate between
    // left and right.
    const [x, y] = [row % 2 ? 270 : 130, 90 + row * 150];
    // The rotation names `x`, `y` as its centre. Without them the text would turn around the
    // picture's corner and leave its place.
    return `<text x="${x}" y="${y}" font-size="24" font-weight="700" fill="#1D3686" opacity=".045" transform="rotate(-24 ${x} ${y})">Orvane留学</text>`;
  })
  .join('');

/**
 * Keys must equal the requested path exactly: no leading slash and no file extension.
 */
const PICTURES: Record<string, string> = {
  'orv-app/common/one_bg': rankGround(26),
  'orv-app/common/two_bg': rankGround(46),
  'orv-app/common/three_bg': rankGround(69),
  'orv-app/common/qs': logo(27, 11, 'QS', '#FF8A2B'),
  'orv-app/common/usnews': logo(48, 9, 'U.S.News', '#1F5FA8'),
  'orv-app/common/rank_arrow': icon('chevron-right', '#6B2D1E'),
  'orv-app/common/language': icon('languages', '#2372FF'),
  'orv-app/univ-list/icon-lang-accepted': tick('check', '#11C174'),
  'orv-app/univ-list/icon-lang-not-accepted': tick('x', '#B5B6BC'),

  'orv-app/major/pk-watermark': svg(375, 612, WATERMARK),
  'orv-app/major/bg-pk-share': cardGround('专业对比报告'),
  'mobile/new-logo/new2/univ-bg-pk-share': cardGround('学校对比报告'),
  'orv-app/major/bg-pk-share-long-2': faded(
    335,
    769,
    ['#2F74F5', '#1D3686'],
    `${glow(20, 0, 70)}${glow(330, 50, 46)}${words(167, 40, 21, 'Orvane留学 · 对比报告')}`,
  ),
  'orv-app/major/bg-pk-share-bottom': faded(319, 80, ['#F3F7FF', '#DCE9FF']),

  'orv-app/univ-pk/pk_bg': svg(
    347,
    145,
    `${fade('l', BLUE)}${fade('r', ORANGE)}<clipPath id="c"><rect width="347" height="145" rx="10"/></clipPath><g clip-path="url(#c)"><path d="M0 0h186l-28 145H0z" fill="url(#l)"/><path d="M189 0h158v145H161z" fill="url(#r)"/>${glow(0, 0, 70)}${glow(347, 145, 70)}</g>${versus(173.5, 62, 20)}`,
  ),
  'orv-app/univ-pk/blue_bg': faded(188, 63, BLUE, glow(0, 0, 44)),
  'orv-app/univ-pk/red_bg': faded(188, 63, ORANGE, glow(188, 63, 44)),
  'orv-app/univ-pk/four_title': titleGround(150),
  'orv-app/univ-pk/six_title': titleGround(170),
  'orv-app/univ-pk/score': icon('trophy', '#F5A623'),
};

/** What comparisons and their reports are drawn with, by its path on the content host. */
export const comparisonPicture = (path: string): string | undefined => PICTURES[path];
