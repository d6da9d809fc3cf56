import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { renderHighlightedText } from './renderHighlightedText';

type Props = { text: string; icon: 'case-count' | 'status'; marksDigits?: boolean };

/** One of the notes that the server writes under a programme. */
export const ProgrammeNote = ({ text, icon, marksDigits = false }: Props) => (
  <PlainView style={styles.line}>
    <Picture source={contentUrl(`orv-app/univ-list/icon-major-${icon}.png`)} style={styles.icon} />
    {marksDigits ? (
      renderHighlightedText(text)
    ) : (
      <PlainText numberOfLines={1} style={styles.text}>
        {text}
      </PlainText>
    )}
  </PlainView>
);

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1, fontSize: 11, lineHeight: 18, color: '#2C2D2E' },
});
