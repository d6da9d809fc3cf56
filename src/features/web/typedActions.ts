/*
 * Handles the "dva" requests that are not store calls, keyed by their type; pageActions looks them
 * up here. Each handler takes what it needs from the payload and passes it to a store, a native
 * call or the screen's records.
 */
import { type AnalyticsEvent, PageNames } from '#/api/analytics';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { openPushSetting } from '#/core/native/systemSettings';
import { stores } from '#/core/state/stores';
import { isRecord } from '#/core/values/isRecord';
import { ShareChannel, type ShareParams } from '#/navigation/share/ShareParams';
import { needed } from './bridge/PageToAppMessage';
import type { Actions } from './bridge/receiveMessage';
import type { PageScreen } from './PageScreen';
import { tellShareResult } from './tellShareResult';

/** The fields of a payload; any may be missing. */
function fieldsOf<Fields extends object>(payload: unknown): Partial<Fields> {
  // A payload that is missing or no object ends the request here, before a store or a record is
  // touched.
  if (!isRecord(payload)) throw new Error('The request lacks its payload.');
  // The cast checks no field, so callers must reckon with missing values and wrong types.
  return payload as Partial<Fields>;
}

const PAGE_INFO = { page: PageNames.WebViewPage };

/** Requests of the route "dva", by their type. Their names are older than the app. */
export const typedActions = ({ records }: PageScreen): Actions => ({
  saveImageToAlbum: ({ payload }) => saveImageToAlbum(String(needed(payload))),
  openPushSetting,
  track: ({ payload }) => records.postAnalyticsData(fieldsOf<AnalyticsEvent>(payload)),
  'app/updateSign': () => stores.userStore.updateUserIntegral(),
  // The null means that the page is not told how the share ended, unlike with wxShare.
  posterShare: ({ payload }) =>
    stores.appStore.share(ShareChannel.poster, fieldsOf<ShareParams>(payload), PAGE_INFO, null),
  wxShare({ payload }, reply) {
    // The channel is taken out of the payload because the store wants it apart from the rest;
    // without one the share goes to wechat.
    const { shareType = ShareChannel.wechat, ...params } = fieldsOf<
      ShareParams & { shareType: number }
    >(payload);
    return stores.appStore.share(shareType, params, PAGE_INFO, tellShareResult(reply));
  },
  upDateplayVideoInfo({ payload }) {
    const { currentTime = 0, duration } = fieldsOf<{ currentTime: number; duration: number }>(
      payload,
    );
    // At 30.7 of 120 the time is 30 and the progress 25, as fractions are cut off. A missing or
    // zero duration counts as 100, which avoids a division by zero.
    records.setCurrentRef({
      playback_time: Math.trunc(currentTime),
      playback_progress: Math.trunc((currentTime / (duration || 100)) * 100),
    });
  },
  'mobx/updateBirth': ({ payload }) => stores.userStore.updateUserBirth(String(needed(payload))),
  'mobx/startMission1': () => stores.pushStore.startMission1(),
  'mobx/startMission2': () => stores.pushStore.startMission2(),
});
