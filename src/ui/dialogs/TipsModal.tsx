/*
 * Puts a scrolling text and one button into a `BaseModal`. It keeps no state: both ways out only
 * call `onClose`, and the sheet stays until the caller sets `modalVisible` to false.
 */
import { ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { BaseModal } from './BaseModal';

type Props = {
  modalVisible: boolean;
  /** True when the sheet was dismissed, false when its button was pressed. */
  onClose: (isDismissed: boolean) => void;
  title?: string;
  desc?: string;
  textStyle?: TextStyle;
  ok?: string;
  lockName?: string;
};

/** Explains something in a few lines, or in many. */
export function TipsModal({
  modalVisible,
  onClose,
  title,
  desc,
  textStyle,
  ok = '确认',
  lockName = 'tips-modal',
}: Props) {
  // The modal's own close is turned into `onClose(true)`. The button calls `onClose(false)`
  // directly, so one press reports once.
  return (
    <BaseModal
      isVisible={modalVisible}
      title={title}
      lockName={lockName}
      onClose={() => onClose(true)}
    >
      <View style={styles.panel}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.area}>
          <Text style={[styles.text, textStyle]}>{desc}</Text>
        </ScrollView>
        <Touchable onPress={() => onClose(false)} style={styles.button}>
          <Text style={styles.label}>{ok}</Text>
        </Touchable>
      </View>
    </BaseModal>
  );
}

/**
 * `flexGrow: 0` keeps the text area as high as its text, between 60 and 400. With lines of 22.5,
 * 17 of them (382.5) fit; from the 18th (405) on it scrolls.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, paddingHorizontal: PD_14 },
  area: { flexGrow: 0, minHeight: 60, maxHeight: 400 },
  text: { fontSize: 16, lineHeight: 22.5, color: colors.text },
  button: {
    height: 44,
    marginTop: 10,
    marginBottom: 20,
    borderRadius: 4,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});
