import type { ApiResponse } from '#/api/types';
import { IS_IOS } from '#/core/device/platform';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { NO_REPLY } from '../noReply';

const isValidAndroidAnalyticsId = (id: string) => id !== '' && id !== 'unknown';

/**
 * Android sends nothing of the student before the privacy consent. OPPO's reviewers want the same
 * until the server has said that the app is not under review.
 */
export function canSendAnalytics(): boolean {
  const { finishConfig, isReview, isAgreement, androidid } = stores.appStore;
  if (!IS_IOS && !(isAgreement && isValidAndroidAnalyticsId(androidid))) return false;
  const isOppo = DEVICE_INFO.deviceModel.toLowerCase().includes('oppo');
  return !isOppo || (finishConfig && !isReview);
}

/** What calls answer that may not go out yet. */
export const androidAnalyticsIdNotReadyResult: ApiResponse<null> = {
  code: NO_REPLY,
  data: null,
  message: 'android analytics id not ready',
};

/** The call, held back while nothing may be sent. */
export const gated =
  <Args extends unknown[], Answer>(call: (...args: Args) => Promise<Answer>) =>
  async (...args: Args): Promise<Answer | typeof androidAnalyticsIdNotReadyResult> =>
    canSendAnalytics() ? call(...args) : androidAnalyticsIdNotReadyResult;
