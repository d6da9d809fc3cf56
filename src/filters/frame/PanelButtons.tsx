/*
 * Draws the two buttons under a panel and passes their presses on; emptying or applying the choice
 * is the caller's work. All sizes that belong to the design are multiplied by the panel kind's
 * `unit`, and the confirm button takes that kind's blue.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePanelKind } from './PanelKind';

type Props = {
  onCancel: () => void;
  onConfirm: () => void;
  confirmText: string;
  cancelText?: string;
  /** Both buttons are equally wide. */
  isEven?: boolean;
};

/** The foot of a panel: empty it, or take it over. */
export function PanelButtons({
  onCancel,
  onConfirm,
  confirmText,
  cancelText = '重置',
  isEven,
}: Props) {
  const { blue, unit } = usePanelKind();
  // With a unit of 1 the buttons are 44 high in a bar of 64, the same 64 that `useBodyHeight`
  // leaves free under the options. The reset button is 132 wide and the other fills the rest; with
  // `isEven` both stretch alike.
  const size = { height: 44 * unit, borderRadius: 6 * unit };
  return (
    <View style={[styles.bar, { height: 64 * unit, paddingHorizontal: 14 * unit, gap: 10 * unit }]}>
      <Touchable
        onPress={onCancel}
        style={[styles.button, styles.reset, size, isEven ? styles.confirm : { width: 132 * unit }]}
      >
        <Text style={[styles.text, { fontSize: 15 * unit }]}>{cancelText}</Text>
      </Touchable>
      <Touchable
        onPress={onConfirm}
        style={[styles.button, styles.confirm, size, { backgroundColor: blue }]}
      >
        <Text numberOfLines={1} style={[styles.text, styles.white, { fontSize: 15 * unit }]}>
          {confirmText}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  button: { justifyContent: 'center', alignItems: 'center' },
  reset: { borderWidth: 1, borderColor: '#D5D9E0' },
  confirm: { flex: 1 },
  text: { color: '#4A4E54' },
  white: { fontWeight: '500', color: colors.white },
});
