/*
 * Holds the fixed pictures of forms, pickers and preferences as finished SVG strings. Everything
 * is composed once at load: fade, words and sign make fragments, svg closes them into a picture,
 * and the results are filed under their full paths. Some drawings serve more than one path, so a
 * change to the shared backdrop or to nothingFound shows in several places. Looking up a path that
 * is not listed gives undefined.
 */
import { glyph } from './glyph.ts';

const svg = (width: number, height: number, content: string, fit = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" ${fit}>${content}</svg>`;

/**
 * The value of end is the fraction of the height at which the second colour is reached; below it
 * that colour simply continues. With 0.45 on the 1624 high backdrop the change is over at about
 * 731.
 */
const fade = (from: string, to: string, end = 1) =>
  `<linearGradient id="g" x2="0" y2="${end}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="100%" height="100%" fill="url(#g)"/>`;

const words = (text: string, x: number, y: number, size: number, fill: string, weight = 400) =>
  `<text x="${x}" y="${y}" font-family="sans-serif" font-size="${size}" font-weight="${weight}" fill="${fill}">${text}</text>`;

const sign = (name: string, colour: string, x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${glyph(name, colour)}</g>`;

/**
 * Scale 3 makes a 24 unit glyph fill the 72 unit square exactly.
 */
const icon = (name: string, colour = '#2372FF') => svg(72, 72, sign(name, colour, 0, 0, 3));

/**
 * Without preserveAspectRatio="none" the picture would keep its proportions in a box of another
 * shape instead of stretching to fill it.
 */
const backdrop = svg(
  750,
  1624,
  `${fade('#CFE0FF', '#F7F9FC', 0.45)}<circle cx="690" cy="120" r="230" fill="#FFFFFF" opacity=".28"/>`,
  'preserveAspectRatio="none"',
);

/** A sheet of paper under a magnifying glass. */
const nothingFound = (width: number, height: number) =>
  svg(
    width,
    height,
    `<g transform="translate(${width / 2} ${height / 2})"><ellipse cy="132" rx="170" ry="18" fill="#EEF3FB"/><rect x="-96" y="-126" width="192" height="240" rx="20" fill="#E3ECFD"/>
<path d="M-58-76h116M-58-32h116M-58 12h56" stroke="#FFFFFF" stroke-width="14" stroke-linecap="round"/><circle cx="66" cy="56" r="46" fill="#FFFFFF" stroke="#8DB3FF" stroke-width="14"/><path d="m102 92 34 34" stroke="#8DB3FF" stroke-width="16" stroke-linecap="round"/></g>`,
  );

/**
 * Pills 100 wide stand 116 apart, at 48, 164 and 280. A label starts 24 inside its pill, and two
 * characters of size 26 take 52, which leaves 24 on the right; a longer label would need a wider
 * pill. Each label also needs a colour at the same index.
 */
const GEAR_TAGS = ['冲刺', '主申', '稳妥']
  .map(
    (name, index) =>
      `<rect x="${48 + index * 116}" y="330" width="100" height="48" rx="24" fill="${['#FF701A', '#4DA3FF', '#04C93F'][index]}"/>${words(name, 72 + index * 116, 363, 26, '#FFFFFF', 600)}`,
  )
  .join('');

/** The white that joins a tab to the list beside it. */
const corner = (path: string) => svg(20, 20, `<path d="${path}" fill="#FFFFFF"/>`);

/**
 * The position here decides the path: the first entry becomes icon-1 and the last icon-8.
 * Inserting one in the middle renumbers all that follow, so new entries belong at the end.
 */
const GROUP_ICONS = [
  ['briefcase', '#F5822B'],
  ['settings', '#2372FF'],
  ['users', '#8657E8'],
  ['microscope', '#22A06B'],
  ['scale', '#3D5AF1'],
  ['book-open', '#F2A20C'],
  ['heart', '#F0563D'],
  ['brush', '#1FA38D'],
] as const;

const PICTURES: Record<string, string> = {
  'mobile/new-logo/new2/home-header': svg(
    750,
    640,
    `${fade('#123FD6', '#5B9BFF')}<g fill="#FFFFFF" opacity=".09"><circle cx="610" cy="270" r="130"/><circle cx="610" cy="270" r="210"/></g>${sign('target', '#FFFFFF', 526, 186, 7)}
${words('星澜选校', 48, 240, 68, '#FFFFFF', 800)}${words('三项背景，测出你的录取成功率', 48, 298, 28, '#FFFFFFD9')}${GEAR_TAGS}<path d="M0 600q375 60 750 0v40H0z" fill="#F7F9FC"/>`,
  ),
  'orv-app/aiV2/empty': nothingFound(400, 320),
  'orv-app/aiV2/corner-top': corner('M20 0v20H0q20 0 20-20z'),
  'orv-app/aiV2/corner-bottom': corner('M20 20V0H0q20 0 20 20z'),

  'orv-app/preference/background-image': backdrop,
  ...Object.fromEntries(
    GROUP_ICONS.map(([name, colour], index) => [
      `orv-app/preference/icon-${index + 1}`,
      icon(name, colour),
    ]),
  ),

  'orv-app/preferenceSettingV2/bg': backdrop,
  'orv-app/preferenceSettingV2/header': svg(
    670,
    322,
    `<circle cx="560" cy="120" r="96" fill="#FFFFFF" opacity=".7"/>${sign('graduation-cap', '#2372FF', 494, 54, 5.5)}${words('定制你的留学方案', 4, 104, 50, '#14295C', 800)}${words('告诉我们你的背景和目标', 4, 162, 27, '#51607A')}`,
  ),
  'orv-app/preferenceSettingV2/empty': nothingFound(750, 518),
  'orv-app/preferenceSettingV2/school_icon': icon('landmark'),
  'orv-app/preferenceSettingV2/xiala': icon('chevron-down', '#7A7F8A'),
  'orv-app/preferenceSettingV2/major_icon': icon('book-open'),
  'orv-app/preferenceSettingV2/xiangmu_icon': icon('compass'),
  'orv-app/preferenceSettingV2/gpa_icon': icon('percent'),
  'orv-app/preferenceSettingV2/checked_2': svg(
    72,
    72,
    `<path d="M72 0v72H0z" fill="#2372FF"/>${sign('check', '#FFFFFF', 32, 34, 1.5)}`,
  ),
};

/** The fixed pictures of the report forms, the pickers and the preferences, by their paths. */
export const selectionPicture = (path: string): string | undefined => PICTURES[path];
