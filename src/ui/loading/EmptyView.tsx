/*
 * Fills its area with a centred picture for a list or page without content, with an optional title
 * and the caller's children below it. The caller's `style` comes last, so it overrides the white
 * ground and the padding.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '../pictures/CacheImage';
import { Text } from '../text/Text';
import { colors } from '../theme';

const PICTURE = { uri: contentUrl('/harmony/empty_new.png') };

type Props = {
  title?: string;
  pictureWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function EmptyView({ title, pictureWidth = 260, style, children }: Props) {
  // The height follows from the width: the usual 260 gives 166.4.
  return (
    <View style={[styles.area, style]}>
      <CacheImage source={PICTURE} style={{ width: pictureWidth, height: pictureWidth * 0.64 }} />
      {title && <Text style={styles.title}>{title}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingBottom: 60,
    backgroundColor: colors.white,
  },
  title: { marginTop: 12, fontSize: 14, lineHeight: 20, color: colors.faint },
});
