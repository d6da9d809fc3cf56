import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../layers/Layer';
import { useModalLock } from '../layers/useModalLock';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

type Props = {
  isVisible: boolean;
  title?: string;
  /** Without one the sheet holds no lock. */
  lockName?: string;
  onClose: () => void;
  onConfirm: () => void;
  children: ReactNode;
};

/** A sheet from the bottom under a bar of 取消 and 确定. */
export function BarSheet({ isVisible, title, lockName, onClose, onConfirm, children }: Props) {
  useModalLock(lockName ?? '', isVisible && lockName !== undefined);
  return (
    <Layer isOpen={isVisible} motion="rise" onBackdrop={onClose} onBack={onClose}>
      <View style={styles.sheet}>
        <View style={styles.bar}>
          <Touchable onPress={() => onClose()} style={styles.button}>
            <Text style={styles.cancel}>取消</Text>
          </Touchable>
          <Text style={styles.title}>{title}</Text>
          <Touchable onPress={() => onConfirm()} style={styles.button}>
            <Text style={styles.confirm}>确定</Text>
          </Touchable>
        </View>
        {children}
        <BottomSafeSpacer />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: radii.m,
    borderTopRightRadius: radii.m,
    backgroundColor: colors.white,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  button: { paddingHorizontal: 20, paddingVertical: 15 },
  title: { fontSize: 18, fontWeight: '500', color: colors.title },
  cancel: { fontSize: 16, lineHeight: 22, color: colors.text },
  confirm: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.brand },
});
