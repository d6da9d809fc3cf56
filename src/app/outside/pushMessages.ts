import type { AppStore } from '#/app/AppStore';
import type { PushMessage, PushPayload } from './PushMessage';

export function showMessage(_store: AppStore, _payload: PushPayload): void {
  throw new Error('not built yet');
}

export function pushMessage(_store: AppStore, _message: Partial<PushMessage>): void {
  throw new Error('not built yet');
}
