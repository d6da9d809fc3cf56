import { lazy, Suspense } from 'react';
import type { HtmlContentProps } from './HtmlContent';

/** The parser is large and only some pages need it. */
const HtmlContent = lazy(async () => ({ default: (await import('./HtmlContent')).HtmlContent }));

/**
 * The server's HTML as native text and pictures. Its records of styles are compared by identity: keep them
 * outside the component.
 */
export function HtmlView(props: HtmlContentProps) {
  return (
    <Suspense fallback={null}>
      <HtmlContent {...props} />
    </Suspense>
  );
}
