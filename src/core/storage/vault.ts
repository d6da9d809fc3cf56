import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** An iPhone may start the app while it is locked. Unreadable then, the token would count as lost. */
const READABLE = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** The system's encrypted store, for the few texts that must not lie in the open. */
export const vault = {
  isOpen: true,
  get: (key: string) => getItemAsync(key),
  set: (key: string, text: string) => setItemAsync(key, text, READABLE),
  remove: (key: string) => deleteItemAsync(key),
};
