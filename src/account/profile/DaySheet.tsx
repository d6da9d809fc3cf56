/*
 * Lays a bar with a cancel and a confirm button over whatever picker comes as children. It keeps
 * no state: the backdrop, the back action and the cancel button all call onCancel, and the sheet
 * closes only when the caller lowers isVisible. Confirming carries no value, so the choice has to
 * be kept by whoever supplies the picker.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '#/ui/layers/Layer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  isVisible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
};

/** The frame of a picker that has no dialog of its own. */
export function DaySheet({ isVisible, onConfirm, onCancel, children }: Props) {
  // Follows isVisible, since the component can stay mounted while its sheet is hidden.
  useModalLock('day-picker-modal', isVisible);
  return (
    <Layer isOpen={isVisible} motion="rise" onBackdrop={onCancel} onBack={onCancel}>
      <View style={styles.sheet}>
        <View style={styles.bar}>
          <Touchable onPress={onCancel} style={styles.button}>
            <Text style={styles.cancel}>取消</Text>
          </Touchable>
          <Touchable onPress={onConfirm} style={styles.button}>
            <Text style={styles.confirm}>确定</Text>
          </Touchable>
        </View>
        {children}
        <BottomSafeSpacer />
      </View>
    </Layer>
  );
}

/**
 * The padding belongs to the buttons and not to the bar, so their pressable area reaches the
 * sheet's edge.
 */
const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: radii.m,
    borderTopRightRadius: radii.m,
    backgroundColor: colors.white,
  },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  button: { paddingHorizontal: 20, paddingVertical: 13 },
  cancel: { fontSize: 16, lineHeight: 22, color: colors.text },
  confirm: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.brand },
});
