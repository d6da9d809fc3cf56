import { IS_ANDROID } from '#/core/device/platform';
import type { VideoLoad } from './VideoProps';

/** iPhones give the sides of a video that was held upright as they were recorded: turned. */
export const isVerticalVideo = ({ width, height, orientation }: VideoLoad['naturalSize']) =>
  IS_ANDROID || orientation === 'landscape' ? width < height : width > height;
