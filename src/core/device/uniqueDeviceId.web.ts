const KEY = 'browserDeviceId';

/** A browser has no id of its own, so it keeps a random one. */
export async function uniqueDeviceId(): Promise<string> {
  const known = localStorage.getItem(KEY);
  if (known) return known;
  const id = crypto.getRandomValues(new Uint32Array(4)).join('-');
  localStorage.setItem(KEY, id);
  return id;
}
