import { campus } from './campus.ts';
import { CONSULTANT_DRAWINGS } from './consultantPictures.ts';
import { cover } from './cover.ts';
import type { Drawing } from './Drawing.ts';
import { emblem } from './emblem.ts';
import { ENHANCEMENT_DRAWINGS } from './enhancementPictures.ts';
import { letter } from './letter.ts';
import { masthead } from './masthead.ts';
import { portrait } from './portrait.ts';
import { poster } from './poster.ts';
import { BOARD_DRAWINGS } from './reportPictures.ts';
import { dusk, lettering, ribbon } from './universityPictures.ts';

/** By a folder of the address: "campus/750x420/牛津大学.png". */
export const DRAWINGS: Record<string, Drawing> = {
  ...BOARD_DRAWINGS,
  ...CONSULTANT_DRAWINGS,
  ...ENHANCEMENT_DRAWINGS,
  avatar: portrait,
  campus,
  cover,
  dusk,
  emblem,
  letter,
  lettering,
  masthead,
  people: portrait,
  poster,
  ribbon,
};
