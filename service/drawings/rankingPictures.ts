import { PUBLISHERS, type Publisher } from '../data/rankings.ts';
import { glyph } from './glyph.ts';

const BLUE = '#2372FF';
const SKY = '#62A6FF';
const PAGE = '#F7F9FC';
const BEIGE = '#F6E3C5';
const WHITE = '#FFFFFF';

/** `stretches`: it takes any shape that the app gives it. */
const art = (width: number, height: number, content: string, stretches = false) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 3}" height="${height * 3}" font-family="sans-serif"${stretches ? ' preserveAspectRatio="none"' : ''}>${content}</svg>`;

const say = (
  text: string,
  x: number,
  y: number,
  size: number,
  ink = WHITE,
  { weight = 700, anchor = 'middle' } = {},
) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${ink}" text-anchor="${anchor}" dominant-baseline="central">${text}</text>`;

const QUIET = { weight: 400 };

/** Fills a shape with colours that run across it, or down. */
const wash = (shape: string, colours: string[], direction = 'x2="1" y2="1"') =>
  `<linearGradient id="wash" ${direction}>${colours.map((colour, at) => `<stop offset="${at / (colours.length - 1)}" stop-color="${colour}"/>`).join('')}</linearGradient><${shape} fill="url(#wash)"/>`;

const DOWN = 'x2="0" y2="1"';
const plate = (corner = 0) => `rect width="100%" height="100%" rx="${corner}"`;

const sign = (name: string, x: number, y: number, size: number, opacity = 0.16, ink = WHITE) =>
  `<g opacity="${opacity}" transform="translate(${x} ${y}) scale(${size / 24})">${glyph(name, ink)}</g>`;

const bubbles = (height: number) =>
  `<g fill="${WHITE}" opacity=".09"><circle cx="20" cy="${height}" r="110"/><circle cx="340" cy="20" r="130"/></g>`;

/** A tab at the screen's right edge, its word from top to bottom. */
const sideTab = (width: number, height: number, word: string, ink: string) =>
  art(
    width,
    height,
    `<rect width="${width + 10}" height="${height}" rx="8" fill="${WHITE}" opacity=".92"/>${[...word].map((letter, at) => say(letter, width / 2 + 1, height / 2 + (at - 1.5) * 15, 12, ink, QUIET)).join('')}`,
  );

/** In ems. */
const breadthOf = (text: string) => text.length - 0.4 * (text.match(/[ -~]/g)?.length ?? 0);

/** What an edition shows in its publisher's colours. The app writes the year. */
function editionArt(kind: string, { color, light }: Publisher, title: string) {
  const ground = (corner = 0) => wash(plate(corner), [color, light]);
  return {
    cover: art(56, 56, ground() + sign('trophy', 10, 10, 36, 0.22)),
    card: art(109, 86, ground(8) + sign('trophy', 68, 18, 38, 0.22), true),
    head: art(375, 90, ground()),
    statement: sideTab(24, 80, '排名介绍', color),
    banner: art(
      375,
      250,
      `${ground()}${bubbles(250)}${sign('trophy', 262, 150, 96)}${say(title, 187, 154, Math.min(28, Math.floor(290 / breadthOf(title))))}${say('RANKINGS', 187, 188, 13, '#FFFFFFB3', QUIET)}`,
    ),
  }[kind];
}

const badge = (width: number, from: string, to: string) =>
  art(width, 22, wash(`path d="M8 0H${width}l-5 17q-1.5 5-7 5H0V8q0-8 8-8"`, [from, to]), true);

/** The title ends before the question mark, over which the app lays a button. */
const boardBanner = (title: string, hasTips: boolean) =>
  art(
    375,
    169,
    `${wash(plate(), ['#1B1A22', '#3A3026'], DOWN)}${sign('trophy', 14, 84, 78, 0.14, BEIGE)}${sign('award', 290, 92, 70, 0.14, BEIGE)}${say(title, 187, 42, 32, BEIGE)}${hasTips ? sign('circle-question-mark', 316, 33, 18, 1, BEIGE) : ''}<path d="M70 146h90M215 146h90" stroke="#CE954A"/>${say('TOP 20', 187, 146, 11, '#CE954A')}`,
  );

const pennant = (from: string, to: string) =>
  art(25, 34, wash('path d="M4 0h21v34l-12.5-5L0 34V4q0-4 4-4"', [from, to], DOWN));

const listBackdrop = (content = '') =>
  art(375, 812, wash(plate(), ['#C4DBFF', '#EDF3FD', PAGE, PAGE], DOWN) + content);

const heading = (question: string) =>
  art(
    230,
    45,
    `<path d="M0 36h6v7z" fill="#1649A8"/>${wash('path d="M10 0h220l-12 28q-3 8-12 8H0V10Q0 0 10 0"', [BLUE, SKY])}${say(question, 18, 18, 15, WHITE, { anchor: 'start' })}`,
  );

const shareIcon = (name: string) =>
  art(100, 100, wash(plate(), [BLUE, SKY]) + sign(name, 22, 22, 56, 1));
const icon = (name: string, ink: string) => art(24, 24, glyph(name, ink));

const inFolder = (folder: string, pictures: Record<string, string>) =>
  Object.entries(pictures).map(([name, picture]) => [`${folder}${name}`, picture] as const);

const PICTURES = new Map([
  ...inFolder('orv-app/rankv2/', {
    rankv2LibraryBg: art(
      375,
      270,
      `${wash(plate(), ['#1747C8', '#4C95FF'])}${bubbles(270)}${sign('trophy', 258, 62, 92, 0.22)}${say('排名库', 20, 98, 32, WHITE, { anchor: 'start' })}${say('权威榜单 · 历年名次 · 一站查询', 20, 124, 13, '#FFFFFFCC', { ...QUIET, anchor: 'start' })}`,
    ),
    waveBg: art(375, 45, `<path d="M0 8q94 22 188 10t187-6v33H0z" fill="${PAGE}"/>`, true),
    halfBG: art(375, 90, wash(plate(), ['#1747C8', '#4C95FF'])),
    rankName: art(120, 28, say('排名库', 60, 14, 18)),
    'rank-share-icon': shareIcon('trophy'),
    filterTabBg: art(107, 34, wash(plate(8), [BLUE, SKY]), true),
    filterTabBgCommon: art(
      123,
      54,
      `<filter id="soft"><feGaussianBlur stdDeviation="2.5"/></filter><rect x="8" y="12" width="107" height="34" rx="8" fill="#2C5AA0" opacity=".16" filter="url(#soft)"/><rect x="8" y="10" width="107" height="34" rx="8" fill="${WHITE}"/>`,
      true,
    ),
    topOneBg: badge(50, '#F4502B', '#FF8A5C'),
    topTwoBg: badge(50, '#F78A1D', '#FFB257'),
    topThreeBg: badge(50, '#C8924F', '#E3B983'),
    topFourBg: badge(50, '#C4D9FF', '#D9E7FF'),
    topFourBgLong: badge(76, '#C4D9FF', '#D9E7FF'),
    ...Object.fromEntries(
      [...'0123456789'].map((digit) => [`number/${digit}`, art(12, 21, say(digit, 6, 10, 19))]),
    ),
  }),
  ...inFolder('rankart/', {
    newest: art(
      39,
      14,
      `<path d="M0 0h31q8 0 8 8v6H7q-7 0-7-7z" fill="#F0442E"/>${say('最新', 19.5, 7, 9)}`,
    ),
    flag: art(
      30,
      20,
      '<rect width="30" height="20" fill="#DE2910"/><g fill="#FFDE00"><path id="star" d="m5 2 1.76 5.43-4.61-3.36h5.7L3.24 7.43z"/><use href="#star" transform="translate(8.3 .3) scale(.34)"/><use href="#star" transform="translate(10.3 2.3) scale(.34)"/><use href="#star" transform="translate(10.3 5.3) scale(.34)"/><use href="#star" transform="translate(8.3 7.3) scale(.34)"/></g>',
    ),
    contact: art(
      375,
      69,
      `${wash(plate(), ['#E4EEFF', '#C9DDFF'])}${sign('messages-square', 18, 19, 30, 1, BLUE)}${say('排名怎么看？学校怎么选？', 60, 25, 15, '#16305E', { anchor: 'start' })}${say('添加老师微信，获取完整榜单解读', 60, 46, 11, '#51607A', { ...QUIET, anchor: 'start' })}<rect x="278" y="19" width="82" height="31" rx="15.5" fill="${BLUE}"/>${say('立即添加', 319, 34.5, 13)}`,
    ),
  }),
  ...inFolder('assets/', {
    'top-head-1-4': boardBanner('英国地区排行榜', true),
    'top-head-2-4': boardBanner('美国顶级项目榜', false),
    'top-head-3-4': boardBanner('港新地区排行榜', true),
    list_index_bg_2: listBackdrop(
      `${sign('list-checks', 262, 108, 90, 0.2, BLUE)}${say('英澳选校List', 24, 138, 30, '#16305E', { anchor: 'start' })}${say('查一查哪些专业认可你的本科背景', 24, 174, 14, '#51607A', { ...QUIET, anchor: 'start' })}`,
    ),
    list_desc_bg: listBackdrop(),
    list_result_bg: listBackdrop(),
    'list_desc_tiltle1-1': heading('什么是英澳院校List？'),
    'list_desc_tiltle2-1': heading('所有院校都有List吗？'),
    'list_desc_tiltle3-1': heading('不在List内还能申请吗？'),
    list_index_desc: icon('circle-question-mark', BLUE),
    list_result_school: icon('graduation-cap', BLUE),
    list_result_direction: icon('target', BLUE),
    list_result_gap: icon('circle-alert', '#F0443A'),
    list_result_left: art(14, 14, `<path d="M14 0v14H0q14 0 14-14" fill="${WHITE}"/>`),
    list_result_right: art(14, 14, `<path d="M0 0v14h14Q0 14 0 0" fill="${WHITE}"/>`),
    list_result_mark: art(
      18,
      5,
      `<path d="M1.5 1.5q7.5 4 15 0" fill="none" stroke="${BLUE}" stroke-width="2.5" stroke-linecap="round"/>`,
    ),
  }),
  ...inFolder('orv-mp-taro/ukaccepted/list-', {
    'header-bg': art(
      375,
      400,
      wash(plate(), ['#1747C8', '#1F60E6', '#2F7BFF', '#4C95FF', PAGE], DOWN) +
        sign('landmark', 236, 66, 100),
    ),
    tips: icon('info', '#FF701A'),
    'item-top-bg-1': pennant('#FF7A52', '#F0442E'),
    'item-top-bg-2': pennant('#FFAE4D', '#F78A1D'),
    'item-top-bg-3': pennant('#E3B983', '#C8924F'),
    'item-top-bg-4': pennant('#AEBBD3', '#8C9BB8'),
    'item-icon-1': icon('flame', '#25D46C'),
    'item-icon-2': icon('file-badge', BLUE),
    'item-icon-3': icon('circle-alert', '#9A9493'),
    'item-icon-4': icon('thumbs-up', '#FF701A'),
  }),
  ...inFolder('orv-mp-taro/', {
    'samecase/uk-list-explan': sideTab(26, 75, '榜单说明', BLUE),
    'samecase/explan-title-bg': art(
      190,
      66,
      `<path d="M0 48h4v5z" fill="#1649A8"/>${wash('path d="M0 18h175a15 15 0 0 1 0 30H0z"', [BLUE, SKY])}`,
    ),
    'pickschoollist/detail/list-share-img-1': shareIcon('list-checks'),
  }),
  ['orv-app/univ/share-uk-apply', shareIcon('landmark')],
]);

/** The pictures of rankings, boards and the school list. An edition's are "rankart/kind/publisher/title". */
export function rankingPicture(place: string): string | undefined {
  const [, kind = '', id, title = ''] = /^rankart\/(\w+)\/(\d)\/([^<>&]+)$/.exec(place) ?? [];
  const publisher = PUBLISHERS.find((one) => one.id === Number(id));
  return publisher ? editionArt(kind, publisher, title) : PICTURES.get(place);
}
