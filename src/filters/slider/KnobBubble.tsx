/*
 * Draws a knob's value above it and fixes the room that a slider leaves for it. One shared scale
 * drives both opacity and size, from `HIDDEN` at rest to 1 while the knob is held, so the bubble
 * fades and grows in one movement.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { IS_IOS } from '#/core/device/platform';
import { colors } from '#/ui/theme';
import { BubbleText } from './BubbleText';
import type { BubbleTextProps } from './BubbleTextProps';

/** While nobody holds the knob. */
export const HIDDEN = 0.01;

const TEXT_HEIGHT = 18;
/**
 * The gap under the bubble. On iOS the text's 18 and these 17 points fill the 35 of `BUBBLE_ROOM`
 * exactly, so raise both together.
 */
const LIFT = IS_IOS ? 17 : 2;
/** What a slider keeps free above its knobs. */
export const BUBBLE_ROOM = TEXT_HEIGHT + 17;

type Props = {
  text: BubbleTextProps['text'];
  scale: SharedValue<number>;
  textStyle?: StyleProp<TextStyle>;
};

/** The value of a knob, above it. */
export function KnobBubble({ text, scale, textStyle }: Props) {
  const style = useAnimatedStyle(() => ({
    opacity: scale.get(),
    transform: [{ scale: scale.get() }],
  }));
  return (
    <Animated.View aria-hidden style={[styles.bubble, style]}>
      <BubbleText text={text} style={[styles.text, textStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', bottom: '100%', marginBottom: LIFT, pointerEvents: 'none' },
  text: {
    width: 40,
    height: TEXT_HEIGHT,
    padding: 0,
    fontSize: 12,
    fontWeight: 'bold',
    textAlign: 'center',
    textAlignVertical: 'center',
    color: colors.white,
  },
});
