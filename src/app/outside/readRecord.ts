import { isRecord } from '#/core/values/isRecord';

/** Some phones hand records over as JSON text. What can't be read is an empty one. */
export function readRecord(value: unknown): Record<string, unknown> {
  if (typeof value !== 'string') return isRecord(value) ? value : {};
  try {
    return readRecord(JSON.parse(value));
  } catch {
    return {};
  }
}
