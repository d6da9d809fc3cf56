/*
 * Paints a landscape with a building as SVG fragments, without an outer `svg` element. The choices
 * come from dice seeded with text: the building from the name's first word, the light, sky, hills
 * and trees from the whole name. One row of `LIGHTS` colours the entire scene and is passed on as
 * a tuple, from which each helper takes its colours by position. `campus` joins the layers from
 * back to front, so the order in its template decides what covers what.
 */
import { dice, nth } from '../data/dice.ts';
import { type Drawing, ground } from './Drawing.ts';

/** The light of a time of day: sky from above, sun, hills, walls, roofs, windows, grass, trees. */
const LIGHTS = [
  [
    '#BFE0FF',
    '#F4FAFF',
    '#FFFFFF',
    '#C5DBEC',
    '#F1E7DA',
    '#7E93AD',
    '#8FB0CF',
    '#BCD9A8',
    '#8DBB84',
  ],
  [
    '#FFD9C2',
    '#FFF3E6',
    '#FFF6DD',
    '#E9C9C0',
    '#F3DCC8',
    '#A5695A',
    '#C98F74',
    '#D7CFA0',
    '#A9AF7A',
  ],
  [
    '#B9C4F2',
    '#FBDDE2',
    '#FFF1E0',
    '#AEB2DA',
    '#D9CCDD',
    '#6C6796',
    '#F7D9A0',
    '#A3B6B4',
    '#7C98A0',
  ],
  [
    '#CDEDE6',
    '#F8FDF4',
    '#FFFDE8',
    '#B9DCCB',
    '#F5EFE0',
    '#5F8C86',
    '#9CC4BC',
    '#B9DCA0',
    '#7DB28C',
  ],
  [
    '#F6DFA8',
    '#FFF8E6',
    '#FFFFFF',
    '#E3CFA4',
    '#EFD9B8',
    '#8C6A4F',
    '#B98F6B',
    '#DDBB74',
    '#D08C4C',
  ],
] as const;

/**
 * `as const` makes each row a tuple of nine colours, so taking them apart by position is checked
 * by the compiler. A new light needs all nine in the same order.
 */
type Light = (typeof LIGHTS)[number];
/**
 * Derived from `dice`, so that it follows when the dice gain or lose a method.
 */
type Roll = ReturnType<typeof dice>;

const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" rx="${radius}"/>`;

const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

/** Rows of windows in one path, so that a long feed stays quick to draw. */
function windows(x: number, y: number, columns: number, rows: number, fill: string, size = 9) {
  // Counts through the grid row by row. With 4 columns and 2 rows, index 5 is column 5 % 4 = 1 in
  // row 1, both counted from 0.
  const panes = Array.from({ length: columns * rows }, (_, index) => {
    // One pane and a gap of the same width make a step: from x = 88 at size 9, column 1 starts at
    // 106.
    const left = x + (index % columns) * size * 2;
    const top = y + Math.floor(index / columns) * size * 2.6;
    // Starts where the arch meets the left side, goes over the half circle to the right, then down
    // and back. The pane covers 0.1 to 1.6 sizes below `top`, so the row step of 2.6 leaves 1.1
    // sizes between rows.
    return `M${left} ${top + size * 0.6}a${size / 2} ${size / 2} 0 0 1 ${size} 0v${size}h-${size}z`;
  });
  return shape(panes.join(''), fill);
}

/** A brick hall with a clock tower. */
const tower = ([, , , , wall, roof, pane]: Light) =>
  rect(70, 230, 260, 90, wall) +
  shape('M60 230 90 198H310L340 230z', roof) +
  rect(176, 120, 48, 200, wall) +
  shape('M170 120 200 58 230 120z', roof) +
  `<circle cx="200" cy="146" r="13" fill="#FFFFFF"/><path d="M200 138v8l6 4" stroke="${roof}" stroke-width="2.5" fill="none"/>` +
  windows(88, 248, 4, 2, pane) +
  windows(244, 248, 4, 2, pane) +
  windows(187, 178, 2, 3, pane) +
  shape('M190 320v-22a10 10 0 0 1 20 0v22z', roof);

/** Columns under a dome. */
const dome = ([, , , , wall, roof, pane]: Light) =>
  rect(50, 240, 300, 80, wall) +
  windows(64, 258, 4, 2, pane) +
  windows(270, 258, 4, 2, pane) +
  shape('M150 176a50 56 0 0 1 100 0z', roof) +
  rect(197, 104, 6, 20, roof) +
  rect(146, 176, 108, 20, wall) +
  shape('M132 220 200 190 268 220z', roof) +
  rect(140, 220, 120, 100, wall) +
  shape([146, 172, 198, 224, 244].map((x) => `M${x} 226h10v94h-10z`).join(''), '#FFFFFF') +
  rect(128, 314, 144, 8, roof);

/** Glass houses of different heights. */
const glass = ([, , , , wall, roof, pane]: Light) =>
  rect(64, 190, 86, 130, wall, 4) +
  rect(158, 130, 92, 190, roof, 4) +
  rect(258, 214, 84, 106, wall, 4) +
  shape(
    [146, 164, 182, 200, 218, 236, 254, 272, 290].map((y) => `M166 ${y}h76v9h-76z`).join(''),
    pane,
  ) +
  windows(76, 206, 4, 4, pane) +
  windows(268, 230, 4, 3, pane);

/** Old houses with gables, side by side. */
const gables = ([, , , , wall, roof, pane]: Light) =>
  [60, 130, 200, 270]
    .map(
      (x, index) =>
        rect(x, 220, 70, 100, wall) +
        shape(`M${x - 4} 220 ${x + 35} ${index % 2 ? 168 : 180} ${x + 74} 220z`, roof) +
        windows(x + 13, 234, 3, 3, pane, 8),
    )
    .join('');

/**
 * `tower` holds two of the five places and so turns up more often. Changing the list's length or
 * order can give universities a different house from the one they had.
 */
const BUILDINGS = [tower, dome, gables, glass, tower];

/**
 * `x`, `y` is the foot of the trunk. The crown spans 0.6 to 2.2 sizes above it and so hides the
 * trunk's top; at size 20 that is 12 to 44 above the foot.
 */
const round = (x: number, y: number, size: number, fill: string) =>
  rect(x - 2, y - size, 4, size, '#A58B73') +
  `<circle cx="${x}" cy="${y - size * 1.4}" r="${size * 0.8}" fill="${fill}"/>`;

/**
 * Takes the same arguments as `round`, so that `trees` can use either. The foot is again at `x`,
 * `y`, and the tip 2.6 sizes above.
 */
const pine = (x: number, y: number, size: number, fill: string) =>
  shape(`M${x - size * 0.6} ${y}h${size * 1.2}L${x} ${y - size * 2.6}z`, fill);

function trees([, , , , , , , , leaf]: Light, { between, percent }: Roll) {
  // Rolled once for the picture, so round trees and pines don't mix.
  const tree = percent(65) ? round : pine;
  // The gap between 46 and 356 leaves the building in view: with the largest shift and crown, a
  // tree reaches 46 + 6 + 25.6 = 77.6 from the left. Places below 0 and above 400 fill the sides
  // of wide pictures.
  return [-150, -95, -40, 18, 46, 356, 384, 430, 500, 545]
    .map((x) => tree(x + between(-6, 6), 326 + between(0, 8), between(20, 32), leaf))
    .join('');
}

/**
 * `x`, `y` is the left end of the flat base, which is 56 wide. The arcs rise by 16, fall by 2 and
 * then by 14, and so end level with the start.
 */
const cloud = (x: number, y: number) =>
  shape(`M${x} ${y}a12 12 0 0 1 14-16 18 18 0 0 1 34 2 11 11 0 0 1 8 14z`, '#FFFFFFB0');

/**
 * A university on a calm day. The name's first word is the university: its house looks the same in every
 * picture, only the light and the trees change.
 */
export const campus: Drawing = (name) => {
  const [owner = ''] = name.split(' ');
  // Dice of their own, seeded without the rest of the name. From `roll`, '帝国理工学院 图书馆' and '帝国理工学院
  // 实验楼' could get different houses.
  const building = dice(`house of ${owner}`).pick(BUILDINGS);
  const roll = dice(name);
  const light = nth(LIGHTS, roll.between(0, LIGHTS.length - 1));
  // The three skipped places are wall, roof and window, which the building takes for itself; the
  // ninth is left to `trees`.
  const [high, low, sun, hill, , , , grass] = light;
  const { between } = roll;
  // The grass must follow the building: its edge rises to 313 at the middle and covers the foot of
  // the walls, which end at 320. The hills are four waves of 260, so the closing `h-1040` has to
  // match their sum.
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>
${ground('url(#sky)')}
<circle cx="${between(50, 350)}" cy="${between(50, 110)}" r="${between(18, 28)}" fill="${sun}"/>
${[-140, 20, 250, 430].map((x) => cloud(x + between(0, 90), between(50, 150))).join('')}
${shape(`M-300 ${between(230, 260)}q130-${between(20, 50)} 260-10t260-10 260-${between(0, 20)} 260 0v200h-1040z`, hill)}
${building(light)}
${shape('M-300 322q500-18 1000 0v78h-1000z', grass)}
${shape('M186 320h28l50 80h-128z', '#FFFFFF80')}
${trees(light, roll)}`;
};
