/*
 * Draws one line with a tick box and keeps no state: the parent passes isChosen and changes it in
 * onPress, so the same row serves for a single programme and for choosing all.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = { label: string; isChosen: boolean; onPress: () => void };

export const CheckRow = ({ label, isChosen, onPress }: Props) => (
  <Touchable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    <View style={[styles.box, isChosen && styles.ticked]}>
      {isChosen && <Text style={styles.tick}>✓</Text>}
    </View>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Touchable>
);

/**
 * The row height of 40 is also ROW_HEIGHT in the sheet, which measures its list by it. Change both
 * together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  box: {
    width: 18,
    height: 18,
    marginRight: 10,
    borderWidth: 1,
    borderColor: '#C3C8D2',
    borderRadius: radii.s,
    justifyContent: 'center',
    alignItems: 'center',
  },
  ticked: { borderColor: colors.brand, backgroundColor: colors.brand },
  tick: { fontSize: 12, lineHeight: 16, fontWeight: '700', color: colors.white },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
});
