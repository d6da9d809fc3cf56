/*
 * Draws a case's experiences as a timeline. Every entry carries its own piece of the vertical line
 * as a left border with a dot on it, then its period and a row of tag, text and optional badge.
 * The row is built once and wrapped in a Touchable only for linked entries, so both kinds look
 * alike apart from the colour.
 */
import { StyleSheet, View } from 'react-native';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { SectionProps } from './SectionProps';

export const Experiences = ({ detail }: SectionProps) => (
  <SectionBox title="主要经历">
    {detail.exp?.map(({ from_exp, type_exp, point_exp, is_bt, is_core, terminal }) => {
      // Number() treats 1 and '1' alike. A missing flag becomes NaN, and NaN > 0 is false, so that
      // entry stays plain text.
      const isLinked = Number(is_bt) > 0;
      const line = (
        <View style={styles.line}>
          <SmallTag text={type_exp} />
          <Text style={[styles.point, isLinked && styles.link]}>{point_exp}</Text>
          {Number(is_core) === 1 && (
            <SizedPicture
              source="orv-app/case/core-exp.png"
              alt="核心经历"
              width={50}
              height={17}
            />
          )}
        </View>
      );
      // A missing or empty app_url ends the chain here, and the press then opens nothing.
      const open = () => terminal?.app_url && newRouteTo(terminal.app_url);
      return (
        <View key={`${from_exp} ${point_exp}`} style={styles.entry}>
          <View style={styles.dot} />
          <Text style={styles.period}>{from_exp}</Text>
          {isLinked ? <Touchable onPress={open}>{line}</Touchable> : line}
        </View>
      );
    })}
  </SectionBox>
);

/**
 * Entries are spaced by padding, not margin, so that their borders meet in an unbroken line. The
 * dot is 7 wide and starts at -4, which puts its centre at -0.5, the middle of the 1-wide border.
 */
const styles = StyleSheet.create({
  entry: {
    marginLeft: 4,
    paddingLeft: 14,
    paddingBottom: 12,
    borderLeftWidth: 1,
    borderLeftColor: colors.line,
  },
  dot: {
    position: 'absolute',
    top: 5,
    left: -4,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.brand,
  },
  period: { marginBottom: 4, fontSize: 12, lineHeight: 17, color: colors.faint },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  point: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  link: { color: colors.link },
});
