import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { CellFrameProps } from './CellFrame';

/** The toolkit would also look for the card's place in the page, which takes long while a list scrolls. */
export function CellFrame({ minHeight, onHeight, children }: CellFrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  const report = useEffectEvent(onHeight);
  useLayoutEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      if (entry) report(entry.contentRect.height);
    });
    if (frame.current) observer.observe(frame.current);
    return () => observer.disconnect();
  }, []);
  return (
    // Nothing in a card moves what is around it. Told so, the browser lays out less while the list grows.
    <div ref={frame} style={{ contain: 'content', flexShrink: 0, minHeight }}>
      {children}
    </div>
  );
}
