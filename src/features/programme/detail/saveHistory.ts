import { appStorage } from '#/core/storage/appStorage';

const KEY = 'majorhistory';

/** What a guest has read waits on the device until the login, the latest last. */
export async function saveHistory(id: string) {
  const { value } = await appStorage.getItem(KEY);
  const others = Array.isArray(value) ? value.filter((seen) => String(seen) !== id) : [];
  await appStorage.setItem(KEY, [...others, id]);
}
