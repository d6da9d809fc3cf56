import { appStorage } from './appStorage';

/** A record that this or an earlier version of the app keeps as JSON text. Null for one that can't be read. */
export async function storedJson(key: string): Promise<unknown> {
  const { value } = await appStorage.getItem(key);
  try {
    return typeof value === 'string' ? JSON.parse(value) : value;
  } catch {
    return null;
  }
}
