import { clock } from '#/core/time/clock';

/** Tells one request, launch or message from all others. It can be guessed, so it is no secret. */
export const randomId = () =>
  `${clock.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
