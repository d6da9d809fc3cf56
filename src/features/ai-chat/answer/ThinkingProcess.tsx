/*
 * Types out the assistant's thinking one line after another, then hands over to the result. A
 * short pause starts the first line, and each finished line starts the next by raising a counter.
 * Lines before the counter's last one stand whole, and later ones aren't mounted yet. When it
 * isn't live, the lines stand complete at once and no callback fires.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ChevronUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { TypewriterText } from './TypewriterText';
import type { ThinkingLine } from './thinkingLine';
import { useReveal } from './useReveal';

const ENTRANCE = 50;

type Props = { lines: readonly ThinkingLine[]; isLive: boolean; handleShowResult: () => void };

/** Stands where the answer will. */
export const Thinking = () => (
  <View style={styles.header}>
    <Text style={styles.text}>思考中...</Text>
  </View>
);

/** What the assistant thinks before it answers, line by line. Folded away, it goes on thinking. */
export function ThinkingProcess({ lines, isLive, handleShowResult }: Props) {
  // How many lines have begun. The line at started - 1 is the one being typed.
  const [started, setStarted] = useState(0);
  const [isFolded, setFolded] = useState(false);
  // Used purely as a timer: with a count of 1 it calls back once, 50 ms after going live, and the
  // returned number isn't needed.
  useReveal(1, ENTRANCE, isLive, () => setStarted(1));

  // With three lines, the first two completions raise started to 2 and 3, and the third calls
  // handleShowResult.
  const next = () => (started < lines.length ? setStarted(started + 1) : handleShowResult());
  return (
    <View>
      <Touchable
        aria-expanded={!isFolded}
        onPress={() => setFolded(!isFolded)}
        style={styles.header}
      >
        <Text style={styles.text}>{isLive ? '思考中...' : '思考过程'}</Text>
        <Animated.View
          style={{
            transform: [{ rotate: isFolded ? '-180deg' : '0deg' }],
            transitionProperty: 'transform',
            transitionDuration: 500,
          }}
        >
          <ChevronUp size={18} strokeWidth={1.5} color={colors.faint} />
        </Animated.View>
      </Touchable>
      <View style={[styles.lines, isFolded && styles.folded]}>
        {(isLive ? lines.slice(0, started) : lines).map((line, index) => (
          <TypewriterText
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
            key={index}
            {...line}
            delay={30}
            isLive={isLive && index === started - 1}
            onComplete={next}
            style={styles.text}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Folding uses display none instead of unmounting: the typing state survives, and onComplete still
 * leads on to the next line while nothing is visible.
 */
const styles = createAdaptiveStyleSheet({
  header: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  lines: { gap: 20, marginBottom: 12, paddingLeft: 10, borderLeftWidth: 1, borderColor: '#C5CFE0' },
  folded: { display: 'none' },
  text: { fontSize: 12, lineHeight: 20.5, color: '#666E7D' },
});
