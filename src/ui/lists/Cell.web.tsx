import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import { paintHints } from '../paintHints';
import type { CellProps } from './Cell';

/** The toolkit's view looks for its place in the whole page, a frame later, which takes long while a list scrolls. */
export function Cell({ style, onLayout, children }: CellProps) {
  const ref = useRef<HTMLElement>(null);
  const report = useEffectEvent((cell: HTMLElement, { width, height }: DOMRectReadOnly) => {
    const layout = { x: cell.offsetLeft, y: cell.offsetTop, width, height };
    onLayout?.({ nativeEvent: { layout } } as LayoutChangeEvent);
  });
  useLayoutEffect(() => {
    const cell = ref.current;
    if (!cell) return;
    const observer = new ResizeObserver(([entry]) => {
      // On a covered page nothing has a size.
      if (entry?.contentRect.width) report(cell, entry.contentRect);
    });
    observer.observe(cell);
    return () => observer.disconnect();
  }, []);
  return element('div', { ref, style: [styles.cell, paintHints.apart, style], children });
}

const styles = StyleSheet.create({
  cell: { position: 'relative', display: 'flex', flexDirection: 'column', flexShrink: 0 },
});
