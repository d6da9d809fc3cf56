/*
 * Builds the consultant pages' pictures as SVG strings and finds them by path. Small helpers
 * return single shapes or lines of text, and `svg` and `faded` wrap them in a whole document.
 * `MARKETING` and then `PICTURES` are filled once, while the module loads, so `consultantPicture`
 * only drops a leading folder from the path and reads a finished string, or gives undefined for an
 * unknown one. `medal` and `cutout` instead run on each call and return bare shapes without an
 * outer `svg` element, so their caller has to supply one.
 */
import type { Drawing } from './Drawing.ts';
import { glyph } from './glyph.ts';
import { portrait } from './portrait.ts';

const NIGHT = '#14295C';
const BLUE = '#2372FF';
const GOLD = '#E3A93C';
const INK = '#12306B';
const GREY = '#5B6B8A';
const WHITE = '#FFFFFF';
/** The marketing page's own ground. */
const LANDING = '#2F6FF0';

/**
 * The pieces are joined in the order given, and SVG paints later ones over earlier ones, so
 * grounds have to come first and words last.
 */
const svg = (width: number, height: number, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${content.join('')}</svg>`;

const BOLD = 'font-weight="700"';
const MIDDLE = 'text-anchor="middle"';

/**
 * `y` is the vertical middle of the line, because of the central baseline. `x` is its left end
 * unless `MIDDLE` is among the extra attributes. The words go in as raw markup, so they must hold
 * no bare `&` or `<`.
 */
const text = (x: number, y: number, size: number, fill: string, words: string, ...more: string[]) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" dominant-baseline="central" ${more.join(' ')}>${words}</text>`;

const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

/** Around its middle. */
const sign = (name: string, x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">${glyph(name, colour)}</g>`;

/**
 * The sign is 22 wide in a field of 24: it moves by 12 - 22 / 2 = 1 and scales by 22 / 24, which
 * leaves a margin of 1 for strokes near the edge.
 */
const icon = (name: string, colour: string) => svg(24, 24, sign(name, 12, 12, 22, colour));

/** Defines the fill `url(#fade)`, from top to bottom. */
const fade = (from: string, to: string) =>
  `<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/**
 * The gradient's id is fixed, so one picture can hold only one fade. The ground box fills the
 * whole picture and must stay ahead of the content, or it would cover it.
 */
const faded = (width: number, height: number, from: string, to: string, ...content: string[]) =>
  svg(width, height, fade(from, to), box(0, 0, width, height, 0, 'url(#fade)'), ...content);

/**
 * 167.5 is half of 335, so this fits only cards of that width, such as `plan` and `questions`.
 */
const heading = (words: string) => text(167.5, 32, 20, INK, words, BOLD, MIDDLE);

/**
 * Each row holds name, line, tint and ink, in the order `plan` unpacks them. Three boxes of 95 at
 * steps of 104 start at 16, 120 and 224, and the last ends at 319, leaving the same 16 on the
 * right. A fourth would fall outside the card.
 */
const TIERS = [
  ['冲刺院校', '跳一跳够得着', '#FFF1E3', '#E8741E'],
  ['主申院校', '背景正好匹配', '#E8F0FF', BLUE],
  ['保底院校', '稳稳有学可上', '#E5F7EF', '#1B9A67'],
] as const;

/**
 * The rows start at 60 and step by 42, so the fifth ends at 60 + 4 * 42 + 34 = 262 within a height
 * of 281. Another question needs a taller picture.
 */
const QUESTIONS = [
  '我的均分和背景，能申到哪些学校？',
  '想跨专业申请，要先补什么课和实习？',
  '语言成绩还没考出来，能先递交吗？',
  '经历平平，文书怎样写出亮点？',
  '现在才开始准备，还来得及吗？',
];

const SERVICES = [
  ['compass', '背景评估', '看清优势与短板'],
  ['target', '选校定位', '三档院校逐一分析'],
  ['file-text', '文书打磨', '写你自己的故事'],
  ['list-checks', '网申递交', '材料逐项核对'],
  ['mic', '面试辅导', '真题模拟与复盘'],
  ['plane', '签证行前', '一直陪你到入学'],
] as const;

/**
 * `wave` centres these at 72, 187.5 and 303, symmetrical about the middle of 375. The step of
 * 115.5 suits exactly three.
 */
const PROMISES = [
  ['users', '一对一沟通'],
  ['shield-check', '申请全程透明'],
  ['file-badge', '真实录取案例'],
] as const;

/**
 * Turning about 12 12, the field's centre, keeps the mark in place. A half turn makes the opening
 * mark out of the closing one.
 */
const quote = (turn: number) =>
  svg(24, 24, `<g transform="rotate(${turn} 12 12)">${glyph('quote', '#C5D9FF', 'filled')}</g>`);

/**
 * The keys are file names without a folder; `PICTURES` adds `mt/` to each. Colours with eight
 * digits end in their opacity, so `#FFFFFF40` is white at about a quarter.
 */
const MARKETING = {
  top: faded(
    375,
    585,
    '#EEF5FF',
    '#8DB8FF',
    disc(300, 380, 170, '#FFFFFF40'),
    disc(300, 380, 120, '#FFFFFF59'),
    disc(-10, 60, 90, '#FFFFFF80'),
    sign('plane', 335, 110, 34, '#9DC0FF'),
  ),
  title: svg(
    335,
    124,
    text(0, 24, 36, INK, '名校申请', BOLD),
    text(0, 70, 36, BLUE, '资深导师一对一', BOLD),
    text(1, 110, 14, GREY, '从选校到入学，每一步都有人商量'),
  ),
  intro: svg(
    200,
    69.43,
    ...['熟悉各校录取偏好', '方案按你的背景定制', '有问题随时找得到人'].map(
      (line, index) =>
        sign('circle-check', 8, 11 + index * 23, 15, BLUE) +
        text(22, 11 + index * 23, 13, INK, line),
    ),
  ),
  wave: svg(
    375,
    120,
    `<path d="M0 6q187.5 40 375 0v114H0z" fill="${LANDING}"/>`,
    ...PROMISES.map(
      ([name, words], index) =>
        sign(name, 72 + index * 115.5, 56, 24, WHITE) +
        text(72 + index * 115.5, 85, 13, WHITE, words, MIDDLE),
    ),
  ),
  plan: svg(
    335,
    204,
    box(0, 0, 335, 204, 12, WHITE),
    heading('免费获取专属选校方案'),
    ...TIERS.map(
      ([name, words, tint, colour], index) =>
        box(16 + index * 104, 60, 95, 66, 8, tint) +
        text(63.5 + index * 104, 82, 15, colour, name, BOLD, MIDDLE) +
        text(63.5 + index * 104, 106, 11, GREY, words, MIDDLE),
    ),
    box(48, 144, 239, 42, 21, '#FF7A2F'),
    text(167.5, 165, 16, WHITE, '立即获取选校方案', BOLD, MIDDLE),
  ),
  questions: svg(
    335,
    281,
    box(0, 0, 335, 281, 12, WHITE),
    heading('你是否也有这些疑问'),
    ...QUESTIONS.map(
      (question, index) =>
        box(16, 60 + index * 42, 303, 34, 17, '#F0F5FF') +
        disc(34, 77 + index * 42, 11, BLUE) +
        text(34, 77 + index * 42, 13, WHITE, '?', BOLD, MIDDLE) +
        text(54, 77 + index * 42, 13.5, INK, question),
    ),
  ),
  service: svg(
    311,
    196,
    ...SERVICES.map(([name, title, words], index) => {
      // Fills two columns row by row: index 3 gives x = 160 and y = 68, the right card of the
      // second row. Six cards end at 160 + 151 = 311 and 2 * 68 + 60 = 196, exactly the picture's
      // size.
      const [x, y] = [(index % 2) * 160, Math.floor(index / 2) * 68];
      return (
        box(x, y, 151, 60, 8, WHITE) +
        sign(name, x + 24, y + 30, 24, BLUE) +
        text(x + 46, y + 20, 14, INK, title, BOLD) +
        text(x + 46, y + 41, 11, GREY, words)
      );
    }),
  ),
  button: svg(
    375,
    64,
    fade('#FF9A3D', '#FF6424'),
    box(0, 0, 375, 64, 0, WHITE),
    box(20, 9, 335, 46, 23, 'url(#fade)'),
    text(187.5, 32, 17, WHITE, '添加老师微信，免费评估背景', BOLD, MIDDLE),
  ),
  'tag-1': icon('award', GOLD),
  'tag-2': icon('thumbs-up', BLUE),
  beyond: icon('flame', '#E8741E'),
  content: icon('face-slightly-smiling', '#E8741E'),
  gpa: icon('graduation-cap', BLUE),
  background: icon('user-round', BLUE),
  experience: icon('briefcase', BLUE),
  'quote-open': quote(180),
  'quote-close': quote(0),
};

/**
 * Keys are paths as they stand once `consultantPicture` has removed the folder, for example
 * `mt/plan`. In `honour-band` the index modulo 3 is 0 for the first and last star, so the outer
 * two are larger and sit lower than the inner two.
 */
const PICTURES: Record<string, string> = {
  'library-header': faded(
    375,
    146,
    '#C9DDFF',
    '#F1F6FF',
    disc(250, 10, 80, '#FFFFFF4D'),
    sign('messages-square', 215, 46, 44, '#A9C6FF'),
  ),
  'library-title': svg(88, 20, text(2, 10, 19, INK, '顾问库', BOLD, 'font-style="italic"')),
  'assets/adviser_share_new': svg(
    200,
    200,
    box(0, 0, 200, 200, 0, BLUE),
    sign('users', 100, 100, 120, WHITE),
  ),
  'profile-ground': faded(
    375,
    300,
    NIGHT,
    '#1F4AA8',
    disc(350, 90, 130, '#FFFFFF0D'),
    disc(350, 90, 80, '#FFFFFF0D'),
  ),
  grade: icon('crown', '#FFD98A'),
  'honour-band': svg(
    375,
    147,
    ...[30, 110, 265, 345].map((x, index) =>
      sign('star', x, index % 3 ? 14 : 20, index % 3 ? 10 : 14, '#FFD98A80'),
    ),
  ),
  'honour-card': svg(
    335,
    195,
    fade('#FFF3D6', '#FFFCF4'),
    box(0, 0, 335, 195, 12, 'url(#fade)'),
    sign('trophy', 52, 66, 56, '#F3DBA4'),
    sign('award', 283, 66, 56, '#F3DBA4'),
  ),
  booked: svg(
    160,
    160,
    disc(80, 80, 76, '#EAF1FF'),
    disc(80, 80, 52, BLUE),
    sign('check', 80, 80, 56, WHITE),
  ),
  ...Object.fromEntries(Object.entries(MARKETING).map(([name, drawn]) => [`mt/${name}`, drawn])),
};

/** What the consultants' pages are drawn with. */
export const consultantPicture = (place: string): string | undefined =>
  PICTURES[place.replace(/^orv-app\/adviser\//, '')];

/** An honour's badge, named after the sign on it. */
const medal: Drawing = (name) =>
  disc(200, 200, 196, '#FFE2A1') + disc(200, 200, 160, GOLD) + sign(name, 200, 200, 200, WHITE);

/** A portrait without its ground. */
const cutout: Drawing = (name) => portrait(name).replace(/^<rect[^>]*>/, '');

/**
 * Both draw on a field of 400 by 400. `cutout` removes a `rect` only if the portrait's markup
 * begins with it; otherwise the portrait comes back unchanged.
 */
export const CONSULTANT_DRAWINGS = { medal, cutout };
