import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts and JSON on the device store, without records or expiry. Nothing here throws. */
export const jsonStorage = {
  async load(key: string): Promise<unknown> {
    try {
      return JSON.parse((await AsyncStorage.getItem(key)) ?? 'null');
    } catch {
      return null;
    }
  },
  loadString: (key: string) => AsyncStorage.getItem(key).catch(() => null),
  async save(key: string, value: unknown): Promise<boolean> {
    try {
      return await jsonStorage.saveString(key, JSON.stringify(value));
    } catch {
      return false;
    }
  },
  saveString: (key: string, text: string) => succeeds(AsyncStorage.setItem(key, text)),
  async remove(key: string): Promise<void> {
    await succeeds(AsyncStorage.removeItem(key));
  },
  async clear(): Promise<void> {
    await succeeds(AsyncStorage.clear());
  },
};

const succeeds = (call: Promise<void>) =>
  call.then(
    () => true,
    () => false,
  );
