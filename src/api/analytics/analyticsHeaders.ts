import { HEIGHT } from '#/core/device/layout';
import { IS_DEBUG } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';

/** Tells the record host, which is the same for all, which API host the app talks to. */
export const analyticsEnv = () => (IS_DEBUG() ? 1 : 0);

/** Where this installation came from. */
export function getOriginHeaders() {
  const { promotion_code, clickid, trackid, androidid, idfv } = stores.appStore;
  return {
    env: analyticsEnv(),
    promotionCode: promotion_code,
    clickId: clickid,
    trackId: trackid,
    androidId: androidid,
    idfv,
  };
}

export const getAnalyticsHeaders = () => ({ height: HEIGHT, ...getOriginHeaders() });
