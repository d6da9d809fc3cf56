/*
 * Draws a document's cover with a small PDF mark in its lower right corner.
 */
import { StyleSheet, View } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * The address is also the key, so another document's cover mounts a new picture instead of reusing
 * the last one.
 */
export const DocCover = ({ uri }: { uri?: string | null }) => (
  <View style={styles.frame}>
    <CacheImage key={uri} source={{ uri }} resizeMode="cover" style={styles.cover} />
    <View aria-hidden style={[BaseStyle.center, styles.mark]}>
      <Text style={styles.letters}>PDF</Text>
    </View>
  </View>
);

/**
 * The frame shrinks to the cover's width; stretched by its parent, it would carry the mark away
 * from the picture's corner.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start' },
  cover: { width: 65, height: 83, borderWidth: 1, borderColor: '#F0F0F0' },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 17,
    height: 17,
    borderTopLeftRadius: radii.s,
    backgroundColor: colors.danger,
  },
  letters: { fontSize: 7, lineHeight: 10, fontWeight: '700', color: colors.white },
});
