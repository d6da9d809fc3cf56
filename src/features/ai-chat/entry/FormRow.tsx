import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { ChevronDown } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

export const BOX_HEIGHT = 150;

type Props = {
  label: string;
  isRequired?: boolean;
  error?: string;
  /** What drops down from a row lies over the rows with less. */
  zIndex?: number;
  /** A box that scrolls hangs from it. */
  hasBox?: boolean;
  children: ReactNode;
};

export const FormRow = ({ label, isRequired, error, zIndex, hasBox, children }: Props) => (
  <View style={[styles.row, { zIndex }, hasBox && fieldStyles.aroundBox]}>
    <Text style={styles.star}>{isRequired ? '*' : ''}</Text>
    <Text style={styles.label}>{label}</Text>
    <View style={[styles.control, hasBox && fieldStyles.aroundBox]}>
      {children}
      {!!error && <Text style={styles.error}>{error}</Text>}
    </View>
  </View>
);

export const Arrow = () => (
  <View style={styles.arrow}>
    <ChevronDown size={16} color={colors.faint} />
  </View>
);

/** A value that looks like a field and takes no input. */
export const StillValue = ({ value, placeholder }: { value: string; placeholder: string }) => (
  <View style={[fieldStyles.field, styles.still]}>
    <Text numberOfLines={1} style={[fieldStyles.text, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
  </View>
);

export const fieldStyles = StyleSheet.create({
  field: {
    height: 40,
    paddingLeft: 12,
    paddingRight: 28,
    paddingVertical: 0,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  text: { fontSize: Math.min(14, adaptW(14)), color: colors.title },
  // Android scrolls nothing that lies outside its parents, so they reach around it without taking more room.
  aroundBox: {
    paddingBottom: BOX_HEIGHT + 4,
    marginBottom: -BOX_HEIGHT - 4,
    pointerEvents: 'box-none',
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { width: 9, fontSize: 14, lineHeight: 40, color: colors.danger },
  label: { width: 66, fontSize: 14, lineHeight: 40, fontWeight: '500', color: colors.title },
  control: { flex: 1 },
  error: { marginTop: 4, fontSize: 12, lineHeight: 17, color: colors.danger },
  arrow: { position: 'absolute', top: 12, right: 8, pointerEvents: 'none' },
  still: { justifyContent: 'center' },
  placeholder: { color: colors.faint },
});
