/*
 * Draws a square badge with a success rate in its middle and the gear's label in a strip along its
 * foot. The gear decides the colours; a rate that is null or absent reads 0%.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { gearOf } from './gears';
import type { Chance } from './records';
import { useIsWhite } from './useIsWhite';

/** A programme's chance and gear. */
export const GearPosition = observer(function GearPosition({ data }: { data: Chance }) {
  // Without the caption the rate gets a top margin of 8 instead, so that it doesn't stick to the
  // upper edge.
  const hasCaption = useIsWhite();
  // One colour is both the badge's ground and the strip's text, with the light one behind that
  // text.
  const { label, color, light } = gearOf(data);
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      {hasCaption && <Text style={styles.caption}>成功率</Text>}
      <Text style={[styles.rate, !hasCaption && styles.alone]}>{data.success_rate ?? 0}%</Text>
      <Text style={[styles.strip, { color, backgroundColor: light }]}>{label}</Text>
    </View>
  );
});

/**
 * The heights fit exactly: caption 2 + 10 and rate 14 end at 26, where the strip begins (41 - 1 -
 * 14). A larger font or line height makes them overlap.
 */
const styles = createAdaptiveStyleSheet({
  badge: { width: 41, height: 41, alignItems: 'center', borderRadius: radii.s },
  caption: { marginTop: 2, fontSize: 8, lineHeight: 10, color: colors.white },
  rate: { fontSize: 12, lineHeight: 14, fontWeight: '600', color: colors.white },
  alone: { marginTop: 8 },
  strip: {
    position: 'absolute',
    bottom: 1,
    width: 39,
    overflow: 'hidden',
    borderRadius: radii.s,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
  },
});
