/*
 * Gives LinkRow the measures and hairline of the settings list. The caller's style comes last in
 * the array, so a height of 86 there wins over the 55 here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '#/ui/theme';
import { LinkRow } from '../settings/LinkRow';

type Props = {
  title: string;
  right?: ReactNode;
  hasArrow?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const UserSettingCell = ({ style, ...row }: Props) => (
  <LinkRow {...row} style={[styles.row, style]} />
);

const styles = StyleSheet.create({
  row: {
    height: 55,
    paddingHorizontal: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
});
