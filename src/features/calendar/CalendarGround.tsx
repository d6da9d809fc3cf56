/*
 * Draws a calendar page: a transparent header with the title, then the children, over a gradient
 * that has faded into the page colour 45% of the way along.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { colors } from '#/ui/theme';

export const CalendarGround = ({ title, children }: { title: string; children: ReactNode }) => (
  <LinearGradient colors={['#D6E5FF', colors.page]} locations={[0, 0.45]} style={styles.page}>
    <CustomHeader title={title} style={styles.header} />
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({ page: { flex: 1 }, header: { backgroundColor: 'transparent' } });
