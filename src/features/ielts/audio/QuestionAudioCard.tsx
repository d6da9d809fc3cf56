/*
 * Shows a picture that plays or pauses a recorded question and, beside it, either a progress strip
 * with the length or the question's text. Playback comes from `usePlayback`, while the choice
 * between strip and text is local state that begins with the strip. Swapping them doesn't touch
 * the playback. The strip reads the position from the store itself, so the card passes it no
 * progress.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art, Backdrop } from '../page/Art';
import { ProgressStrip } from './ProgressStrip';
import { durationLabel } from './timeTexts';
import { usePlayback } from './usePlayback';

type Props = {
  uri?: string | null;
  /** Seconds. */
  duration?: number | null;
  origintext: string;
  /** The text is shown or hidden. */
  onPress: () => void;
  /**
   * Handed to `usePlayback` in the place where `AudioBar` hands over its `playerLog`; the card
   * doesn't call it by itself.
   */
  onPressPlay: () => void;
};

/** The examiner's question: to hear, or to read. */
export const QuestionAudioCard = observer(function QuestionAudioCard({
  uri,
  duration,
  origintext,
  onPress,
  onPressPlay,
}: Props) {
  // The strip is given `isCurrent` and not `isPlaying`: it drops to 0 when its flag is false, so a
  // pause would empty it.
  const { isCurrent, isPlaying, toggle } = usePlayback(uri, onPressPlay);
  const [showsText, setShowsText] = useState(false);
  // Reports the press both on showing and on hiding, without telling the host which of them it
  // was.
  const toggleText = () => {
    onPress();
    setShowsText(!showsText);
  };

  return (
    <View style={styles.card}>
      <Touchable
        aria-label={isPlaying ? '暂停题目' : '播放题目'}
        onPress={toggle}
        style={styles.cover}
      >
        <Backdrop name="topic-avater.png" fit="cover" />
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Art name={isPlaying ? 'part1-pause.png' : 'part1-play.png'} size={28} />
        </View>
      </Touchable>
      {showsText ? (
        <ScrollView nestedScrollEnabled style={styles.reader} contentContainerStyle={styles.page}>
          <Text style={styles.text}>{origintext}</Text>
        </ScrollView>
      ) : (
        <>
          <ProgressStrip
            stencil="assets/play_wave.png?t=123"
            isCurrent={isCurrent}
            style={styles.strip}
          />
          <Text style={styles.label}>{durationLabel(duration)}</Text>
        </>
      )}
      <Touchable
        aria-label={showsText ? '隐藏原文' : '显示原文'}
        onPress={toggleText}
        style={styles.toggle}
      >
        <Art name={showsText ? 'notsee.png' : 'cansee.png'} size={20} />
      </Touchable>
    </View>
  );
});

/**
 * Card, cover and reader share the height of 57, so the row keeps its size when the text replaces
 * the strip. The page's `minHeight` centres a short text, and a longer one scrolls.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 57,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  cover: { width: 57, height: 57, marginRight: 12 },
  veil: { justifyContent: 'center', alignItems: 'center', backgroundColor: '#0000004D' },
  strip: { flex: 1, height: 30 },
  label: { marginLeft: 10, fontSize: 13, fontVariant: ['tabular-nums'], color: colors.text },
  reader: { flex: 1, height: 57 },
  page: { minHeight: 57, paddingVertical: 4, justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 19, color: colors.title },
  toggle: { width: 40, height: 40, marginRight: 4, justifyContent: 'center', alignItems: 'center' },
});
