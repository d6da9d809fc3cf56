/*
 * Draws a square with the success rate above a pill that names the gear. The gear, derived from
 * the level, selects two colours: a strong one shared by the square and the pill's word, and a
 * pale one behind that word.
 */
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { colors } from '#/ui/theme';
import { gearOf, LEVEL_NAMES } from '../gears';
import type { Chance } from '../records';

const STRONG = { 1: colors.accent, 2: '#2089FD', 3: '#04C93F' };

type Props = {
  data: Chance;
  size?: number;
  /** The pale colour of 冲刺. */
  paleRush?: string;
};

/** The success rate over its gear. */
export function GearPosition({ data, size = 43, paleRush = '#FFF9DA' }: Props) {
  // Without a gear both colours and the word are left out, while the rate is still rendered.
  const gear = gearOf(data.level);
  const strong = gear && STRONG[gear];
  const pale = gear && { 1: paleRush, 2: '#E2EAFF', 3: '#D0FFDC' }[gear];
  const side = adaptW(size);
  return (
    <PlainView style={[styles.square, { width: side, height: side, backgroundColor: strong }]}>
      <PlainView style={styles.upper}>
        <PlainText style={styles.rate}>{data.success_rate}</PlainText>
      </PlainView>
      <PlainView style={[styles.pill, { backgroundColor: pale }]}>
        <PlainText style={[styles.word, { color: strong }]}>{gear && LEVEL_NAMES[gear]}</PlainText>
      </PlainView>
    </PlainView>
  );
}

/**
 * `upper` takes the height that the pill leaves: at size 43, before scaling, 3 of padding and 16
 * of pill leave 24 for the rate.
 */
const styles = createAdaptiveStyleSheet({
  square: { padding: 1.5, borderRadius: 4 },
  upper: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  rate: { fontSize: 14, fontWeight: '600', color: colors.white },
  pill: { height: 16, justifyContent: 'center', alignItems: 'center', borderRadius: 3 },
  word: { fontSize: 10, fontWeight: '500' },
});
