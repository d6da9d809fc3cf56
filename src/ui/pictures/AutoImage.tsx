import { Image, type ImageProps } from 'expo-image';
import { useLayoutEffect, useState } from 'react';
import { type ImageStyle, Image as ToolkitImage } from 'react-native';
import { fitPicture } from './fitPicture';
import { CONTENT_FIT, type PictureSource, type ResizeMode } from './PictureSource';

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
  const [size, setSize] = useState(() => {
    const known = knownSize(source);
    return known
      ? fitPicture(known, { width, height })
      : { width: style?.width ?? 100, height: style?.height ?? 100 };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: measured once
  useLayoutEffect(() => {
    if (typeof source === 'number' || !source.uri || knownSize(source)) return;
    ToolkitImage.getSize(
      source.uri,
      (ownWidth, ownHeight) =>
        setSize(fitPicture({ width: ownWidth, height: ownHeight }, { width, height })),
      () => {},
    );
  }, []);

  return (
    <Image {...others} source={source} contentFit={CONTENT_FIT[resizeMode]} style={[style, size]} />
  );
}
