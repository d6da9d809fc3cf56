import { Image } from 'expo-image';
import type { ImageStyle } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';

type Props = {
  /** Without one the app's own picture stands there. */
  address?: string;
  width: number;
  height: number;
  style?: ImageStyle;
  /** It has loaded, or never will. */
  onEnd: () => void;
};

const DEFAULT = contentUrl('orv-app/univ/major-bg-share-default.png?t=2');

/** A picture of a share picture, in the size in which it is drawn. */
export const PosterPicture = ({ address, width, height, style, onEnd }: Props) => (
  <Image
    source={optimizedImage(address || DEFAULT, { width, height })}
    contentFit="cover"
    // Browsers wait with what is out of sight.
    loading="eager"
    onLoadEnd={onEnd}
    style={[{ width, height }, style]}
  />
);
