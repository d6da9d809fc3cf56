/*
 * Measures the window once while loading and derives the app's sizes from it. The constants build
 * on each other from top to bottom, so their order matters. Style sheets either go through
 * `createAdaptiveStyleSheet`, which scales them by the width, or are ready scaled in `BaseStyle`.
 */
import { Dimensions, StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { IS_ANDROID, IS_IOS } from './platform';
import { statusBarHeight } from './statusBarHeight';

export { IS_ANDROID, IS_IOS };

const window = Dimensions.get('window');
/** Androids: the app ends above the system's own buttons. */
const SYSTEM_BUTTONS = IS_ANDROID ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;

/** Short and long side at load. The app stays upright, so a later turn of the device changes nothing. */
export const WIDTH = Math.min(window.width, window.height);
/**
 * With a long side of 800 and buttons of 48 an Android gets 752; elsewhere nothing is taken off.
 */
export const HEIGHT = Math.max(window.width, window.height) - SYSTEM_BUTTONS;

/**
 * Both sides must be long enough: 390 by 844 passes, 414 by 736 doesn't.
 */
export const MOBILE_TYPE_IPHONEX = IS_IOS && HEIGHT >= 812 && WIDTH >= 375;
export const HEIGHT_NAVBAR = 44;
export const HEIGHT_STATUSBAR = statusBarHeight(MOBILE_TYPE_IPHONEX);
/** Both bars: where a page begins under its header. */
export const HEIGHT_HEADER = HEIGHT_STATUSBAR + HEIGHT_NAVBAR;

export const PD_14 = 14;
export const PD_20 = 20;
export const BASE_COLOR = '#2372FF';
export const MAJORUS_COLOR = '#1890ff';

const DESIGN_WIDTH = 375;

/**
 * Proportional and not rounded: on a phone 360 wide, 10 becomes 9.6.
 */
export const adaptW = (size: number) => (WIDTH / DESIGN_WIDTH) * size;
/** @alias */
export const scale = adaptW;
/**
 * Doesn't depend on the width: 12 is 14 on iOS and stays 12 elsewhere.
 */
export const adaptFontSize = (size: number) => (IS_IOS ? size + 2 : size);

/**
 * The style keys whose numbers are lengths. The number of a key that isn't listed, such as `flex`,
 * is drawn as written. Each text is split at its spaces, so names must be parted by exactly one.
 */
const SCALED_KEYS = new Set(
  [
    'width height margin marginTop marginRight marginBottom marginLeft marginHorizontal marginVertical',
    'padding paddingTop paddingRight paddingBottom paddingLeft paddingHorizontal paddingVertical',
    'top right bottom left borderRadius borderTopLeftRadius borderTopRightRadius',
    'borderBottomLeftRadius borderBottomRightRadius borderWidth minWidth maxWidth minHeight maxHeight',
    'fontSize lineHeight',
  ].flatMap((keys) => keys.split(' ')),
);

/**
 * Serves the whole sheet as well as a single style: objects are walked through again, down to
 * their numbers. The result is a new object, and the one passed in isn't changed.
 */
function adaptStyle(style: object): object {
  return Object.fromEntries(
    Object.entries(style).map(([key, value]) => {
      if (typeof value === 'number') return [key, SCALED_KEYS.has(key) ? adaptW(value) : value];
      // Arrays, such as a `transform`, and texts, such as "50%", pass through as they are.
      const nested = typeof value === 'object' && value !== null && !Array.isArray(value);
      return [key, nested ? adaptStyle(value) : value];
    }),
  );
}

/** A style sheet written in design sizes (375 points wide), drawn in the phone's. */
export function createAdaptiveStyleSheet<const T extends Parameters<typeof StyleSheet.create>[0]>(
  styles: T,
) {
  // The cast is needed because `Object.fromEntries` loses the type; names and keys are still the
  // same.
  return StyleSheet.create(adaptStyle(styles) as T);
}

/**
 * Scaled already, so these must not go through `createAdaptiveStyleSheet`, which would scale them
 * a second time.
 */
export const BaseStyle = StyleSheet.create({
  f8: { fontSize: adaptW(8) },
  f10: { fontSize: adaptW(10), lineHeight: adaptW(14) },
  f11: { fontSize: adaptW(11) },
  f12: { fontSize: adaptW(12), lineHeight: adaptW(16.5) },
  f13: { fontSize: adaptW(13) },
  f14: { fontSize: adaptW(14), lineHeight: adaptW(20), includeFontPadding: false },
  f15: { fontSize: adaptW(15) },
  f16: { fontSize: adaptW(16), lineHeight: adaptW(22.5) },
  f17: { fontSize: adaptW(17) },
  f18: { fontSize: adaptW(18), lineHeight: adaptW(25) },
  f20: { fontSize: adaptW(20), lineHeight: adaptW(28) },
  f30: { fontSize: adaptW(30), lineHeight: adaptW(42) },
  row: { flexDirection: 'row', alignItems: 'center' },
  center: { justifyContent: 'center', alignItems: 'center' },
  space: { alignItems: 'center', justifyContent: 'space-between' },
  start: { alignItems: 'center', justifyContent: 'flex-start' },
  w5: { fontWeight: '500' },
  w6: { fontWeight: '600' },
  bottomLine: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E7E7E7' },
  baseColor: { color: BASE_COLOR },
});
