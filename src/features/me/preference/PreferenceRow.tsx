/*
 * Draws an icon beside lines of text pieces. What is known becomes plain text, and what is missing
 * becomes a bordered tag with a plus.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Piece } from './preferenceLines';

/**
 * Used for the row's icon and for the plus, so both names must exist as PNG files in the same
 * folder.
 */
const picture = (name: string) => contentUrl(`orv-app/preferenceSettingV2/${name}.png`);

/**
 * The first line is drawn large and those after it small and faint, so the order of the lines
 * carries meaning. For 南京大学 over 金融学 with a missing grade, the school is large, the subject small,
 * and the grade a tag. Texts also serve as keys: lines must not open with the same text, nor may a
 * line repeat one.
 */
export function PreferenceRow({ icon, lines }: { icon: string; lines: Piece[][] }) {
  return (
    <View style={styles.row}>
      <Image source={picture(icon)} style={styles.icon} />
      <View style={styles.lines}>
        {lines.map((line, index) => (
          <View key={line[0]?.text} style={styles.line}>
            {line.map(({ text, isMissing }, place) =>
              isMissing ? (
                <View key={text} style={styles.tag}>
                  <Image source={picture('jia_icon')} style={styles.plus} />
                  <Text style={styles.tagText}>{text}</Text>
                </View>
              ) : (
                <Text
                  key={text}
                  numberOfLines={1}
                  style={[index === 0 ? styles.main : styles.more, place === 0 && styles.first]}
                >
                  {text}
                </Text>
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The first piece alone may shrink, so a long subject is cut with dots while the grade or tag
 * beside it keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 14 },
  icon: { width: 20, height: 20 },
  lines: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** A long name gives way, what follows it stays whole. */
  first: { flexShrink: 1 },
  main: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  more: { fontSize: 12, lineHeight: 18, color: colors.faint },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 20,
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.brand,
    borderRadius: radii.s,
  },
  plus: { width: 10, height: 10 },
  tagText: { fontSize: 11, lineHeight: 15, color: colors.brand },
});
