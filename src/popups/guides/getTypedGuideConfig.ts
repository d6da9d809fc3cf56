import { HEIGHT, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import type { Spot } from '#/ui/guide/roundedRectPath';
import { homeGrid } from './homeGrid';

/** The places that new students are shown. */
export type GuideKind = 'plan' | 'major' | 'case';

export type TypedGuideConfig = {
  route: string;
  /** The entry that stays clear, in points of the window. */
  target: Spot;
  guideImage: GuideKind;
  guideImageStyle: { left: number; top: number; width: number; height: number };
  buttonStyle: { left: number; top: number };
};

type Phone = { width: number; height: number; statusBar: number };

const PHONE: Phone = { width: WIDTH, height: HEIGHT, statusBar: HEIGHT_STATUSBAR };

const TABS = 5;
const BUTTON = { width: 72, height: 28 };

/** What the guide server may send that this app doesn't know counts as the plan. */
export const guideKindOf = (guideType: string): GuideKind =>
  guideType === 'major' || guideType === 'case' ? guideType : 'plan';

/**
 * Where the guide's entry is on the home tab, and what stands around it.
 * @param tabBar its height, with what the phone keeps free under it
 */
export function getTypedGuideConfig(
  guideType: string,
  tabBar: number,
  phone = PHONE,
): TypedGuideConfig {
  const kind = guideKindOf(guideType);
  return { ...CONFIGS[kind](phone, tabBar), guideImage: kind };
}

type Config = Omit<TypedGuideConfig, 'guideImage'>;

const CONFIGS: Record<GuideKind, (phone: Phone, tabBar: number) => Config> = {
  /** The first of the small entries. */
  plan({ width, statusBar }) {
    const u = width / 375;
    const largeHeight = homeGrid.largeWidth(width) * homeGrid.ratio;
    const x = 7 * u;
    const y = statusBar + homeGrid.top + 10 + largeHeight - 3 * u;
    const left = x + 17 * u;
    const top = y + 57 * u;
    return {
      route: 'aipickschoolv2',
      target: { x, y, width: 70 * u, height: 70 * u, radius: 11 * u },
      guideImageStyle: { left, top, width: 162 * u, height: 82 * u },
      buttonStyle: { left: left + 40 * u, top: top + 108 * u },
    };
  },

  /** The second large entry. */
  major({ width, statusBar }) {
    const u = width / 375;
    const large = homeGrid.largeWidth(width);
    const centre = homeGrid.side + large + homeGrid.gap + large / 2;
    const y = statusBar + homeGrid.top + 10 - 18 * u;
    const left = inside(width, centre - 28 * u, 174 * u);
    const top = y + (86 - 13.75) * u;
    return {
      route: 'pathar://innertab?tab=1',
      target: { x: centre - 58 * u, y, width: 116 * u, height: 86 * u, radius: 12 * u },
      guideImageStyle: { left, top, width: 174 * u, height: 78 * u },
      buttonStyle: { left: centredButton(width, left), top: top + (78 + 16) * u },
    };
  },

  /** The third tab, with its label also where the bar ends with the screen. */
  case({ width, height }, tabBar) {
    const u = width / 375;
    const centre = (width / TABS) * 2.5;
    const y = height - Math.max(tabBar - 7 * u, 57 * u);
    const left = inside(width, centre - 22.75 * u, 174 * u);
    const top = y - 162.5 * u;
    return {
      route: 'pathar://square?tab=sameschool_case',
      target: { x: centre - 34.5 * u, y, width: 69 * u, height: 55 * u, radius: 12 * u },
      guideImageStyle: { left, top, width: 174 * u, height: 165 * u },
      buttonStyle: {
        left: centredButton(width, left),
        top: top + (165 / 2 + 25 - BUTTON.height / 2) * u,
      },
    };
  },
};

/** Keeps a little distance from the screen's sides. */
function inside(screenWidth: number, left: number, width: number) {
  const edge = (2 * screenWidth) / 375;
  return Math.max(edge, Math.min(left, screenWidth - width - edge));
}

const centredButton = (screenWidth: number, pictureLeft: number) => {
  const u = screenWidth / 375;
  return inside(screenWidth, pictureLeft + (174 / 2 - BUTTON.width / 2) * u, BUTTON.width * u);
};
