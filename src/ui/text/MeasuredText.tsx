import type { MeasuredTextProps } from './MeasuredTextProps';
import { Text } from './Text';

/** A text that tells how it was broken into lines. It can hold further texts with styles of their own. */
export function MeasuredText({ onLines, ...props }: MeasuredTextProps) {
  return (
    <Text
      {...props}
      onTextLayout={({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text))}
    />
  );
}
