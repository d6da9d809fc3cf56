import { type ImageStyle, View } from 'react-native';
import { colors } from '../theme';
import { CacheImage } from './CacheImage';

type Props = { uri?: string | null; size: number; style?: ImageStyle };

/** Somebody's round picture. It follows its address, and without one its ground is there. */
export function Portrait({ uri, size, style }: Props) {
  const disc = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: colors.brandSoft,
    ...style,
  };
  return uri ? <CacheImage key={uri} source={{ uri }} style={disc} /> : <View style={disc} />;
}
