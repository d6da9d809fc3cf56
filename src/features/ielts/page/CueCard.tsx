/*
 * Lays a task's text on a white card with a picture in the corner. The title is optional, and an
 * empty one leaves no gap.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from './Art';
import { tints } from './tints';

type Props = { title?: string; text: string; ornament: string };

/** The written task of Part 2. */
export const CueCard = ({ title, text, ornament }: Props) => (
  <View style={styles.card}>
    <Art name={ornament} size={48} style={styles.ornament} />
    {!!title && <Text style={styles.title}>{title}</Text>}
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The ornament is absolute, so it neither widens the card nor pushes the text. It is drawn first,
 * and long text runs over it.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    alignSelf: 'stretch',
    padding: 16,
    gap: 8,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  ornament: { position: 'absolute', right: 12, bottom: 10 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: tints.blue },
  text: { fontSize: 14, lineHeight: 22, color: colors.title },
});
