/*
 * Composes small SVG pictures from string helpers and hands them out by path. `drawing` makes the
 * outer element, while the other helpers return fragments or finished pictures built with it. Both
 * tables are filled when the module loads, so a request costs one lookup, and helpers must stand
 * above the tables that call them. Paths below `orv-app/ai/` are looked up in `AI` by what follows
 * that prefix, others in `ELSEWHERE` by the full path. An unlisted path gives undefined.
 */
import { glyph } from './glyph.ts';
import { portrait } from './portrait.ts';

const BLUE = '#2372FF';
const WHITE = '#FFFFFF';

/**
 * Coordinates stay in the small units of the `viewBox`, while the picture itself is three times as
 * large: 24 by 24 comes out as 72 by 72. With `preserveAspectRatio="none"` it stretches to fill a
 * box of another shape. Parts are painted in the order given, later ones on top.
 */
const drawing = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none" font-family="sans-serif">${parts.join('')}</svg>`;

/** Fills the picture, from top to bottom or from left to right. */
const wash = (from: string, to: string, way: 'down' | 'across', corner = 0) =>
  `<linearGradient id="wash"${way === 'down' ? ' x2="0" y2="1"' : ''}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="100%" height="100%" rx="${corner}" fill="url(#wash)"/>`;

/**
 * `y` is the baseline, not the middle of the letters. `x` is the centre of the text unless
 * `anchor` is 'start', when the text begins there. The text goes into the markup unescaped, so it
 * must not contain `&` or `<`.
 */
const say = (text: string, x: number, y: number, size: number, colour: string, anchor = 'middle') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" fill="${colour}" text-anchor="${anchor}">${text}</text>`;

/**
 * The move comes before the scaling, so `x` and `y` count in the units of the surrounding picture.
 * The mascot at 78 with scale 1.6 is 92.8 wide and ends at 170.8, about the middle of a picture
 * 250 wide.
 */
const put = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

/**
 * The colour becomes part of the picture, so the same glyph in another colour needs an entry of
 * its own.
 */
const sign = (name: string, colour: string) => drawing(24, 24, glyph(name, colour));

/**
 * A star with four points, each 8 from the centre at `x`, `y`. The curves bend through control
 * points one unit from the centre, which pulls the sides inwards. Scale 0.75 makes it 12 across.
 */
const spark = (x: number, y: number, scale: number, colour: string) =>
  put(x, y, scale, `<path d="M0-8Q1-1 8 0 1 1 0 8-1 1-8 0-1-1 0-8" fill="${colour}"/>`);

/** 小澜, 58 by 72. */
const MASCOT = `<path d="M14 72q0-19 15-19t15 19z" fill="#5AA2FF"/><path d="M29 16V8" stroke="${BLUE}" stroke-width="2.5"/>${spark(29, 6, 0.75, '#FFB22E')}
<rect y="28" width="58" height="15" rx="6" fill="${BLUE}"/><rect x="4" y="15" width="50" height="40" rx="19" fill="${WHITE}" stroke="#B9D4FF"/>
<rect x="10" y="23" width="38" height="24" rx="12" fill="#17357A"/>
<path d="M18 35q3-6 6 0m10 0q3-6 6 0M26 40q3 3 6 0" fill="none" stroke="#7DF0FF" stroke-width="2.2" stroke-linecap="round"/>${spark(29, 64, 0.5, WHITE)}`;

/**
 * Drawn separately for each height, because stretching one picture to the other's shape would turn
 * the circle into an ellipse. The middle colour sits at 60% of the height, so at about 160 of 267
 * and 140 of 233. The circle runs over the top and right edges, which cut it off.
 */
const planGround = (height: number) =>
  drawing(
    375,
    height,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${BLUE}"/><stop offset=".6" stop-color="#6FA9FF"/><stop offset="1" stop-color="#F7F7F7"/></linearGradient><rect width="375" height="${height}" fill="url(#sky)"/>`,
    `<circle cx="350" cy="10" r="80" fill="${WHITE}" opacity=".1"/>`,
  );

/**
 * One picture for each height here too, so that the corners keep their radius of 10 instead of
 * being squashed.
 */
const cardGround = (height: number) => drawing(345, height, wash('#DCEBFF', '#F4F9FF', 'down', 10));

/**
 * The strong colour ends in a slant, from 34 at the top to 30 at the bottom, and the light one
 * shows to its right. The name is centred at 16: two characters of size 11 reach from about 5 to
 * 27, and a longer name would soon run over the slant.
 */
const gearTag = (name: string, colour: string, light: string) =>
  drawing(
    66,
    18,
    `<rect width="66" height="18" rx="3" fill="${light}"/><path d="M3 0h31l-4 18H3q-3 0-3-3V3q0-3 3-3" fill="${colour}"/>`,
    say(name, 16, 13, 11, WHITE),
  );

/**
 * A row 52 high, with its squares 12 from the top and the bottom. The callers step `y` by 62,
 * which leaves gaps of 10. In the path, `m-92` takes back the first bar's `h92` so that both bars
 * start at the same left edge; change the two together.
 */
const ghostRow = (y: number, colour: string) =>
  `<rect x="70" y="${y}" width="235" height="52" rx="8" fill="${WHITE}"/><rect x="82" y="${y + 12}" width="28" height="28" rx="6" fill="#E4ECFA"/><path d="M124 ${y + 19}h92m-92 15h58" stroke="#E4ECFA" stroke-width="8" stroke-linecap="round"/><rect x="265" y="${y + 12}" width="28" height="28" rx="6" fill="${colour}" opacity=".55"/>`;

/**
 * Gradient and clip ids such as `wash` and `face` may recur between entries, since each is an SVG
 * document of its own, but one entry can hold just one `wash`. In `teacherbg` the wash sits in a
 * nested `svg`, so its 100% means the 94 units below the top 10. The portrait's point 200, 200
 * lands at 15 + 200 × 0.15 = 45 and 25 + 30 = 55, the centre of the clipping circle.
 */
const AI: Record<string, string> = {
  ai_tag: drawing(58, 88, put(0, 6, 1, MASCOT)),
  setting_banner: drawing(
    300,
    36,
    `<path d="M12 0h280q8 0 8 8v20q0 8-8 8H12q-6 0-6-6v-6l-6-6 6-6V6q0-6 6-6" fill="${WHITE}"/>`,
    say('将根据您设置的偏好，生成专属留学选校方案', 153, 23, 13.5, BLUE),
  ),
  setting_area: sign('map-pin', BLUE),
  setting_direction: sign('compass', BLUE),
  setting_mold: sign('rocket', BLUE),
  setting_language: sign('languages', BLUE),
  plan: sign('clipboard-list', WHITE),
  add: sign('circle-plus', WHITE),
  tips: sign('lightbulb', '#FF9A1F'),
  gou: drawing(
    12,
    9,
    '<path d="m1 4.5 3.5 3.5 6.5-7" fill="none" stroke="#BCC8DC" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>',
  ),
  hand: drawing(
    22,
    23,
    '<path d="M3 10l5-5q3-1 2 2L9 9h10q2 1.5 0 3h-6v5q0 2-3 2H3z" fill="#FFC53D" stroke="#E9A213" stroke-linejoin="round"/>',
  ),
  scroll_down: drawing(
    48,
    48,
    `<circle cx="24" cy="25" r="20" fill="#17357A" opacity=".12"/><circle cx="24" cy="24" r="18" fill="${WHITE}" stroke="#DCE8FF"/>`,
    put(12, 13, 1, glyph('chevron-down', BLUE)),
  ),
  schoolBubble: drawing(
    155,
    56,
    '<path d="M16 6h129q8 0 8 8v28q0 8-8 8H16q-8 0-8-8v-8l-7-6 7-6v-8q0-8 8-8" fill="#17357A"/>',
    say('点这里加入选校方案', 81, 25, 13, WHITE),
    say('加入后可对比、下载', 81, 41, 11, '#B9D4FF'),
  ),
  teacherbg: drawing(
    347,
    104,
    `<svg y="10" width="347" height="94">${wash('#FFF4DF', '#FFE0B0', 'across', 8)}</svg>`,
    `<clipPath id="face"><circle cx="45" cy="55" r="30"/></clipPath><g clip-path="url(#face)">${put(15, 25, 0.15, portrait('金牌顾问'))}</g>`,
    say('金牌留学顾问', 86, 51, 17, '#6B3A08', 'start'),
    say('1对1人工选校，免费定制方案', 86, 72, 11.5, '#A4712F', 'start'),
  ),
  same_school_case: drawing(
    50,
    50,
    '<path d="M4 2h22l19 19v22z" fill="#FF7F40"/>',
    `<g transform="rotate(45 30 17)">${say('同校', 30, 21, 11, WHITE)}</g>`,
  ),
  detail_bg: planGround(267),
  detail_bg_short: planGround(233),
  detail_header: drawing(
    173,
    36,
    say('我的选校方案', 86.5, 25, 19, WHITE),
    spark(18, 14, 0.6, '#FFE08A'),
    spark(154, 22, 0.45, WHITE),
  ),
  detail_card_bg: cardGround(142),
  detail_card_bg_short: cardGround(117),
  success_rate_bg: drawing(52, 40, wash('#5AA2FF', BLUE, 'down', 8)),
  plan_empty: drawing(
    375,
    553,
    ghostRow(128, '#FF701A'),
    ghostRow(190, '#2089FD'),
    ghostRow(252, '#04C93F'),
    put(150, 34, 1.3, MASCOT),
    spark(120, 70, 0.9, '#B9D4FF'),
    spark(256, 52, 1.2, '#FFE08A'),
  ),
  tag_bg_cc: gearTag('冲刺', '#FF701A', '#FFF9DA'),
  tag_bg_zs: gearTag('主申', '#2089FD', '#E2EAFF'),
  tag_bg_bd: gearTag('保底', '#04C93F', '#D0FFDC'),
  download_logo: drawing(
    250,
    30,
    put(0, 0, 0.41, MASCOT),
    say('Orvane留学 · 星澜智能选校', 31, 22, 17, WHITE, 'start'),
  ),
  'ai-share-logo': drawing(
    250,
    200,
    wash(BLUE, '#9CC6FF', 'down'),
    say('星澜智能选校', 125, 46, 28, WHITE),
    say('冲刺 · 主申 · 保底，一份方案看清', 125, 70, 13, WHITE),
    put(78, 85, 1.6, MASCOT),
  ),
};

/**
 * Keys are full paths. One that begins with `orv-app/ai/` would not be found here, because
 * `assistantPicture` sends that prefix to `AI` alone.
 */
const ELSEWHERE: Record<string, string> = {
  'assets/list_index_people': sign('graduation-cap', '#899EC2'),
  'assets/list_index_data': sign('file-text', '#899EC2'),
  'orv-app/major/bg-pk-share-bottom-v2': drawing(335, 80, wash(WHITE, '#DCE9FF', 'across')),
  'orv-app/calendar/icon-select': drawing(
    25,
    15,
    `<path d="M6 0h19v10q0 5-5 5H0V6q0-6 6-6" fill="${BLUE}"/>`,
    put(7, 2, 0.46, glyph('check', WHITE)),
  ),
};

/** What the conversation with 小澜 and its plan are drawn with, by its path on the content host. */
export const assistantPicture = (path: string): string | undefined =>
  path.startsWith('orv-app/ai/') ? AI[path.slice('orv-app/ai/'.length)] : ELSEWHERE[path];
