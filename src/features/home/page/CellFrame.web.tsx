import { type CSSProperties, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { CellFrameProps } from './CellFrame';

/** The toolkit would also look for the card's place in the page, which takes long while a list scrolls. */
export function CellFrame({ minHeight, onHeight, children }: CellFrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  const report = useEffectEvent(onHeight);
  useLayoutEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      // On a covered page nothing has a size.
      if (entry?.contentRect.width) report(entry.contentRect.height);
    });
    if (frame.current) observer.observe(frame.current);
    return () => observer.disconnect();
  }, []);
  return (
    <div ref={frame} style={{ ...APART, minHeight }}>
      {children}
    </div>
  );
}

const APART: CSSProperties = {
  flexShrink: 0,
  // Nothing in a card moves what is around it. Told so, the browser lays out less while the list grows.
  contain: 'content',
  // And with this it looks for what lies under the pointer in one card, not in all.
  transform: 'translate(0)',
};
