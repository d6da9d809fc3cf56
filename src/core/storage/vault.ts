import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { clock } from '#/core/time/clock';

/** An iPhone may start the app while it is locked. Unreadable then, the token would count as lost. */
const READABLE = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Right after a phone has started it may be slow. */
const LONGEST_WAIT = 5_000;
let isSilent = false;

/**
 * Some phones' secure store fails now and then, or never answers. Nobody may hang on it, and a late answer could
 * undo a newer call: once silent, it counts as failing until the next start.
 */
async function ask<T>(call: () => Promise<T>): Promise<T> {
  if (!isSilent) {
    const answer = call()
      .catch(call)
      .then((value) => ({ value }));
    const wait = () => clock.within(LONGEST_WAIT / 2, answer, null);
    // An iPhone that was suspended meanwhile wakes up with the first half over and the answer still on its way.
    const inTime = (await wait()) ?? (await wait());
    if (inTime) return inTime.value;
    isSilent = true;
  }
  throw new Error('The secure store is silent');
}

/** The system's encrypted store, for the few texts that must not lie in the open. */
export const vault = {
  isOpen: true,
  get: (key: string) => ask(() => getItemAsync(key)),
  set: (key: string, text: string) => ask(() => setItemAsync(key, text, READABLE)),
  remove: (key: string) => ask(() => deleteItemAsync(key)),
};
