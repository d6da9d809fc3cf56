/*
 * Renders a section's title with the heading role, which lets screen readers announce it as one.
 */
import { StyleSheet } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** Over a section of a long page. */
export const Heading = ({ children }: { children?: string | null }) => (
  <Text role="heading" style={styles.heading}>
    {children}
  </Text>
);

/**
 * With 24 above and 10 below, the title stands nearer to the section that it opens.
 */
const styles = StyleSheet.create({
  heading: {
    paddingTop: 24,
    paddingBottom: 10,
    paddingHorizontal: PD_20,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    color: colors.title,
  },
});
