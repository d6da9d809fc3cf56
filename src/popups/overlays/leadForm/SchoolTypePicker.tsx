import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Wheel } from '#/ui/dialogs/Wheel';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { SCHOOL_TYPES, type School } from './leadRules';

type Type = School['schoolType'];
type Props = { layer: LayerControl; chosen: Type; onChoose: (type: Type) => void };

const LABELS = SCHOOL_TYPES.map(({ label }) => label);

/** Where the student's first degree is from. */
export const SchoolTypePicker = ({ layer, ...choice }: Props) => (
  <Layer isOpen={layer.isOpen} motion="rise" onBackdrop={layer.close} onBack={layer.close}>
    <Panel {...choice} onClose={layer.close} />
  </Layer>
);

/** It is made anew for every opening, and so starts at the current type. */
function Panel({ chosen, onChoose, onClose }: Omit<Props, 'layer'> & { onClose: () => void }) {
  const [row, setRow] = useState<number>(chosen);
  const confirm = () => {
    onChoose(row === 1 ? 1 : 0);
    onClose();
  };

  return (
    <View style={styles.panel}>
      <View style={styles.bar}>
        <Touchable onPress={onClose} style={styles.button}>
          <Text style={styles.cancel}>取消</Text>
        </Touchable>
        <Touchable onPress={confirm} style={styles.button}>
          <Text style={styles.confirm}>确定</Text>
        </Touchable>
      </View>
      <View>
        <Wheel options={LABELS} index={row} onIndex={setRow} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: 308,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { paddingHorizontal: 20, paddingVertical: 14 },
  cancel: { fontSize: 16, lineHeight: 22, color: colors.text },
  confirm: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.brand },
});
