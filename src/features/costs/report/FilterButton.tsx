/*
 * Draws the pill that opens a filter's list: a one-line label and a small arrow in a single touch
 * target. The caller owns the open state; `isOpen` reaches only `aria-expanded`, so the pill looks
 * the same open or closed.
 */
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { CostPicture } from '../CostPicture';
import { palette } from '../palette';

type Props = { label: string; isOpen: boolean; onPress: () => void };

export const FilterButton = ({ label, isOpen, onPress }: Props) => (
  <Touchable
    aria-expanded={isOpen}
    hitSlop={{ top: 10, bottom: 10 }}
    onPress={onPress}
    style={styles.pill}
  >
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <FilterArrow />
  </Touchable>
);

export const FilterArrow = () => <CostPicture name="result_filterArrow" style={styles.arrow} />;

/**
 * `flexShrink` on both the pill and its label lets a long text be cut short instead of pushing the
 * arrow out.
 */
const styles = createAdaptiveStyleSheet({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: palette.yellow,
  },
  label: { flexShrink: 1, fontSize: 11, lineHeight: 16, fontWeight: '500', color: palette.ink },
  arrow: { width: 7, height: 4, marginLeft: 3 },
});
