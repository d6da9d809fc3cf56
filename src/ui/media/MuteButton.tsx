import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Touchable } from '../Touchable';
import { colors, radii } from '../theme';

type Props = { muted: boolean; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Lies over a video. */
export const MuteButton = ({ muted, onPress, style }: Props) => (
  <Touchable
    aria-label={muted ? '打开声音' : '静音'}
    hitSlop={10}
    onPress={() => onPress?.()}
    style={[styles.pill, style]}
  >
    <Image
      source={contentUrl(`orv-app/components/icon-top-${muted ? 'muted' : 'unmuted'}-white.png`)}
      style={styles.icon}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    width: 30,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
    backgroundColor: colors.veil,
  },
  icon: { width: 16, height: 16 },
});
