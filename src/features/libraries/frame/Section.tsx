/*
 * Gives detail pages their titled white panels and the plain paragraphs inside them. `onLayout`
 * sits on the outer View, so a listener measures the whole panel, with its title and padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * `style` is applied after the panel's own and can override it.
 */
type Props = Pick<ViewProps, 'onLayout' | 'style'> & { title: string; children?: ReactNode };

/** A white panel of a post or a competition. */
export const Section = ({ title, children, style, onLayout }: Props) => (
  <View onLayout={onLayout} style={[styles.panel, style]}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Renders its Text even for null, so a caller who wants no paragraph must leave it out.
 */
export const Paragraph = ({ text }: { text?: string | null }) => (
  <Text style={styles.paragraph}>{text}</Text>
);

const styles = StyleSheet.create({
  panel: { gap: 10, marginTop: 10, padding: PD_20, backgroundColor: colors.white },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
  paragraph: { fontSize: 14, lineHeight: 24, color: colors.text },
});
