/*
 * Draws one question from `popupDatas` as a card that fades in over the foot of the page. It keeps
 * no state of its own except the fade: a tap on an answer or on the cross goes straight to the
 * parent, which decides when the card goes. A new kind of question needs its distance in `ABOVE`
 * as well as its texts.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_IOS, PD_14, WIDTH } from '#/core/device/layout';
import { X } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { popupDatas } from './popupDatas';

/**
 * Any answer of any question, with its literal id and text as `popupDatas` has them.
 */
type Answer = (typeof popupDatas)[keyof typeof popupDatas]['answers'][number];

type Props = {
  type: keyof typeof popupDatas;
  onAnswer: (answer: Answer) => void;
  onClose: () => void;
};

/** Above the page's own bar at the bottom. */
const ABOVE = { case: IS_IOS ? 70 : 80, caseSquare: 60 };

/** The question with its answers, floating over the foot of the page. */
export function QuestionCard({ type, onAnswer, onClose }: Props) {
  // Added to the distance on iOS only: with an inset of 34, the card for `case` sits at 70 + 34 =
  // 104, elsewhere at 80.
  const insets = useSafeAreaInsets();
  const { title, answers } = popupDatas[type];
  const opacity = useSharedValue(0);
  // Runs once for each mount, since the shared value stays the same object. A parent that renders
  // again doesn't restart the fade.
  useEffect(() => opacity.set(withTiming(1, { duration: 500 })), [opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View
      style={[styles.card, { bottom: ABOVE[type] + (IS_IOS ? insets.bottom : 0) }, fade]}
    >
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Touchable aria-label="关闭" hitSlop={12} onPress={onClose}>
          <X size={18} color={colors.faint} />
        </Touchable>
      </View>
      <View style={styles.answers}>
        {answers.map((answer) => (
          <Touchable key={answer.id} onPress={() => onAnswer(answer)} style={styles.answer}>
            <Text style={styles.answerText}>{answer.text}</Text>
          </Touchable>
        ))}
      </View>
    </Animated.View>
  );
}

/**
 * Answers have a fixed width made for four in a row. On a screen 390 wide each gets (390 - 78) / 4
 * = 78, and the space left over is shared out between them.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: PD_14,
    right: PD_14,
    padding: 10,
    gap: 12,
    borderRadius: radii.l,
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px #1B3A6B2E',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 2 },
  title: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  answers: { flexDirection: 'row', justifyContent: 'space-between' },
  answer: {
    width: (WIDTH - 78) / 4,
    height: 32,
    borderRadius: 16,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brandSoft,
  },
  answerText: { fontSize: 12, lineHeight: 17, color: colors.brand },
});
