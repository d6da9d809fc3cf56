import { TextInput } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { BubbleTextProps } from './BubbleTextProps';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** A text that changes on the display thread. Only an input field can show one. */
export function BubbleText({ text, style }: BubbleTextProps) {
  const animatedProps = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }));
  return (
    <AnimatedTextInput
      animatedProps={animatedProps}
      editable={false}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      style={style}
    />
  );
}
