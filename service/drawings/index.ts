import { campus } from './campus.ts';
import { cover } from './cover.ts';
import type { Drawing } from './Drawing.ts';
import { emblem } from './emblem.ts';
import { letter } from './letter.ts';
import { portrait } from './portrait.ts';
import { poster } from './poster.ts';

/** By a folder of the address: "campus/750x420/牛津大学.png". */
export const DRAWINGS: Record<string, Drawing> = {
  avatar: portrait,
  campus,
  cover,
  emblem,
  letter,
  people: portrait,
  poster,
};
