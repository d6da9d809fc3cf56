import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** At the lower left of a tile. */
export const Caption = ({ text }: { text?: string | null }) =>
  text ? (
    <Text numberOfLines={1} style={styles.caption}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  caption: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    maxWidth: '80%',
    paddingHorizontal: 6,
    borderRadius: radii.s,
    overflow: 'hidden',
    pointerEvents: 'none',
    fontSize: 12,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: '#00000059',
  },
});
