import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import type { MeasuredTextProps } from './MeasuredTextProps';
import { readLines } from './readLines.web';
import { Text } from './Text';

/** The toolkit tells nothing of lines in browsers, so they are read from the page. */
export function MeasuredText({ onLines, ...props }: MeasuredTextProps) {
  const ref = useRef<HostInstance>(null);
  const reported = useRef('');

  const report = () => {
    const element: unknown = ref.current;
    // Under another screen it has no box, which says nothing of its lines.
    if (!(element instanceof HTMLElement) || element.getClientRects().length === 0) return;
    const lines = readLines(element);
    const all = lines.join('\n');
    if (all === reported.current) return;
    reported.current = all;
    onLines(lines);
  };

  // Another text can have the size of the one before, of which `onLayout` says nothing.
  const reportText = useEffectEvent(report);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is all that counts
  useLayoutEffect(() => reportText(), [props.children]);

  return (
    <Text
      {...props}
      ref={ref}
      onLayout={(event) => {
        props.onLayout?.(event);
        report();
      }}
    />
  );
}
