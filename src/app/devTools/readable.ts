import { stores } from '#/core/state/stores';

const SECRET = /token|password|captcha/i;
const HIDDEN = '•••';

/** Any value as text, without what would let somebody who looks on act as the student. */
export function readable(value: unknown): string {
  const text = typeof value === 'string' ? value : toJson(value);
  const token = stores.userStore.info?.token;
  return token ? text.replaceAll(token, HIDDEN) : text;
}

function toJson(value: unknown): string {
  if (value instanceof Error) return value.stack ?? value.message;
  try {
    const json = JSON.stringify(
      value,
      (key, field) => (SECRET.test(key) && field ? HIDDEN : field),
      2,
    );
    return json ?? String(value);
  } catch {
    // It contains itself.
    return String(value);
  }
}
