import { Extrapolation, interpolate } from 'react-native-reanimated';
import {
  adaptW,
  HEIGHT_HEADER,
  HEIGHT_NAVBAR,
  HEIGHT_STATUSBAR,
  PD_20,
} from '#/core/device/layout';

/** In which the libraries' headers differ. */
export type LibraryHeaderSizes = {
  filterHeight: number;
  /** Between search box and filter bar, half way. */
  filterGap: number;
  /** The scroll offset at which the header has shrunk to its end. */
  end: number;
};

const TITLE_GONE = 24;
const HALF_WAY = 36;
const HIGH = adaptW(36);
const LOW = adaptW(32);
const GAPS = { left: [PD_20, adaptW(34), adaptW(44)], right: [PD_20, adaptW(104), adaptW(94)] };

const SEARCH_TOPS = [
  HEIGHT_HEADER + adaptW(10),
  HEIGHT_HEADER,
  HEIGHT_STATUSBAR + (HEIGHT_NAVBAR - LOW) / 2,
];
/** How high the header is above its filter bar while the list is at its top. */
const EXPANDED = HEIGHT_HEADER + adaptW(58);

/** What stays where it is. */
export const libraryLayout = ({ filterHeight, end }: LibraryHeaderSizes) => ({
  expandedHeight: EXPANDED,
  /** The room that the list leaves at its top. */
  listTop: EXPANDED + filterHeight,
  /** Under the filter bar of the small header: here drop-down panels begin. */
  dropDownTop: HEIGHT_HEADER + filterHeight,
  /** From this offset on the header counts as small. */
  smallFrom: Math.max(adaptW(58), end),
});

/**
 * A library's header at a scroll offset. First the search box rises to the navigation bar, then into it, between
 * the back button and the icons, while the filter bar closes up below.
 */
export function libraryHeaderAt(y: number, { filterGap, end }: LibraryHeaderSizes) {
  'worklet';
  const along = (offsets: number[], values: number[]) =>
    interpolate(y, offsets, values, Extrapolation.CLAMP);
  const steps = [0, HALF_WAY, end];
  return {
    titleOpacity: along([0, TITLE_GONE], [1, 0]),
    /** Of the white ground that takes the place of the picture. */
    groundOpacity: along([0, end], [0, 1]),
    search: {
      top: along(steps, SEARCH_TOPS),
      height: along([0, end], [HIGH, LOW]),
      left: along(steps, GAPS.left),
      right: along(steps, GAPS.right),
    },
    filterTop: along(steps, [EXPANDED, HEIGHT_HEADER + LOW + filterGap, HEIGHT_HEADER]),
  };
}
