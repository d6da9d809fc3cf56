import { HEIGHT_NAVBAR, PD_14 } from '#/core/device/layout';

/** The column grid at the head of the home tab. The guide points at its entries without measuring them. */
export const homeGrid = {
  /** Below the status bar: two bars, and the room above the grid. */
  top: 2 * HEIGHT_NAVBAR + 30,
  side: PD_14,
  /** Between the three large entries. */
  gap: 18,
  /** Height by width of the large entries. */
  ratio: 0.6,
  largeWidth(screenWidth: number) {
    return (screenWidth - 2 * this.side - 2 * this.gap) / 3;
  },
};
