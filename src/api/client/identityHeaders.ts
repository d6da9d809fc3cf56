import { DEVICE_INFO } from '#/core/settings/globals';
import { stores, type UserInfo } from '#/core/state/stores';

/** Who asks, and from which device. Empty texts are sent too: the server expects every header. */
export function identityHeaders({ token, id_guest }: Partial<UserInfo>) {
  const { idfv, androidid, caid } = stores.appStore;
  return {
    'Content-Type': 'application/x-www-form-urlencoded',
    Authorization: token ?? '',
    uid: id_guest ?? '',
    appKey: DEVICE_INFO.appKey,
    deviceType: DEVICE_INFO.deviceType,
    deviceId: DEVICE_INFO.deviceId,
    version: DEVICE_INFO.version,
    mobiletype: DEVICE_INFO.mobiletype,
    deviceModel: DEVICE_INFO.deviceModel,
    idfv,
    androidId: androidid,
    caid,
    channel: 1,
  };
}
