import { isRecord } from '#/core/values/isRecord';

export type StoredRecord = { value: unknown; expires?: number | string | null };

/** A text that was kept without quotes is itself; one that breaks off is lost. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    if (/^\s*[[{"]/.test(text)) throw error;
    return text;
  }
}

/**
 * What a text of the device store holds. Earlier versions of the app may have called the value otherwise, or
 * kept it without a record. We write records only, so a value with a single field is never taken for one.
 */
export function readStored(text: string): StoredRecord {
  const stored = parse(text);
  if (!isRecord(stored)) return { value: stored };
  const { expires, ...fields } = stored;
  const values = Object.values(fields);
  if (values.length > 1) return { value: stored };
  return { value: values[0], expires: expires as StoredRecord['expires'] };
}

/** Without an instant that can be read, a record stays for good. */
export const isExpired = ({ expires }: StoredRecord) =>
  Boolean(expires) && new Date(expires ?? '').getTime() <= Date.now();
