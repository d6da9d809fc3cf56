import { dice } from '../data/dice.ts';
import { campus } from './campus.ts';
import { type Drawing, ground } from './Drawing.ts';
import { glyph } from './glyph.ts';

/** A campus dark enough for white words. */
export const dusk: Drawing = (name) => `${campus(name)}<g opacity=".68">${ground('#14295C')}</g>`;

/** White words without a ground, in a picture that has a square for each of them. */
export const lettering: Drawing = (words) =>
  `<text x="200" y="200" font-family="sans-serif" font-size="370" font-weight="800" fill="#FFFFFF" text-anchor="middle" dominant-baseline="central">${words}</text>`;

const RIBBONS = [
  ['#1D5FE0', '#5AA2FF'],
  ['#F2711C', '#FFB054'],
  ['#6A3FD8', '#A583FF'],
];

/** A banner five times as wide as high. The words after its last blank stand on a line of their own. */
export const ribbon: Drawing = (words) => {
  const [dark, light] = dice(words).pick(RIBBONS);
  const [, title = words, more = ''] = /(.*) (.*)/.exec(words) ?? [];
  return `<linearGradient id="ribbon"><stop stop-color="${dark}"/><stop offset="1" stop-color="${light}"/></linearGradient>
<rect x="-800" width="2000" height="400" fill="url(#ribbon)"/>
<circle cx="950" cy="200" r="260" fill="#FFFFFF" opacity=".16"/>
<g transform="translate(842 92) scale(9)">${glyph('graduation-cap', '#FFFFFF')}</g>
<g font-family="sans-serif" fill="#FFFFFF"><text x="-560" y="180" font-size="100" font-weight="700">${title}</text><text x="-560" y="295" font-size="66" opacity=".85">${more}</text></g>`;
};
