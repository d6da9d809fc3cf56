import { createContext } from 'react';

/** What a section of a detail page can learn of its page and ask of it. */
export type SectionPlace = {
  /** Where the section begins in the page's content. */
  top: () => number;
  /** Brings the section back to where its tab leads, at once. */
  show: () => void;
  /** Hears the page's offset whenever it has come to rest. The answer ends that. */
  onRest: (listener: (offset: number) => void) => () => void;
};

export const SectionContext = createContext<SectionPlace | null>(null);
