import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** At the lower left of a tile. */
export const Caption = ({ text }: { text?: string | null }) =>
  text ? (
    <View style={styles.place}>
      <Text numberOfLines={1} style={styles.caption}>
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  /** On Android only a view lets touches through, a text doesn't. */
  place: { position: 'absolute', left: 6, bottom: 6, maxWidth: '80%', pointerEvents: 'none' },
  caption: {
    paddingHorizontal: 6,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: '#00000059',
  },
});
