/*
 * Shows the chosen programmes as removable chips above the button that starts the comparison. It
 * holds no state: the chips and the count on the button both come from the selection it is given.
 */
import { StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { X } from '#/ui/icons';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Choice } from './selection';

type Props = {
  /**
   * Drawn in the order given, which for the picker is the order of choosing. The ids must be
   * unique, as they are the keys.
   */
  selection: readonly Choice[];
  /**
   * The picker passes its toggle here. A chip stands for a chosen programme, so toggling it takes
   * it away.
   */
  onRemove: (choice: Choice) => void;
  /**
   * It can be called with nothing chosen, since the button is never disabled. The caller has to
   * answer that case.
   */
  onCompare: () => void;
};

export const SelectionPanel = ({ selection, onRemove, onCompare }: Props) => (
  <View style={styles.panel}>
    <ShadowTop />
    <View style={styles.content}>
      {selection.map((choice) => (
        <View key={choice.id} style={styles.chip}>
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.major}>
              {choice.major_cname}
            </Text>
            <Text numberOfLines={1} style={styles.university}>
              {choice.univ_name}
            </Text>
          </View>
          <Touchable aria-label="移除" onPress={() => onRemove(choice)} style={styles.remove}>
            <X size={14} color={colors.faint} />
          </Touchable>
        </View>
      ))}
      <Touchable onPress={() => onCompare()} style={styles.button}>
        <Text style={styles.label}>{`开始对比（${selection.length}）`}</Text>
      </Touchable>
    </View>
    <BottomSafeSpacer />
  </View>
);

/**
 * Two chips and the gap of 8 fill a row, and rounding down keeps the second from wrapping. With a
 * WIDTH of 375 and a PD_14 of 14, a chip is 169, and 2 * 169 + 8 = 346 fits into 347. The full
 * width puts the button on a line of its own.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white },
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: PD_14,
    paddingVertical: 10,
  },
  chip: {
    width: Math.floor((WIDTH - 2 * PD_14 - 8) / 2),
    flexDirection: 'row',
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  names: { flex: 1, paddingLeft: 10, paddingVertical: 5 },
  major: { fontSize: 13, lineHeight: 18, fontWeight: '500', color: colors.title },
  university: { fontSize: 11, lineHeight: 15, color: colors.faint },
  remove: { justifyContent: 'center', paddingHorizontal: 10 },
  button: {
    width: '100%',
    height: 47,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.s,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 17, lineHeight: 24, color: colors.white },
});
