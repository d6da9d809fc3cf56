import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyPicture } from '../pictures/EmptyPicture';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Props = { title?: string; style?: StyleProp<ViewStyle> };

export function EmptyView({ title, style }: Props) {
  return (
    <View style={[styles.area, style]}>
      <EmptyPicture />
      {title && <Text style={styles.title}>{title}</Text>}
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
