import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { type ImageStyle, Image as ToolkitImage } from 'react-native';
import { fitPicture } from './fitPicture';
import { CONTENT_FIT, type PictureSource, type ResizeMode } from './PictureSource';
import { usePictureSize } from './usePictureSize';

type Props = Omit<ImageProps, 'source' | 'style' | 'resizeMode' | 'contentFit'> & {
  source: PictureSource;
  width?: number;
  height?: number;
  style?: ImageStyle;
  resizeMode?: ResizeMode;
};

/** The app's own files know their size; browsers get them as an address with it. */
function knownSize(source: PictureSource) {
  const { width, height } =
    (typeof source === 'number' ? ToolkitImage.resolveAssetSource(source) : source) ?? {};
  return width && height ? { width, height } : null;
}

/**
 * A picture as wide or as high as asked, the other side by its own proportions. It is measured once: until
 * then, and when that fails, it has the size of its style.
 */
export function AutoImage({
  source,
  width,
  height,
  style,
  resizeMode = 'contain',
  ...others
}: Props) {
  const [first] = useState(source);
  const known = knownSize(first);
  const measured = usePictureSize(known || typeof first === 'number' ? null : first.uri);
  const own = known ?? measured;
  const size = own
    ? fitPicture(own, { width, height })
    : { width: style?.width ?? 100, height: style?.height ?? 100 };

  return (
    <Image {...others} source={source} contentFit={CONTENT_FIT[resizeMode]} style={[style, size]} />
  );
}
