import { PD_14, WIDTH } from '#/core/layout';

/** What the page leaves its blocks. */
export const CONTENT_WIDTH = WIDTH - 2 * PD_14;
