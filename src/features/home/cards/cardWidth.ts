import { WIDTH } from '#/core/device/layout';

/** What a column leaves a card: half of the screen without the page's side and half of the gap between them. */
export const CARD_WIDTH = WIDTH / 2 - 21;
