/*
 * Draws a university's shield as shapes for a 400 by 400 field: a coloured shield, a thin inner
 * rim, one white charge and the letters beneath it. Colour and charge come from `dice`, and the
 * name decides the letters and their size.
 */
import { dice } from '../data/dice.ts';
import { type Drawing, ground } from './Drawing.ts';

const COLOURS = [
  '#2F5FC4',
  '#8E2F3E',
  '#1F7A63',
  '#5B3F9E',
  '#B5651D',
  '#1F4E79',
  '#A23B5E',
  '#3D6B2F',
];

const CHARGES = [
  // An open book, a star, waves, a tower.
  'M150 128q28-12 50 6 22-18 50-6v52q-28-12-50 6-22-18-50-6z',
  'M200 110l14 30 33 4-24 23 6 33-29-16-29 16 6-33-24-23 33-4z',
  'M140 132q15-16 30 0t30 0 30 0 30 0v16q-15 16-30 0t-30 0-30 0-30 0zM140 170q15-16 30 0t30 0 30 0 30 0v14q-15 16-30 0t-30 0-30 0-30 0z',
  'M168 196v-62l-8-8v-18h14v10h14v-10h24v10h14v-10h14v18l-8 8v62z',
];

/** An invented coat of arms with the university's letters, or the first two characters of its name. */
export const emblem: Drawing = (name) => {
  const { pick } = dice(`arms of ${name}`);
  const colour = pick(COLOURS);
  // A name wholly of printable ASCII is kept whole. Spreading the string splits by code point, so
  // a rare character stored as two units is not cut in half.
  const letters = /^[\x20-\x7f]+$/.test(name) ? name : [...name].slice(0, 2).join('');
  // Takes a letter as 0.62 of the font size wide. Eight Latin letters give 225 / 4.96, about 45;
  // two characters cut from a longer name give 90 / 1.24, about 73. Three letters would give 121
  // and are held at 74.
  const size = Math.min(74, (letters === name ? 225 : 90) / (letters.length * 0.62));
  return `${ground('#FFFFFF')}
<path d="M200 34q70 26 138 20v148q0 116-138 168Q62 318 62 202V54q68 6 138-20z" fill="${colour}"/>
<path d="M200 52q62 22 122 18v132q0 100-122 148Q78 302 78 202V70q60 4 122-18z" fill="none" stroke="#FFFFFF90" stroke-width="5"/>
<path d="${pick(CHARGES)}" fill="#FFFFFF"/>
<text x="200" y="276" font-family="serif" font-size="${size.toFixed(0)}" font-weight="700" fill="#FFFFFF" text-anchor="middle">${letters}</text>`;
};
