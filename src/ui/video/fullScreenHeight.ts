import { HEIGHT, WIDTH } from '#/core/device/layout';

/** For a wide video the phone's screen is turned. */
export const fullScreenHeight = (isVertical: boolean) => (isVertical ? HEIGHT : WIDTH);
