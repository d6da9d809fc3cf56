import type { ImageStyle } from 'react-native';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors } from '#/ui/theme';

type Props = { uri?: string | null; size: number; style?: ImageStyle };

/** A round picture that follows its address: many are drawn before the server has answered. */
export const Avatar = ({ uri, size, style }: Props) => (
  <CacheImage
    key={uri}
    source={{ uri }}
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: colors.brandSoft,
      ...style,
    }}
  />
);
