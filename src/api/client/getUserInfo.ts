import { stores, type UserInfo } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { isRecord } from '#/core/values/isRecord';

/** The signed-in student. Early in a start the store may still be empty while the record is on the device. */
export async function _getUserInfo(): Promise<Partial<UserInfo>> {
  try {
    const { info } = stores.userStore;
    if (info) return info;
    const stored = await appStorage.getItem('user');
    return isRecord(stored.value) ? stored.value : {};
  } catch {
    return {};
  }
}
