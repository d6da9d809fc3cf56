import { IS_IOS } from '#/core/device/platform';
import { getPushIsOpen } from '#/core/native/getPushIsOpen';
import { getInstallCode } from '#/core/native/installCode';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { analyticsEnv, getOriginHeaders } from './analyticsHeaders';
import { canSendAnalytics, gated } from './canSendAnalytics';
import { postToRecordHost } from './postToRecordHost';

const INSTALL_CODE_RETRY = 10_000;

/** The code of the link that led to the installation. It may be known only some time after the start. */
export async function postInstallCode(triesLeft = 10): Promise<void> {
  if (!canSendAnalytics()) return;
  const promotionCode = await getInstallCode();
  if (promotionCode) {
    const headers = { env: analyticsEnv(), promotionCode };
    await postToRecordHost('/api/promotion/updatePromotionCode', {}, headers);
  } else if (triesLeft > 0) {
    clock.after(INSTALL_CODE_RETRY, () => postInstallCode(triesLeft - 1));
  }
}

const device = () => ({
  env: analyticsEnv(),
  device_id: DEVICE_INFO.deviceId,
  idfv: stores.appStore.idfv,
});

/** Role 1 is a student, 2 anybody else; 0 is a question that was skipped. */
export const createPortrait = gated((role: number, stage: number) =>
  postToRecordHost('/api/devices-users/createPortrait', { ...device(), stage, role }),
);

/** `current` is there once a portrait has been created. */
export const getPortrait = gated(() =>
  postToRecordHost<{ current?: { role: number; stage: number } }>(
    '/api/devices-users/getPortraitEnum',
    device(),
  ),
);

/** Whether the system lets the app show notifications. */
export const postPushSet = gated(async () => {
  const isOpen = await getPushIsOpen().catch(() => false);
  return postToRecordHost('/api/notice/save', { isOpen: isOpen ? 1 : 0 }, getOriginHeaders());
});

/** What a new user sees first, by the ad that brought them. Ask only when an advertising id is known. */
export function reportLatestCreativeId<T>() {
  const { caid, oaid } = stores.appStore;
  return postToRecordHost<T>(
    '/api/promotion/getNewUserCreativeConfig',
    IS_IOS ? { caid } : { oaid },
    { env: analyticsEnv() },
  );
}
