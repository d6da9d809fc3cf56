import { HEIGHT, HEIGHT_HEADER } from '#/core/device/layout';
import { useTabBarHeight } from '#/ui/page/useTabBarHeight';

/** The filter bar over a panel, and the panel's own buttons. */
const AROUND = 46 + 64;

/** How high the options may be: on a small phone the tabs would cover the buttons under them. */
export const useBodyHeight = (wanted: number) =>
  Math.min(wanted, HEIGHT - HEIGHT_HEADER - AROUND - useTabBarHeight());
