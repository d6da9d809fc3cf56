import { events } from '#/core/events';
import { UMShareModule } from '#/core/native/modules';
import { IS_ANDROID } from '#/core/platform';
import { stores } from '#/core/stores';

const WECHAT = 2;

/** Ends the student's session everywhere. The login opens a second later. */
export function signOut(): void {
  stores.userStore.logout();
  events.emit('eventEmitter', { type: 'logout', payload: {} });
  if (IS_ANDROID) UMShareModule.deleteOauth(WECHAT);
}
