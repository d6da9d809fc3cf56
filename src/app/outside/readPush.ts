import type { PushPayload } from './PushMessage';
import { readRecord } from './readRecord';

/** The message in a notification's text: JSON, URI-encoded as a rule. */
export function readPush(payload: unknown): PushPayload {
  if (typeof payload !== 'string') return readRecord(payload);
  try {
    return readRecord(JSON.parse(decodeURIComponent(payload)));
  } catch {
    return readRecord(payload);
  }
}
