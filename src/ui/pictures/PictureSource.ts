/** An address, or one of the app's own image files. */
export type PictureSource = number | { uri?: string; width?: number; height?: number };

/** How a picture fills its box, in the toolkit's words. */
export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

/** The same in the words of the image view. */
export const CONTENT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const satisfies Record<ResizeMode, string>;
