import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { texts } from '../texts';

type Props = {
  label: string;
  /** Without one there is no row. */
  children?: ReactNode;
  numberOfLines?: number;
  /** Of both texts, on a ground of another colour than white. */
  style?: StyleProp<TextStyle>;
};

/** What a case says of its student, in one row. */
export function CaseFact({ label, children, numberOfLines, style }: Props) {
  if (!children) return null;
  return (
    <View style={styles.row}>
      <Text style={[styles.label, style]}>{label}</Text>
      <Text numberOfLines={numberOfLines} style={[styles.value, style]}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  label: { ...texts.body, width: adaptW(50), color: colors.faint },
  value: { ...texts.body, flex: 1, color: colors.title },
});
