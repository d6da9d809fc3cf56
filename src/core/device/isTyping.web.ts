import { clock } from '../time/clock';

/** Time enough to look up a grade. */
const PAUSE = 20_000;

let last: { field?: Element; text?: string; at: number } = { at: 0 };

/** A browser leaves the focus in a field long after the last letter, so that alone doesn't count. */
export function isTyping(): boolean {
  const field = globalThis.document?.activeElement;
  if (!field?.matches('input, textarea')) {
    last = { at: 0 };
    return false;
  }
  const text = (field as HTMLInputElement).value;
  if (field !== last.field || text !== last.text) last = { field, text, at: clock.now() };
  return clock.now() - last.at < PAUSE;
}
