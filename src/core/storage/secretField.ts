import { isRecord } from '#/core/values/isRecord';
import { vault } from './vault';

/** The record that holds a secret, and the secret's field in it. */
const SECRET_FIELDS: Record<string, string> = { user: 'token' };

const vaultKey = (key: string, field: string) => `${key}.${field}`;

/** Puts the record's secret into the vault and answers what may lie in the open store. */
export async function hideSecret(key: string, value: unknown): Promise<unknown> {
  const field = SECRET_FIELDS[key];
  if (!field || !vault.isOpen) return value;
  if (!isRecord(value) || typeof value[field] !== 'string') {
    await vault.remove(vaultKey(key, field));
    return value;
  }
  const { [field]: secret, ...open } = value;
  const name = vaultKey(key, field);
  try {
    await vault.set(name, String(secret));
    // Some vaults take what they can't give back.
    if ((await vault.get(name)) === secret) return open;
  } catch {}
  // The next start must find it: it stays in the open, as earlier versions kept it, until a later write.
  return value;
}

export async function revealSecret(key: string, value: unknown): Promise<unknown> {
  const field = SECRET_FIELDS[key];
  // A secret in the open record is newer: an earlier version has written it there, or the vault failed.
  if (!field || !vault.isOpen || !isRecord(value) || field in value) return value;
  const secret = await vault.get(vaultKey(key, field));
  return secret === null ? value : { ...value, [field]: secret };
}

/** One that the vault doesn't let go belongs to no record any more: the next one brings its own. */
export async function forgetSecret(key: string): Promise<void> {
  const field = SECRET_FIELDS[key];
  if (field && vault.isOpen) await vault.remove(vaultKey(key, field)).catch(() => {});
}

export const forgetAllSecrets = () => Promise.all(Object.keys(SECRET_FIELDS).map(forgetSecret));
