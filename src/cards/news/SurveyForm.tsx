/*
 * Shows a question with ten scores and sends the tapped one through the `save` it was given. The
 * form keeps the marked score and tells the student how the request ended; what happens after a
 * success is left to `onSaved`, with which `SurveyCard` takes the form away. An answer that
 * arrives in another session is dropped.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ApiResponse } from '#/api/types';
import { contentUrl } from '#/core/addresses/contentUrl';
import { BASE_COLOR, BaseStyle } from '#/core/device/layout';
import { watchSession } from '#/core/state/inThisSession';
import { toast } from '#/core/toast/toast';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { texts } from '../texts';
import { CARD_GAP, cardFrame } from './cardFrame';

/**
 * Runs from 1 to 10, which leaves 0 free to mean that nothing is chosen yet.
 */
const SCORES = Array.from({ length: 10 }, (_, index) => index + 1);
const UNHAPPY = { uri: contentUrl('orv-app/common/verydissatisfied.png') };
const HAPPY = { uri: contentUrl('orv-app/common/verysatisfied.png') };

type Props = {
  question: string;
  /**
   * Has to resolve with a `code`: 0 counts as saved, any other value as refused.
   */
  save: (score: number) => Promise<ApiResponse>;
  onSaved: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Asks for a score from 1 to 10. After a refusal the student may try again. */
export function SurveyForm({ question, save, onSaved, style }: Props) {
  const [chosen, setChosen] = useState(0);

  // The score is marked before the request, so the tap shows at once. It stays marked after a
  // refusal, and another tap sends again.
  const send = async (score: number) => {
    setChosen(score);
    // Has to be taken before the wait, so that it remembers the session in which the score was
    // given.
    const isSameStudent = watchSession();
    const { code } = await save(score);
    // Neither a message nor `onSaved` may reach a student who didn't give this score.
    if (!isSameStudent()) return;
    if (code !== 0) {
      toast.error('提交失败');
      return;
    }
    toast.info('感谢您的反馈');
    onSaved();
  };

  // The caller's style comes last and so wins over the card's own.
  return (
    <View style={[cardFrame, styles.card, style]}>
      <Text style={[BaseStyle.f16, BaseStyle.w5, styles.question]}>{question}</Text>
      <View style={styles.ends}>
        <CacheImage source={UNHAPPY} style={styles.face} />
        <Text style={[texts.body, styles.unhappy]}>非常不满意</Text>
        <Text style={texts.body}>非常满意</Text>
        <CacheImage source={HAPPY} style={styles.face} />
      </View>
      <View style={styles.scores}>
        {SCORES.map((score) => {
          const isChosen = score === chosen;
          return (
            <Touchable
              key={score}
              aria-selected={isChosen}
              onPress={() => void send(score)}
              style={[styles.score, isChosen && styles.chosen]}
            >
              <Text style={[texts.body, isChosen && styles.chosenText]}>{score}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Ten boxes of 27 need 270 in width; on a narrower row they shrink. Their transparent border keeps
 * its place, so choosing a score changes colours but not sizes.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: CARD_GAP,
    paddingVertical: 16,
    backgroundImage: 'linear-gradient(#FFF3E6, #FFFFFF)',
  },
  question: { color: colors.title },
  ends: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  face: { width: 18, height: 18 },
  unhappy: { flex: 1 },
  scores: { flexDirection: 'row', justifyContent: 'space-between' },
  score: {
    width: 27,
    flexShrink: 1,
    height: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radii.s,
    backgroundColor: '#F2F3F5',
  },
  chosen: { borderColor: BASE_COLOR },
  chosenText: { color: BASE_COLOR },
});
