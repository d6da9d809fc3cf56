import { IS_ANDROID } from '#/core/device/platform';
import { UMShareModule } from '#/core/native/modules';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';

const WECHAT = 2;

/** Ends the student's session everywhere. The login opens a second later. */
export function signOut(): void {
  stores.userStore.logout();
  events.emit('eventEmitter', { type: 'logout', payload: {} });
  if (IS_ANDROID) UMShareModule.deleteOauth(WECHAT);
}
