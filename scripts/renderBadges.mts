// Draws the animated badges that guide new students: `node scripts/renderBadges.mts`
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import browser from '../playwright.config.ts';

const FOLDER = 'src/ui/badges';
const SIDE = 213;
const FRAMES = 90;

type Bitmap = { width: number; height: number; drawing: string };

/** A white rim around a blue disc with something on it. */
const disc = (content: string): Bitmap => ({
  width: 129,
  height: 129,
  drawing: `
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="#6FA4FF"/><stop offset="1" stop-color="#2372FF"/></linearGradient>
    <circle cx="64.5" cy="64.5" r="64" fill="#fff"/>
    <circle cx="64.5" cy="64.5" r="56" fill="url(#sky)"/>
    <circle cx="64.5" cy="64.5" r="42" fill="#fff" opacity=".18"/>${content}`,
});

const name = (text: string): Bitmap => ({
  width: 213,
  height: 97,
  drawing: `
    <rect x="9" y="12" width="195" height="73" rx="36.5" fill="#FF7A2F" stroke="#fff" stroke-width="6"/>
    <text x="106.5" y="62" font-size="38" font-weight="600" fill="#fff" text-anchor="middle" font-family="sans-serif">${text}</text>`,
});

const star = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-10 2.5-2.5 10 0 2.5 2.5 0 10-2.5 2.5-10 0-2.5-2.5z" fill="#FFC94D" stroke="#fff" stroke-width="1.5" stroke-linejoin="round"/>`;

const stars: Bitmap = {
  width: 204,
  height: 74,
  drawing: star(18, 44, 1.5) + star(186, 24, 1.7) + star(172, 58, 0.9),
};

const cap = `
    <path d="M41 66v18c12 11 35 11 47 0V66L64.5 77z" fill="#DCE8FF"/>
    <path d="M64.5 36 106 55 64.5 74 23 55z" fill="#fff"/>
    <path d="M64.5 55 98 62v20" fill="none" stroke="#FFC94D" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
    <circle cx="98" cy="86" r="5" fill="#FFC94D"/>`;

const letter = `
    <rect x="38" y="30" width="53" height="68" rx="7" fill="#fff"/>
    <path d="M49 46h31M49 57h31M49 68h15" stroke="#A9C6FF" stroke-width="5" stroke-linecap="round"/>
    <circle cx="84" cy="85" r="15" fill="#FFC94D" stroke="#fff" stroke-width="3"/>
    <path d="m77 85 5 5 9-10" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`;

type Track = { a: 0 | 1; k: unknown };

/** Opacity, rotation, position and scale. */
type Moves = { o?: Track; r?: Track; p: Track; s?: Track };

const still = (k: number | number[]): Track => ({ a: 0, k });

/** Every step begins and ends softly. */
const moving = (steps: Record<number, number[]>): Track => ({
  a: 1,
  k: Object.entries(steps).map(([frame, s]) => ({
    t: Number(frame),
    s,
    o: { x: [0.4], y: [0] },
    i: { x: [0.6], y: [1] },
  })),
});

const PULSE = moving({
  0: [100, 100, 100],
  45: [100, 100, 100],
  55: [106, 106, 100],
  65: [100, 100, 100],
});
const TWINKLE = moving({ 0: [100], 30: [20], 60: [100] });
const BOB = moving({ 0: [106.5, 72, 0], 45: [106.5, 66, 0], [FRAMES]: [106.5, 72, 0] });
const SWAY = moving({ 0: [0], 20: [-5], 65: [5], [FRAMES]: [0] });

/** From the top one down. */
const layersOf = (face: string, text: string): (Bitmap & { moves: Moves })[] => [
  { ...name(text), moves: { p: still([106.5, 162, 0]), s: PULSE } },
  { ...stars, moves: { p: still([106.5, 40, 0]), o: TWINKLE } },
  { ...disc(face), moves: { p: BOB, r: SWAY } },
];

const chrome = await chromium.launch(browser.use?.launchOptions);
const page = await chrome.newPage();

async function embed({ width, height, drawing }: Bitmap) {
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>
    <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`);
  const picture = await page.locator('svg').screenshot({ omitBackground: true });
  return `data:image/png;base64,${picture.toString('base64')}`;
}

for (const [file, face, text] of [
  ['majorBadge', cap, '专业库'],
  ['sameSchoolCaseBadge', letter, '同校案例'],
] as const) {
  const assets: object[] = [];
  const layers: object[] = [];
  for (const [index, { moves, ...bitmap }] of layersOf(face, text).entries()) {
    const { width: w, height: h } = bitmap;
    const id = String(index);
    assets.push({ id, w, h, u: '', p: await embed(bitmap), e: 1 });
    const rest = {
      o: still(100),
      r: still(0),
      a: still([w / 2, h / 2, 0]),
      s: still([100, 100, 100]),
    };
    const times = { ip: 0, op: FRAMES, st: 0, sr: 1 };
    layers.push({ ind: index + 1, ty: 2, nm: id, refId: id, ks: { ...rest, ...moves }, ...times });
  }
  const canvas = { w: SIDE, h: SIDE, fr: 30, ip: 0, op: FRAMES };
  const document = { v: '5.7.4', nm: file, ddd: 0, ...canvas, assets, layers, markers: [] };
  writeFileSync(`${FOLDER}/${file}.json`, `${JSON.stringify(document, null, 2)}\n`);
}
await chrome.close();
