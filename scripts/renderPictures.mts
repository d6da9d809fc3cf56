// Draws the pictures of the member levels, of the hot searches, of the launch and the app's icon: `node scripts/renderPictures.mts`
import { mkdirSync, readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import browser from '../playwright.config.ts';

const FOLDER = 'src/assets';

type Level = {
  /** The level's number as a line, 10 by 16: a font would look different on each computer. */
  digit: string;
  light: string;
  mid: string;
  dark: string;
  face: [top: string, bottom: string];
  ink?: string;
  crown?: true;
};

const LEVELS: Level[] = [
  {
    digit: 'M5 0a5 5 0 0 1 5 5v6a5 5 0 0 1-10 0V5a5 5 0 0 1 5-5z',
    light: '#FFE3C8',
    mid: '#DB9A66',
    dark: '#8A4B1F',
    face: ['#D98E57', '#9A5526'],
  },
  {
    digit: 'M1.5 3.5 6 0v16',
    light: '#FFFFFF',
    mid: '#C3CBD7',
    dark: '#6B7585',
    face: ['#A3AEBE', '#667284'],
  },
  {
    digit: 'M.3 4.6A4.8 4.6 0 0 1 9.8 4.9C9.8 8.6 3.5 11.5.3 16H10',
    light: '#FFF6CF',
    mid: '#F5C64A',
    dark: '#A86A08',
    face: ['#F2B52F', '#B87409'],
  },
  {
    digit: 'M.6 2.8A4.8 4 0 1 1 4.8 7.4 5 4.3 0 1 1 .1 13',
    light: '#EAF6FF',
    mid: '#8FC4F5',
    dark: '#2B5F9E',
    face: ['#4F9BEA', '#23589F'],
    crown: true,
  },
  {
    digit: 'M7.6 16V0L0 11.3h10.5',
    light: '#F6EDFF',
    mid: '#BC9DF7',
    dark: '#5730AE',
    face: ['#8E68EE', '#4A2AA3'],
    crown: true,
  },
  {
    digit: 'M9.3 0H1.6L.9 7.2A5 4.6 0 1 1 .1 13',
    light: '#FFF3C2',
    mid: '#EFC45A',
    dark: '#8F5E0C',
    face: ['#24415C', '#0A1622'],
    ink: '#7DFBFF',
    crown: true,
  },
];

const gradients = ({ light, mid, dark, face }: Level) => `
  <linearGradient id="rim" x2="1" y2="1">
    <stop stop-color="${light}"/><stop offset=".45" stop-color="${mid}"/>
    <stop offset=".62" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/>
  </linearGradient>
  <linearGradient id="face" x2="0" y2="1">
    <stop stop-color="${face[0]}"/><stop offset="1" stop-color="${face[1]}"/>
  </linearGradient>`;

/** How light falls on the six sides of the rim, clockwise from the top; below 0 is shade. */
const SIDES = [0.34, 0.05, -0.12, -0.2, -0.08, 0.2];

/** A cut gem with the level on it, 48 by 48. */
function medal({ digit, dark, crown, ink = '#FFFFFF' }: Level) {
  const y = crown ? 27 : 24;
  const rim = crown ? 19 : 21;
  const face = rim - 4.2;
  const corner = (radius: number, index: number) => {
    const angle = (index * Math.PI) / 3 - Math.PI / 2;
    return `${(24 + radius * Math.cos(angle)).toFixed(2)},${(y + radius * Math.sin(angle)).toFixed(2)}`;
  };
  const hexagon = (radius: number) => SIDES.map((_, index) => corner(radius, index)).join(' ');
  const facets = SIDES.map(
    (light, index) => `
    <polygon points="${corner(rim, index)} ${corner(rim, index + 1)} ${corner(face, index + 1)} ${corner(face, index)}"
      fill="${light > 0 ? '#fff' : '#000'}" opacity="${Math.abs(light)}"/>`,
  ).join('');
  const lettering = (colour: string, width: number) => `
    <g stroke="${colour}" stroke-width="${width}">
      <path d="M0 0l5.5 16L11 0"/><path transform="translate(15.5)" d="${digit}"/>
    </g>`;

  return `<g stroke-linejoin="round" stroke-linecap="round">
    ${crown ? `<path d="M13 12.5 11.5 3l7 4.5L24 .8l5.5 6.7 7-4.5L35 12.5z" fill="url(#rim)" stroke="${dark}" stroke-width=".8"/>` : ''}
    <polygon points="${hexagon(rim)}" fill="url(#rim)" stroke="${dark}" stroke-width="1.6"/>
    ${facets}
    <polygon points="${hexagon(face)}" fill="url(#face)" stroke="${dark}" stroke-width=".7"/>
    <polygon points="${corner(face, 5)} ${corner(face, 0)} ${corner(face, 1)} 24,${y + 1}" fill="#fff" opacity=".16"/>
    <g transform="translate(12.8 ${y - 6.8}) scale(.85)" fill="none">
      ${lettering('#0006', 4.6)}${lettering(ink, 3)}
    </g>
  </g>`;
}

/** The left half of a laurel wreath around the medal. */
const laurel = ({ dark }: Level) =>
  [0, 1, 2, 3]
    .flatMap((pair) =>
      [-20, 24].map(
        (lean) => `
    <path transform="rotate(${22 + pair * 27.5} 48 21) translate(48 46.5) rotate(${lean}) scale(${1.3 - pair * 0.1})"
      d="M1 0C-2-5-8-5-11-1-8 3-3 3 1 0z" fill="url(#rim)" stroke="${dark}" stroke-width=".8"/>`,
      ),
    )
    .join('');

/** The left half of a ribbon behind the medal. */
const ribbon = ({ dark }: Level) => `
    <path d="M22 20H3l6 8-6 8h19z" fill="${dark}"/>
    <path d="M14 31l8 5v-5z" opacity=".5"/>
    <path d="M48 14H14v17h34z" fill="url(#rim)" stroke="${dark}"/>`;

/** What lies under an avatar on the podium, 96 by 48. */
const plaque = (half: string, level: Level) =>
  `${half}<g transform="matrix(-1 0 0 1 96 0)">${half}</g><g transform="translate(24)">${medal(level)}</g>`;

const svg = (width: number, level: Level, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 0.75}" height="36" viewBox="0 0 ${width} 48">
  <defs>${gradients(level)}</defs>${content}</svg>`;

/** The fires of the three hottest searches, from the tip to the foot. */
const FIRES = [
  ['#FF8A5C', '#F0203A'],
  ['#FFB35C', '#FF6A1A'],
  ['#FFD45C', '#F59A0A'],
];

/** A flame with the place on it. */
const flame = ([tip, foot]: string[], place: number) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="30" height="30" viewBox="0 0 48 48">
    <linearGradient id="fire" x2="0" y2="1">
      <stop stop-color="${tip}"/><stop offset="1" stop-color="${foot}"/>
    </linearGradient>
    <path d="M25 1c1 6 5 8 9 12 1-2 1-4 1-6 6 5 10 12 10 20 0 12-9 20-21 20S3 39 3 27c0-7 3-12 7-16 0 3 1 5 3 6C14 10 19 5 25 1z" fill="url(#fire)"/>
    <path transform="translate(${place === 1 ? 19.5 : 18.6} 20) scale(1.1)" d="${LEVELS[place]?.digit}"
      fill="none" stroke="#fff" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`;

/** A paper plane that has come down, for the page after a crash. */
const crashed = `
  <svg xmlns="http://www.w3.org/2000/svg" width="283" height="270" viewBox="0 0 283 270">
    <defs>
      <linearGradient id="sky" x2="0" y2="1"><stop stop-color="#E4EEFF"/><stop offset="1" stop-color="#F7F9FC"/></linearGradient>
      <linearGradient id="wing" x2="1" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#CFE0FF"/></linearGradient>
    </defs>
    <circle cx="141" cy="112" r="96" fill="url(#sky)"/>
    <path d="M60 62c26-34 76-42 104-16s6 52-16 44-4-34 24-30" fill="none" stroke="#9DBEFF" stroke-width="3" stroke-dasharray="1 9" stroke-linecap="round"/>
    <g transform="rotate(28 150 130)">
      <path d="M82 132 214 84l-34 92-34-24z" fill="url(#wing)" stroke="#7FA8FA" stroke-width="2.5" stroke-linejoin="round"/>
      <path d="M214 84 146 152l-6 40 22-30" fill="#A9C6FF" stroke="#7FA8FA" stroke-width="2.5" stroke-linejoin="round"/>
    </g>
    <ellipse cx="146" cy="208" rx="72" ry="7" fill="#DCE6F8"/>
    <path d="M212 150v16m-8-8h16M66 150v12m-6-6h12" stroke="#B9D0FF" stroke-width="3" stroke-linecap="round"/>
  </svg>`;

/** The paper plane of the launch picture. Android lays it on a ground itself, and may cut a third away. */
const icon = (scale: number, ground = '') => `
  <svg xmlns="http://www.w3.org/2000/svg" width="512" height="512" viewBox="-50 -50 100 100">
    <linearGradient id="blue" x2="1" y2="1"><stop stop-color="#5C9BFF"/><stop offset="1" stop-color="#1660EE"/></linearGradient>
    ${ground}
    <g transform="scale(${scale}) translate(-17 -15)">
      <path d="M12 26C8 38-2 42-14 41" fill="none" stroke="#FFE9CF" stroke-width="2.4" stroke-linecap="round" stroke-dasharray=".1 5.5"/>
      <path fill="#DCE9FF" d="M0 12 44-10 17 18z"/>
      <path fill="#A9C6FF" d="M17 18v13l6-6.5z"/>
      <path fill="#FFFFFF" d="M44-10 30 32 17 18z"/>
    </g>
  </svg>`;
const icons = [
  { name: 'icon/icon', drawing: icon(1.15, '<path fill="url(#blue)" d="M-50-50H50V50H-50z"/>') },
  { name: 'icon/plane', drawing: icon(0.75) },
];

const levels = LEVELS.flatMap((level, number) => [
  { name: `vip/V${number}`, drawing: svg(48, level, medal(level)) },
  { name: `vip/1-V${number}`, drawing: svg(96, level, plaque(laurel(level), level)) },
  { name: `vip/2-V${number}`, drawing: svg(96, level, plaque(ribbon(level), level)) },
]);
const hotSearches = FIRES.map((fire, index) => ({
  name: `searchhot_${index + 1}`,
  drawing: flame(fire, index + 1),
}));

const chrome = await chromium.launch(browser.use?.launchOptions);
const page = await chrome.newPage({ deviceScaleFactor: 2 });
mkdirSync(`${FOLDER}/vip`, { recursive: true });
const crash = { name: 'ic_crash_logo', drawing: crashed };
for (const { name, drawing } of [...levels, ...hotSearches, ...icons, crash]) {
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${drawing}`);
  await page.locator('svg').screenshot({ path: `${FOLDER}/${name}.png`, omitBackground: true });
}

// The browser shows this drawing itself; phones and the consent view need it as pictures.
const launch = await chrome.newPage({
  viewport: { width: 375, height: 812 },
  deviceScaleFactor: 3,
});
await launch.setContent(readFileSync('public/launch_screen.svg', 'utf8'));
await launch.addStyleTag({ content: 'body { margin: 0 }' });
mkdirSync(`${FOLDER}/login`, { recursive: true });
await launch.screenshot({ path: `${FOLDER}/login/launch_screen.png` });
await launch.addStyleTag({ content: 'svg > :not(#name) { visibility: hidden }' });
await launch
  .locator('#name')
  .screenshot({ path: `${FOLDER}/login/launch_name.png`, omitBackground: true });
await chrome.close();
