/*
 * Draws the head used by both the form and the list, with two lines of text on the left and the
 * mascot on the right. The mascot takes its width as a prop and not from the adaptive sheet, so
 * adaptW is applied to it by hand.
 */
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Mascot } from '../AiPage';

export const HeaderArt = ({ title, line }: { title: string; line: string }) => (
  <View style={styles.art}>
    <View style={styles.words}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.line}>{line}</Text>
    </View>
    <Mascot width={adaptW(76)} />
  </View>
);

const styles = createAdaptiveStyleSheet({
  art: { height: 104, flexDirection: 'row', paddingLeft: 8, paddingRight: 20 },
  words: { flex: 1, justifyContent: 'center', gap: 6 },
  title: { fontSize: 24, lineHeight: 33, fontWeight: '700', color: '#17357A' },
  line: { fontSize: 13, lineHeight: 18, color: colors.text },
});
