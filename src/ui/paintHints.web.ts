/** A browser without it would cut the shadows off. */
const HAS_CLIP_MARGIN = globalThis.CSS?.supports('overflow-clip-margin', '1px');

export const paintHints = {
  // Told so, the browser lays out less while a list grows, and looks for what lies under a finger in one row only.
  apart: HAS_CLIP_MARGIN && {
    contain: 'content',
    overflowClipMargin: '24px',
    transform: 'translate(0)',
  },
  asleep: { contentVisibility: 'hidden' },
  asleepOutOfView: { contentVisibility: 'auto' },
  noAnchor: { overflowAnchor: 'none' },
};
