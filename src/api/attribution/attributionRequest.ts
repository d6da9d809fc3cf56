/*
 * Reads the ids from the application store and lays them out as the body and the headers of one
 * report. The reporter joins the values of attributionIds into the key that tells repeats apart,
 * so an id added there also makes its changes go out.
 */
import { IS_ANDROID } from '#/core/device/platform';
import { DEVICE_INFO, IS_DEBUG } from '#/core/settings/globals';
import type { Stores } from '#/core/state/stores';

/**
 * On iOS this is empty, while device_id still carries the device's id.
 */
const androidId = () => (IS_ANDROID ? DEVICE_INFO.deviceId : '');

/** All that links an installation to a promotion. */
export function attributionIds({ appStore }: Stores) {
  const { promotion_code, clickid, trackid, caid, idfv, idfa, oaid, vaid, aaid, asa_token } =
    appStore;
  return { promotion_code, clickid, trackid, caid, idfv, idfa, oaid, vaid, aaid, asa_token };
}

type Ids = ReturnType<typeof attributionIds>;

/** The signed fields, in the server's order. */
export const attributionFields = ({ idfv, idfa, caid, oaid, vaid, aaid, asa_token }: Ids) => ({
  device_id: DEVICE_INFO.deviceId,
  idfv,
  idfa,
  android_id: androidId(),
  package_name: 'com.halvenor.patharapp',
  caid,
  oaid,
  vaid,
  aaid,
  asa_token,
});

/**
 * The promotion code, click id and track id travel only here, not in the signed fields.
 */
export const attributionHeaders = ({
  promotion_code,
  clickid,
  trackid,
  idfv,
  idfa,
  caid,
  oaid,
  vaid,
  aaid,
}: Ids) => ({
  env: IS_DEBUG() ? 1 : 0,
  promotionCode: promotion_code,
  clickId: clickid,
  trackId: trackid,
  androidId: androidId(),
  idfv,
  idfa,
  caid,
  oaid,
  vaid,
  aaid,
});
