import { useState } from 'react';

/** Beyond this offset a page's own heading has left the screen. */
const HEADING_GONE = 80;

/** The title of a detail page's header, and what hears the page's offset. */
export function useScrolledTitle(name?: string | null) {
  const [isShown, setShown] = useState(false);
  return [(isShown && name) || '', (offset: number) => setShown(offset > HEADING_GONE)] as const;
}
