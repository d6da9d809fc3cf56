/*
 * Draws a comparison column's head with a tag laid over it that shows the chance of success. The
 * column's gear, found by gearOf, picks both the tag's background picture and the colour of the
 * percentage.
 */
import { StyleSheet, View } from 'react-native';
import { ColumnCard } from '#/cards/compare/ColumnCard';
import type { PkItem } from '#/cards/compare/records';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { gearOf } from '../gears';
import type { Chance } from '../records';

/** The head of a column, with the programme's gear and chance. Without `onPress` it is a poster's. */
export function GearCard({ column, onPress }: { column: PkItem; onPress?: () => void }) {
  // PkItem is cast because the gear and the rate are read through Chance. A column without a rate
  // shows 0%.
  const chance = column as Chance;
  const { code, color } = gearOf(chance);
  return (
    <ColumnCard column={column} lines={2} onPress={onPress}>
      <View style={[styles.tag, !onPress && styles.small]}>
        <AwaitedPicture path={`orv-app/ai/tag_bg_${code}.png`} style={StyleSheet.absoluteFill} />
        <Text style={[styles.rate, { color }]}>{chance.success_rate ?? 0}%</Text>
      </View>
    </ColumnCard>
  );
}

/**
 * The small tag shrinks towards its upper left corner, from 66 by 18 to 52.8 by 14.4, so its left
 * edge stays at 4. Scaled from the centre it would drift inwards. The rate's left margin of 32
 * leaves 34 of the 66 for the number, clear of the left part of the picture.
 */
const styles = StyleSheet.create({
  tag: { position: 'absolute', top: 2, left: 4, width: 66, height: 18, pointerEvents: 'none' },
  small: { top: 4, transform: [{ scale: 0.8 }], transformOrigin: 'left top' },
  rate: { marginLeft: 32, fontSize: 11, lineHeight: 18, fontWeight: '600', textAlign: 'center' },
});
