import { PD_14, WIDTH } from '#/core/device/layout';

/** What the page leaves its blocks. */
export const CONTENT_WIDTH = WIDTH - 2 * PD_14;
