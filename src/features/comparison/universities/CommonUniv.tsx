/*
 * Lays out one comparison row as three fixed columns, with the title between the two schools'
 * cells. Callers pass ready-made nodes, and a side that has nothing to show gets a short dash.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CELL_WIDTH, LEFT, RIGHT, TITLE_WIDTH } from './sides';

/**
 * The fallback tests for falsy values, so a bare 0 or empty string also turns into the dash. Wrap
 * such a value in an element to have it shown.
 */
type Props = { title: string; leftData?: ReactNode; rightData?: ReactNode };

/** Stands for a missing value. */
export const Dash = () => <View style={styles.dash} />;

/** One row: what it is about in the middle, a school on either side. */
export const CommonUniv = ({ title, leftData, rightData }: Props) => (
  <View style={styles.row}>
    <View style={[styles.cell, styles.left]}>{leftData || <Dash />}</View>
    <Text style={styles.title}>{title}</Text>
    <View style={[styles.cell, styles.right]}>{rightData || <Dash />}</View>
  </View>
);

/**
 * A minimum height rather than a fixed one lets a cell grow with long content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 6 },
  cell: {
    width: CELL_WIDTH,
    minHeight: 42,
    justifyContent: 'center',
    gap: 5,
    padding: 10,
    borderRadius: radii.s,
  },
  left: { alignItems: 'flex-start', backgroundColor: LEFT.cell },
  right: { alignItems: 'flex-end', backgroundColor: RIGHT.cell },
  title: {
    width: TITLE_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 8,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: colors.faint,
  },
  dash: { width: 8, height: 1, backgroundColor: '#4F5153' },
});
