/*
 * Draws one debugging action as a row with icon, title, optional value and chevron, and sends
 * whatever goes wrong in the action to the crash reporter.
 */
import { StyleSheet } from 'react-native';
import { crashReporter } from '#/core/crashes/crashReporter';
import { PD_20 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import type { DebugEntry } from './debugGroups';

export function DebugRow({ icon: Icon, title, value, isApart, onPress }: DebugEntry) {
  // The async wrapper turns a synchronous throw into a rejection, so the one `catch` below covers
  // plain and async actions alike. Calling `onPress` directly would let a synchronous throw escape
  // it.
  const run = async () => onPress();
  return (
    <Touchable
      onPress={() => void run().catch(crashReporter.captureException)}
      style={[styles.row, isApart && styles.apart]}
    >
      <Icon size={18} color={colors.brand} />
      <Text style={styles.title}>{title}</Text>
      {value !== undefined && <Text style={styles.value}>{value}</Text>}
      <ChevronRight size={16} color={colors.faint} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    minHeight: 48,
    paddingHorizontal: PD_20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  apart: { marginTop: spaces.s },
  title: { flex: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  value: { fontSize: 13, lineHeight: 18, color: colors.faint },
});
