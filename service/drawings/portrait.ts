import { dice } from '../data/dice.ts';
import { type Drawing, ground } from './Drawing.ts';

const GROUNDS = ['#DCE8FF', '#FFE9D6', '#DDF3E4', '#F1E4FF', '#FFF3C9', '#DFF1F7'];
const CLOTHES = ['#5B7FD9', '#E58A6B', '#5FAE94', '#8F78D1', '#3F5673', '#D9798F'];
const HAIRS = ['#2B2522', '#3A2E28', '#4A3527', '#1F2226'];
const SKINS = ['#F9DCC4', '#F3CFB3', '#EFC6A4'];

/** Behind the face, then over it. */
const CUTS: [string, string][] = [
  // Short, parted at the side.
  ['', 'M128 176q-8-84 72-84t72 84q-8-34-30-48-50 18-92 2-18 16-22 46z'],
  // Long and straight.
  [
    'M122 180q0-92 78-92t78 92v112q-12 10-28 8H150q-16 2-28-8z',
    'M130 180q0-44 44-66 30 34 96 44 0-62-70-62t-70 84z',
  ],
  // A bun.
  [
    'M170 98a30 27 0 1 1 60 0 30 27 0 1 1-60 0z',
    'M128 180q-4-90 72-90t72 90q-10-52-72-54-62 2-72 54z',
  ],
  // Chin length, with a fringe.
  [
    'M124 180q0-90 76-90t76 90v50q-14 14-30 8h-92q-16 6-30-8z',
    'M132 172q0-74 68-74t68 74q-34-22-68-22t-68 22z',
  ],
  // Curly.
  [
    '',
    'M126 172q-16-30 8-48 4-30 36-30 24-18 50-2 32-2 38 28 26 16 14 50-10-28-32-36-40 12-80 0-26 8-34 38z',
  ],
];

/** A friendly face. Whoever it belongs to always looks the same. */
export const portrait: Drawing = (name) => {
  const { pick, percent } = dice(`face of ${name}`);
  const [behind, over] = pick(CUTS);
  const [tint, cloth, hair, skin] = [pick(GROUNDS), pick(CLOTHES), pick(HAIRS), pick(SKINS)];
  const glasses = percent(25)
    ? '<path d="M152 188h36v20h-36zM212 188h36v20h-36zM188 196h24" fill="none" stroke="#3F5673" stroke-width="4"/>'
    : '';
  return `${ground(tint)}
<path d="${behind}" fill="${hair}"/>
<path d="M70 400q4-104 96-116h68q92 12 96 116z" fill="${cloth}"/>
<path d="M174 240h52v48q-26 26-52 0z" fill="${skin}"/>
<path d="M138 176q0-66 62-66t62 66-62 92-62-92z" fill="${skin}"/>
<path d="${over}" fill="${hair}"/>
<g fill="#3A2E28"><circle cx="170" cy="196" r="5.5"/><circle cx="230" cy="196" r="5.5"/></g>
<path d="M182 230q18 14 36 0" fill="none" stroke="#B9604E" stroke-width="5" stroke-linecap="round"/>${glasses}`;
};
