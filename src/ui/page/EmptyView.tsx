import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { CacheImage } from '../pictures/CacheImage';
import { Text } from '../text/Text';
import { colors } from '../theme';

const PICTURE = { uri: contentUrl('/harmony/empty_new.png') };

type Props = { title?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

export function EmptyView({ title, style, children }: Props) {
  return (
    <View style={[styles.area, style]}>
      <CacheImage source={PICTURE} style={styles.picture} />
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
  picture: { width: 260, height: 166.4 },
  title: { marginTop: 12, fontSize: 14, lineHeight: 20, color: colors.faint },
});
