/*
 * Centres a title between two short lines that fade out away from it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** Stands over recommendations. */
export const RuledTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={[styles.rule, styles.left]} />
    <Text style={styles.title}>{title}</Text>
    <View style={[styles.rule, styles.right]} />
  </View>
);

/**
 * `B8BFCC00` is the same grey with zero alpha. The left gradient starts with it and the right one
 * ends with it, so both lines are solid next to the title.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 10,
    height: 44,
  },
  title: { fontSize: 13, lineHeight: 18, color: colors.text },
  rule: { width: 44, height: 1 },
  left: { backgroundImage: 'linear-gradient(90deg, #B8BFCC00, #B8BFCC)' },
  right: { backgroundImage: 'linear-gradient(90deg, #B8BFCC, #B8BFCC00)' },
});
