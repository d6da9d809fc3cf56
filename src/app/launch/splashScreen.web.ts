import { clock } from '#/core/time/clock';

/** As long as the transition in the page's styles. */
const FADE_MS = 300;

/** Part of the page itself, so that it shows before any script has loaded. */
let picture = globalThis.document?.getElementById('launch') ?? null;

export const splashScreen = {
  isVisible: () => picture !== null,
  async hide() {
    const leaving = picture;
    picture = null;
    leaving?.classList.add('leaving');
    clock.after(FADE_MS, () => leaving?.remove());
  },
};
