import { GLYPHS } from './glyphs.ts';

/** A line drawing of 24 by 24, in one colour. */
export const glyph = (name: string, colour: string, look = '') =>
  `<g fill="${look === 'filled' ? colour : 'none'}" stroke="${colour}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${GLYPHS[name] ?? ''}</g>`;
