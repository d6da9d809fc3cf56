import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The system's encrypted store, for the few texts that must not lie in the open. */
export const vault = {
  isOpen: true,
  get: (key: string) => getItemAsync(key),
  set: (key: string, text: string) => setItemAsync(key, text),
  remove: (key: string) => deleteItemAsync(key),
};
