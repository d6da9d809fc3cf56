/*
 * Draws the pictures of the IELTS speaking practice, some of them animated, and returns them by
 * path. `svg` closes every picture and puts the shared `sweep` gradient in it; `plate` and
 * `screen` build stretchable backgrounds on top of that, and `at` places the robot, glyphs and
 * other parts. The two tables are filled at load, one for names under `mobile/default/` and one
 * for full paths, and `ieltsPicture` chooses between them by that prefix.
 */
import { dice } from '../data/dice.ts';
import { glyph } from './glyph.ts';
import { portrait } from './portrait.ts';

const BLUE = '#3F69FD';
const PURPLE = '#7B61F5';
const ORANGE = '#FF7A2F';
const SOFT = '#DCE4FF';

/**
 * Runs from left to right, the direction a gradient takes when none is given.
 */
const SWEEP = `<linearGradient id="sweep"><stop stop-color="#4D8BFF"/><stop offset="1" stop-color="${PURPLE}"/></linearGradient>`;

/**
 * Stated at twice the size of its coordinates, for sharpness. `attributes` lands on the root
 * element, which is how `stretched` switches off the fixed proportions.
 */
const svg = (width: number, height: number, body: string, attributes = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * width}" height="${2 * height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif" ${attributes}>${SWEEP}${body}</svg>`;

/** Takes any shape that it is given. */
const stretched = (width: number, height: number, body: string) =>
  svg(width, height, body, 'preserveAspectRatio="none"');

/**
 * `over` is painted on top of the plate, yet it may also carry the gradient that the plate is
 * filled with: a `url(#...)` reference also finds a definition that comes later in the document.
 */
const plate = (width: number, height: number, radius: number, fill: string, over = '') =>
  stretched(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>${over}`,
  );

/**
 * From `end` downwards the bottom colour stays flat. With 0.4, as in `PAGE`, the change takes
 * place in the upper two fifths.
 */
const fade = (top: string, bottom: string, end: number) =>
  `<linearGradient id="fade" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="${end}" stop-color="${bottom}"/></linearGradient>`;

/**
 * The fill names `#fade`, so the gradient has to travel along in `over`, ahead of the pale circles
 * and the caller's own content.
 */
const screen = (top: string, bottom: string, end: number, over = '') =>
  plate(
    375,
    812,
    0,
    'url(#fade)',
    `${fade(top, bottom, end)}<g fill="#fff" opacity=".14"><circle cx="345" cy="50" r="120"/><circle cx="10" cy="230" r="70"/></g>${over}`,
  );

/**
 * The move comes before the scale, so `x` and `y` are in the surrounding units and only the body
 * is scaled.
 */
const at = (x: number, y: number, scale: number, body: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;

/**
 * Here `y` is the baseline, as no central baseline is set. `more` replaces the bold default
 * instead of adding to it, so a caller that centres its words has to repeat the weight to keep
 * them bold.
 */
const words = (
  x: number,
  y: number,
  size: number,
  fill: string,
  text: string,
  more = 'font-weight="700"',
) => `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" ${more}>${text}</text>`;

const CENTRED = 'text-anchor="middle"';

/**
 * The begin time is negative, which makes the animation start as if it had already run that long.
 * Parts with different values are thus out of step from the first frame, without waiting.
 */
const swing = (attribute: string, values: string, seconds: number, begin = 0) =>
  `<animate attributeName="${attribute}" values="${values}" dur="${seconds}s" begin="${-begin}s" repeatCount="indefinite"/>`;

/** The feature's mascot with its headphones, in a square of 100. */
const ROBOT = `<path d="M14 54a36 36 0 0 1 72 0" fill="none" stroke="${PURPLE}" stroke-width="6"/>
<rect x="16" y="30" width="68" height="56" rx="26" fill="#fff" stroke="${SOFT}" stroke-width="2"/>
<rect x="25" y="42" width="50" height="32" rx="16" fill="#27336B"/>
<path d="M36 56q4-6 8 0M56 56q4-6 8 0M45 64q5 4 10 0" fill="none" stroke="#8FE3FF" stroke-width="3" stroke-linecap="round"/>
<g fill="${BLUE}"><rect x="6" y="47" width="13" height="25" rx="6"/><rect x="81" y="47" width="13" height="25" rx="6"/></g>`;

/**
 * The robot's square shrinks to 80, so 10 is left on the left and right.
 */
const robotDisc = (fill: string) =>
  svg(100, 100, `<circle cx="50" cy="50" r="50" fill="${fill}"/>${at(10, 6, 0.8, ROBOT)}`);

/**
 * The first dot is 0.6 seconds ahead, the second 0.3 and the third 0. In a cycle of 1.2 the first
 * is dimmest at the start and the others follow at 0.3 and 0.6, so the dip moves from left to
 * right.
 */
const thinking = (x: number, y: number) =>
  [0, 1, 2]
    .map(
      (dot) =>
        `<circle cx="${x + 12 * dot}" cy="${y}" r="3.5" fill="${BLUE}">${swing('opacity', '1;.2;1', 1.2, 0.3 * (2 - dot))}</circle>`,
    )
    .join('');

const heightsOf = (count: number, low: number, high: number) => {
  // Each call starts from the same fixed text, so the bars' heights depend on nothing else but the
  // count and the range.
  const { between } = dice('sound waves');
  return Array.from({ length: count }, () => between(low, high));
};

/** Bars around the line at `y` that rise and fall. */
const waves = (count: number, x: number, y: number, high: number, fill: string) =>
  heightsOf(count, high / 4, high)
    .map((height, bar) => {
      // Steps of 0.37 wrapped at the cycle of 0.9 give 0, 0.37, 0.74, 0.21 and so on, so that
      // neighbouring bars do not move together.
      const begin = (bar * 0.37) % 0.9;
      // `low` belongs to the smallest height of 6: half of that above the line. A bar of 20 around
      // y = 38 starts at 28 and shrinks to the stretch from 35 to 41.
      const [top, low] = [y - height / 2, y - 3];
      // Height and `y` have to run with the same duration and begin. A rectangle grows downwards
      // from its top, so with the height alone the bar would leave its middle line.
      return `<rect x="${x + 8 * bar}" y="${top}" width="4" height="${height}" rx="2" fill="${fill}">${swing('height', `${height};6;${height}`, 0.9, begin)}${swing('y', `${top};${low};${top}`, 0.9, begin)}</rect>`;
    })
    .join('');

/** White, with gaps in the shape of sound waves. */
const STENCIL = stretched(
  210,
  30,
  `<path fill="#fff" fill-rule="evenodd" d="M-2-2h214v34H-2z${heightsOf(34, 2, 22)
    .map(
      (height, bar) =>
        `M${4 + 6 * bar} ${15 - height / 2}a1.5 1.5 0 0 1 3 0v${height}a1.5 1.5 0 0 1-3 0z`,
    )
    .join('')}"/>`,
);

/**
 * The halo swells to 38, just touching the edge of the 76 field. Five bars from 20 end at 20 + 4 *
 * 8 + 4 = 56, which centres them on 38.
 */
const answerButton = (fill: string) =>
  svg(
    76,
    76,
    `<circle cx="38" cy="38" r="34" fill="${fill}" opacity=".2">${swing('r', '31;38;31', 1.6)}</circle><circle cx="38" cy="38" r="29" fill="${fill}"/>${waves(5, 20, 38, 28, '#fff')}`,
  );

/**
 * The glyph is doubled to 48, so placing it at 56 34 centres it on 80 58, the middle of the pale
 * disc.
 */
const emptyScene = (name: string, colour: string) =>
  svg(
    160,
    120,
    `<ellipse cx="80" cy="106" rx="58" ry="6" fill="${SOFT}"/><circle cx="80" cy="58" r="44" fill="#EEF2FF"/><g fill="#B5C6FF"><circle cx="24" cy="40" r="3"/><circle cx="138" cy="28" r="4"/><circle cx="142" cy="72" r="2"/></g>${at(56, 34, 2, glyph(name, colour))}`,
  );

const bandBadge = (band: number, fill: string) =>
  svg(
    24,
    24,
    `<circle cx="12" cy="12" r="12" fill="${fill}"/>${words(12, 17.5, 16, '#fff', String(band), `${CENTRED} font-weight="700"`)}`,
  );

/** It looks like a code, and leads nowhere. */
function groupCode() {
  const { percent } = dice('group code');
  // Keeps blocks of 8 by 8 free in three corners: 7 for the corner square and 1 for the gap beside
  // it. On a grid of 25, indexes above 16 are the last eight.
  const inCorner = (x: number, y: number) => (x < 8 && (y < 8 || y > 16)) || (x > 16 && y < 8);
  // Numbers the 25 by 25 grid row by row: cell 37 is x = 12, y = 1. Corner cells are filtered out
  // before `percent` is asked, so they use up no roll.
  const cells = Array.from(
    { length: 625 },
    (_, cell) => [cell % 25, Math.floor(cell / 25)] as const,
  )
    .filter(([x, y]) => !inCorner(x, y) && percent(48))
    .map(([x, y]) => `M${x} ${y}h1v1h-1z`);
  // Three nested squares of 7, 5 and 3. After `z` the pen is back at the square's start, so each
  // `m1 1` steps one further in. The even-odd rule then makes the middle one a hole; a cell
  // overlapping it would flip the colour, which is why `inCorner` keeps them out.
  const corners = ['0 0', '18 0', '0 18'].map(
    (start) => `M${start}h7v7h-7zm1 1h5v5h-5zm1 1h3v3h-3z`,
  );
  // 25 cells and a white margin of 2 on each side make 29.
  return plate(
    29,
    29,
    2,
    '#fff',
    at(
      2,
      2,
      1,
      `<path fill="#27336B" fill-rule="evenodd" d="${[...corners, ...cells].join('')}"/>`,
    ),
  );
}

/** Half a ring, filled up to the band. */
function gauge(band: number) {
  // `pathLength` declares the arc to be 9 long, so dashes are measured in bands: 6.5 paints 6.5
  // ninths of it. The gap of 20 is longer than the arc and keeps a second dash from showing.
  const ring =
    'd="M14 72a56 56 0 0 1 112 0" pathLength="9" fill="none" stroke-width="12" stroke-linecap="round"';
  // The needle points left at band 0 and turns 20 degrees a band, so band 6 stands at 120 and band
  // 9 at 180, flat to the right. The limit matters for 9.5, which would otherwise turn to 190 and
  // dip below the scale.
  return svg(
    140,
    84,
    `<path ${ring} stroke="${SOFT}"/><path ${ring} stroke="url(#sweep)" stroke-dasharray="${band} 20"/>
<path d="M70 68 32 72l38 4z" fill="${ORANGE}" transform="rotate(${Math.min(180, band * 20)} 70 72)"/><circle cx="70" cy="72" r="7" fill="${ORANGE}"/>`,
  );
}

/**
 * The radius is half the height of 38, which rounds the ends fully. Words are centred but not
 * measured, so the width has to be chosen to suit them.
 */
const speechBubble = (x: number, y: number, width: number, text: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="38" rx="19" fill="#fff"/>${words(x + width / 2, y + 24, 14, BLUE, text, `${CENTRED} font-weight="600"`)}`;

const ENTRANCE = screen(
  '#C4D5FF',
  '#F7F9FC',
  0.85,
  `${words(187, 170, 32, '#27336B', '开口就有分', `${CENTRED} font-weight="800"`)}${words(187, 204, 15, '#51607A', '当季题库 · 智能评分 · 全真模考', CENTRED)}
<circle cx="187" cy="410" r="140" fill="#fff" opacity=".4"/><circle cx="187" cy="410" r="104" fill="#fff" opacity=".6"/>${at(97, 312, 1.8, ROBOT)}
${speechBubble(24, 262, 210, 'Where is your hometown?')}${speechBubble(176, 512, 176, 'I come from Suzhou.')}`,
);

/**
 * One portrait shared by `topic-avater` and `exam-avater`; the second clips it to a circle inside
 * a pale ring.
 */
const EXAMINER = portrait('examiner');
const PAGE = screen('#D3DFFF', '#F3F5FB', 0.4);

/**
 * Keys are what follows `mobile/default/` in the path. The last entries make twenty gauges from
 * `progress0` to `progress9.5`; whole bands have no decimal, so it is `progress6` and
 * `progress6.5`.
 */
const DEFAULT_FOLDER: Record<string, string> = {
  'index-bg2': ENTRANCE,
  'kouyu_bg-min': screen('#2F4FD8', '#8A7BF7', 1),
  'topic-avater': svg(400, 400, EXAMINER),
  'exam-avater': svg(
    400,
    400,
    `<clipPath id="round"><circle cx="200" cy="200" r="184"/></clipPath><circle cx="200" cy="200" r="200" fill="#fff" opacity=".3"/><g clip-path="url(#round)">${EXAMINER}</g>`,
  ),
  hj: svg(
    24,
    24,
    `<circle cx="12" cy="12" r="11" fill="#fff" stroke="${SOFT}"/>${at(5, 5, 0.6, glyph('rocket', ORANGE))}`,
  ),
  'speak-header-icon': robotDisc('#B5C6FF'),
  'btn-explain': svg(100, 100, at(8, -10, 0.84, ROBOT)),
  'small-icon3': svg(
    100,
    100,
    `<circle cx="50" cy="44" r="42" fill="#fff" stroke="${SOFT}" stroke-width="2"/>${at(29, 14, 1.75, glyph('messages-square', BLUE))}`,
  ),
  'essay-six': bandBadge(6, BLUE),
  'essay-seven': bandBadge(7, ORANGE),
  'new-question': plate(32, 17, 4, ORANGE),
  'part-bg': plate(44, 18, 4, 'url(#sweep)'),
  speak_tab: plate(170, 36, 18, 'url(#sweep)'),
  card_bg: plate(335, 300, 14, '#fff', at(262, 12, 2.2, glyph('mic', '#EEF2FF'))),
  video_progress_icon: STENCIL,
  'record-running': svg(335, 80, waves(39, 13, 40, 64, '#626BF3')),
  'record-status2': svg(
    200,
    150,
    `${at(50, 0, 1, ROBOT)}${thinking(88, 104)}${words(100, 134, 13, '#7A7F8A', '正在评分，稍后下拉刷新查看', CENTRED)}`,
  ),
  robot_creating: svg(100, 100, `${at(6, -6, 0.88, ROBOT)}${thinking(38, 88)}`),
  'my-answer-kong': emptyScene('file-text', BLUE),
  'all-answer-kong': emptyScene('sprout', '#22A06B'),
  'score-null': emptyScene('clipboard-list', BLUE),
  'six-bg': svg(
    293,
    293,
    `<g fill="#fff" opacity=".12"><circle cx="146" cy="146" r="80"/><circle cx="146" cy="146" r="60"/></g>${at(100, 94, 0.92, ROBOT)}`,
  ),
  'score-record-title': svg(144, 38, words(0, 28, 23, '#fff', '我的评分记录')),
  speak_detail_title: svg(200, 44, words(4, 31, 24, '#fff', '口语模考报告')),
  ecode3: groupCode(),
  'ecode-bg': plate(
    338,
    300,
    16,
    'url(#fade)',
    `${fade('#D3DFFF', '#fff', 1)}${words(26, 52, 22, '#27336B', '加入雅思口语交流群')}${['找语伴，天天开口', '新题第一时间同步', '老师在线答疑'].map((line, index) => words(26, 104 + 30 * index, 14, '#51607A', line, '')).join('')}${at(36, 186, 1, ROBOT)}`,
  ),
  ...Object.fromEntries(
    Array.from({ length: 20 }, (_, half) => [`progress${half / 2}`, gauge(half / 2)]),
  ),
};

/**
 * Full paths, read only when the path lies outside `mobile/default/`. A name missing from that
 * folder gives undefined and is not looked up here.
 */
const ELSEWHERE: Record<string, string> = {
  'assets/yasi_detail_bg': PAGE,
  'assets/yasi_list_bg': PAGE,
  'assets/yasi_list_modal_bg': plate(338, 540, 16, 'url(#fade)', fade('#D3DFFF', '#fff', 0.3)),
  'assets/yasi_detail_bottom': stretched(
    375,
    80,
    `<path d="M-2 20h142c16 0 20-19 47.5-19s31.5 19 47.5 19h142v62H-2z" fill="#fff" stroke="#E7EAF3"/>`,
  ),
  'assets/yasi_cover': plate(
    250,
    200,
    0,
    'url(#sweep)',
    `${at(65, 14, 1.2, ROBOT)}${words(125, 166, 24, '#fff', '雅思口语题库', `${CENTRED} font-weight="700"`)}`,
  ),
  'assets/play_wave': STENCIL,
  'assets/record_blue': answerButton(BLUE),
  'assets/record_gray': answerButton('#B8BDCA'),
  'mobile/new-logo/avatar': robotDisc(SOFT),
  'mobile/new-logo/8': svg(200, 200, at(45, 36, 1.1, ROBOT)),
};

/** The speaking practice's picture at a path of the content host, if it is one. Its small icons are marks. */
export const ieltsPicture = (path: string): string | undefined =>
  path.startsWith('mobile/default/')
    ? DEFAULT_FOLDER[path.slice('mobile/default/'.length)]
    : ELSEWHERE[path];
