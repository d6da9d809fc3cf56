/*
 * Shows the member's contribution value and how far the next level is. All figures come ready in
 * the standing, and its ascent decides two things together: with one there is a bar between both
 * level names and a line with what is still missing, without one the bar is gone and the line says
 * that the highest level is reached.
 */
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20, WIDTH } from '#/core/device/layout';
import { numberFormat } from '#/core/text/numberFormat';
import { ProgressBar } from '#/ui/ProgressBar';
import { Text } from '#/ui/text/Text';
import { radii, spaces } from '#/ui/theme';
import { night } from './night';
import type { Standing } from './standing';

/**
 * The bar leaves 130 for the names and edges: 190 wide on a screen of 320, and 230 from a width of
 * 360 on.
 */
export function ContributionCard({ standing: { current, value, ascent } }: { standing: Standing }) {
  return (
    <View style={styles.card}>
      <Text style={styles.note}>我的贡献值</Text>
      <Text style={styles.value}>{numberFormat(value)}</Text>
      {ascent && (
        <View style={[BaseStyle.row, styles.bar]}>
          <Text style={styles.level}>{current.name}</Text>
          <ProgressBar value={ascent.progress} width={Math.min(230, WIDTH - 130)} />
          <Text style={styles.level}>{ascent.to}</Text>
        </View>
      )}
      <Text style={styles.note}>
        {ascent
          ? `还需要${numberFormat(ascent.remaining)}贡献值可升级`
          : '已达到最高等级V5王者会员'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 6,
    marginHorizontal: PD_20,
    paddingVertical: PD_20,
    borderRadius: radii.l,
    backgroundColor: night.card,
  },
  note: { fontSize: 13, lineHeight: 18, color: night.faint },
  value: { fontSize: 32, lineHeight: 40, fontWeight: '700', color: night.gold },
  bar: { gap: spaces.xs },
  level: { fontSize: 13, fontWeight: '600', color: night.gold },
});
