import type { ViewStyle } from 'react-native';

/** Styles that spare a browser work during a scroll. Phones draw each view for itself, and need none. */
export const paintHints: {
  /** For a row or section from which nothing hangs out farther than a shadow. */
  apart?: ViewStyle;
  /** For what stays mounted behind something else. */
  asleep?: ViewStyle;
  /** For a box whose size doesn't depend on what is in it. Its animations rest too. */
  asleepOutOfView?: ViewStyle;
  /** For what moves against the scroll: by it a browser can't keep the rest in place when something joins above. */
  noAnchor?: ViewStyle;
} = {};
