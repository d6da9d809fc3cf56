/*
 * Cuts the text to the characters revealed so far and draws that part as plain and bold runs.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '#/ui/text/Text';
import { boldRuns } from './thinkingLine';
import { useReveal } from './useReveal';

type Props = {
  text: string;
  /**
   * A phrase turns bold when its last character is typed, since it must stand whole.
   */
  boldTexts?: readonly string[];
  /** Between two characters. */
  delay: number;
  isLive: boolean;
  onComplete: () => void;
  style?: StyleProp<TextStyle>;
};

/** Types a text out. Each character draws only this anew. */
export function TypewriterText({ text, boldTexts = [], delay, isLive, onComplete, style }: Props) {
  // Spreading splits by code point, so no surrogate pair is cut. With "ab" and a delay of 30, "a"
  // shows at 30 ms, "ab" at 60, and onComplete follows at 90.
  const characters = [...text];
  // The first step shows nothing yet.
  const typed = useReveal(characters.length + 1, delay, isLive, onComplete) - 1;
  return (
    <Text style={style}>
      {boldRuns(characters.slice(0, typed).join(''), boldTexts).map((run) =>
        run.isBold ? (
          <Text key={run.start} style={styles.bold}>
            {run.text}
          </Text>
        ) : (
          run.text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: '700', color: '#000000' } });
