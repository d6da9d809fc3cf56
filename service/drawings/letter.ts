import { dice } from '../data/dice.ts';
import { type Drawing, ground } from './Drawing.ts';
import { emblem } from './emblem.ts';

const GROUNDS = ['#D5E3F7', '#F6DFCF', '#D7EBDD', '#E6DBF3', '#F7EBC4', '#D5E9EF'];

/** An offer on a desk. The name's first word is the university that sent it. */
export const letter: Drawing = (name) => {
  const { pick, between } = dice(name);
  const [sender = ''] = name.split(' ');
  const lines = [150, 172, 194, 230, 252, 274, 296]
    .map((y) => `M92 ${y}h${y === 194 || y === 296 ? 120 : 216}`)
    .join('');
  return `${ground(pick(GROUNDS))}
<circle cx="${between(40, 360)}" cy="${between(300, 380)}" r="120" fill="#FFFFFF" opacity=".35"/>
<g transform="rotate(${between(-7, 7)} 200 200)">
<rect x="62" y="38" width="276" height="330" rx="6" fill="#51607A" opacity=".12" transform="translate(7 9)"/>
<rect x="62" y="38" width="276" height="330" rx="6" fill="#FFFFFF"/>
<svg x="86" y="56" width="64" height="64" viewBox="0 0 400 400">${emblem(sender)}</svg>
<path d="M166 78h132M166 98h84" stroke="#8FA3C0" stroke-width="9"/>
<path d="${lines}" stroke="#DDE4EE" stroke-width="7"/>
<circle cx="284" cy="318" r="25" fill="#E8604C" opacity=".85"/><path d="m272 318 9 9 16-18" fill="none" stroke="#FFFFFF" stroke-width="6"/>
</g>`;
};
