import { PD_20, WIDTH } from '#/core/device/layout';

export const VIDEO_BOX = { width: WIDTH - 2 * PD_20, height: ((WIDTH - 2 * PD_20) * 9) / 16 };

/** With its title. */
export const LECTURE_HEIGHT = VIDEO_BOX.height + 50;

/** The lecture that plays: the first at the top, then the first one that is wholly in view. */
export const playingIndexAt = (offset: number) =>
  offset < 100 ? 0 : Math.floor(offset / LECTURE_HEIGHT) + 1;
