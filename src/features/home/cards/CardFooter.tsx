import { StyleSheet, View } from 'react-native';
import type { WaterfallItem } from '#/api/records/home';
import { optimizedImage } from '#/core/optimizedImage';
import { Eye } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

const EMBLEM = { width: 16, height: 16 };

/** Whose card it is, and how many have seen it. */
export function CardFooter({ info }: { info: WaterfallItem }) {
  const { school_emblem, school_name, view_count } = info;
  return (
    <View style={styles.row}>
      <CacheImage
        key={school_emblem}
        source={{ uri: optimizedImage(school_emblem, EMBLEM) }}
        style={styles.emblem}
      />
      <Text numberOfLines={1} style={[styles.text, styles.school]}>
        {school_name}
      </Text>
      <Eye size={14} strokeWidth={1.6} color={colors.faint} />
      <Text style={styles.text}>{view_count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3, marginTop: 2 },
  emblem: {
    ...EMBLEM,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  text: { fontSize: 11, lineHeight: 16, color: colors.faint },
  school: { flex: 1 },
});
