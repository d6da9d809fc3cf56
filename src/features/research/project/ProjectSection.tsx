import { StyleSheet, View, type ViewProps } from 'react-native';
import { adaptFontSize } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = Pick<ViewProps, 'onLayout' | 'children'> & { title: string; subTitle: string };

/** The pale English title shows on both sides of the Chinese one. */
export const ProjectSection = ({ title, subTitle, children, onLayout }: Props) => (
  <View onLayout={onLayout} style={styles.section}>
    <View style={styles.titles}>
      <Text aria-hidden style={[styles.words, styles.shadow]}>
        {subTitle.toUpperCase()}
      </Text>
      <Text role="heading" style={[styles.words, styles.title]}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: 24 },
  titles: { alignItems: 'center', marginBottom: 8 },
  words: { fontSize: adaptFontSize(16), lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  shadow: { position: 'absolute', left: 0, right: 0, color: '#D9E5FF' },
  title: { paddingHorizontal: 4, color: '#14295C', backgroundColor: colors.white },
});
