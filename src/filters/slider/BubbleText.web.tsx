import { type ComponentRef, useRef } from 'react';
import { TextInput } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { BubbleTextProps } from './BubbleTextProps';

/** In browsers the field is an element of the page, which takes its text itself. */
export function BubbleText({ text, style }: BubbleTextProps) {
  const ref = useRef<ComponentRef<typeof TextInput>>(null);
  useAnimatedReaction(
    () => text.get(),
    (shown) => {
      const field: unknown = ref.current;
      if (field instanceof HTMLInputElement) field.value = shown;
    },
  );
  return <TextInput ref={ref} editable={false} style={style} />;
}
