/*
 * Wraps a section's content in a white rounded box, with an optional row for the title above it.
 * The caller's style comes last and so overrides the box's own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';

type Props = {
  /**
   * Without a title the whole row is left out, and right with it, so whatever is to stand at the
   * right end needs a title too.
   */
  title?: string;
  /** At the right end of the title's row. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The white box of a detail page's section. */
export function SectionBox({ title, right, style, children }: Props) {
  return (
    <View style={[styles.box, style]}>
      {title !== undefined && (
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {right}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginBottom: spaces.s,
    padding: PD_14,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 26,
    marginBottom: 10,
  },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
});
