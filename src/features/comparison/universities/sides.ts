import { PD_14, WIDTH } from '#/core/device/layout';

/** The left school is blue and the right one orange, wherever they show. */
export const LEFT = { color: '#2272FF', cell: '#F6F7FC', chip: '#DDEAFF' };
export const RIGHT = { color: '#FF6B0B', cell: '#FEFAF7', chip: '#FFE8DA' };

export const TITLE_WIDTH = 70;
export const CELL_WIDTH = (WIDTH - 2 * PD_14 - TITLE_WIDTH) / 2;
export const CARD_HEIGHT = (WIDTH - 2 * PD_14) / 2.4;
/** Of the card's compact form, and of the menu under either. */
export const COMPACT_HEIGHT = 63;
export const MENU_HEIGHT = 60;
