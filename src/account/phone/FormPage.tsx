/*
 * Lays out an account form in two layers: the picture fills the whole page, and the header and the
 * fields lie over it. The header stands outside the scroll view and stays in place while the title
 * and the fields scroll.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { FormScene } from './FormScene';

type Props = { header: ReactNode; title: string; children: ReactNode };

/** A few lines to fill in, over a picture. Touches beside them close the keyboard. */
export function FormPage({ header, title, children }: Props) {
  // Later siblings are drawn over earlier ones, so the scene has to come first.
  return (
    <View style={styles.page}>
      <View style={StyleSheet.absoluteFill}>
        <FormScene />
      </View>
      {header}
      <FormScrollView alwaysBounceVertical={false} contentContainerStyle={styles.form}>
        <Text style={styles.title}>{title}</Text>
        {children}
      </FormScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  form: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 24 },
  title: {
    marginBottom: 28,
    fontSize: 28,
    lineHeight: 39,
    fontWeight: '700',
    color: colors.title,
  },
});
