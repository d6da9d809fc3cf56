/*
 * Lets the user pick one of several tabs. The choice lives with the caller: a press reports the
 * index, and the highlight moves only when `chosen` comes back changed.
 */
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from './Art';
import { tints } from './tints';

type Props = {
  tabs: readonly { name: string; icon?: string }[];
  /**
   * An index into `tabs`. One outside the range highlights none.
   */
  chosen: number;
  onChoose: (index: number) => void;
  /** Fits into a title row. */
  isSmall?: boolean;
  /** Of the chosen tab's name. */
  color?: string;
};

/** Of all tabs together. They don't grow to it: phones would then stretch the pill as far as there is room. */
const LEAST_WIDTH = adaptW(232);

/** A few tabs on a pale pill. */
export function Segments({ tabs, chosen, onChoose, isSmall, color = tints.blue }: Props) {
  // Tabs share the least width evenly: two get half of it each, four a quarter, and a longer name
  // may still widen its own. Small tabs skip this and are as wide as their content. The chosen
  // tab's styles come last in their lists, since later entries win.
  return (
    <View role="tablist" style={[styles.pill, isSmall && styles.smallPill]}>
      {tabs.map(({ name, icon }, index) => (
        <Touchable
          key={name}
          role="tab"
          aria-selected={index === chosen}
          onPress={() => onChoose(index)}
          style={[
            styles.tab,
            isSmall ? styles.smallTab : { minWidth: LEAST_WIDTH / tabs.length },
            index === chosen && styles.chosenTab,
          ]}
        >
          {!!icon && <Art name={icon} size={isSmall ? 12 : 16} />}
          <Text
            style={[
              styles.name,
              isSmall && styles.smallName,
              index === chosen && { color, fontWeight: '600' },
            ]}
          >
            {name}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * A tab of 28 with 4 of padding on both sides makes a pill 36 high, so its radius of 18 is exactly
 * half, as 14 is for the tab.
 */
const styles = createAdaptiveStyleSheet({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    padding: 4,
    borderRadius: 18,
    backgroundColor: tints.pale,
  },
  smallPill: { padding: 2 },
  tab: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 18,
    borderRadius: 14,
  },
  smallTab: { height: 24, paddingHorizontal: 8 },
  chosenTab: { backgroundColor: colors.white },
  name: { fontSize: 14, color: colors.faint },
  smallName: { fontSize: 12 },
});
