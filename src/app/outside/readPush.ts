import type { PushPayload } from './PushMessage';
import { readRecord } from './readRecord';

function decode(payload: unknown) {
  if (typeof payload !== 'string') return readRecord(payload);
  try {
    return readRecord(JSON.parse(decodeURIComponent(payload)));
  } catch {
    return readRecord(payload);
  }
}

const isReadable = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** The message in a notification's text: JSON, URI-encoded as a rule. Only a text counts as its address. */
export function readPush(payload: unknown): PushPayload {
  const { extra, ...message } = Object.fromEntries(
    Object.entries(decode(payload)).filter(([, value]) => isReadable(value)),
  );
  return typeof extra === 'string' ? { ...message, extra } : message;
}
