/*
 * Turns the payload of a deep link into attribution fields on the store, a click record and an
 * attribution report. The link's type picks one of two handlers, and both write the store
 * synchronously, so the new values are in place when the report starts. A payload of another type
 * changes and sends nothing.
 */
import { runInAction } from 'mobx';
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { parseQueryString } from '#/core/addresses/queryString';
import { readRecord } from './readRecord';

const recordLink = (link: string) =>
  sendAnylysisData({
    type: EventTypes.ButtonEvent,
    button_id: ClickTypes.Deeplink,
    page: PageNames.Home,
    module_name: link,
  });

/** The link of an advertisement, or the one that led to the installation, with what it promotes. */
export function followDeepLink(store: AppStore, payload: unknown): void {
  const link = readRecord(payload);
  if (link.type === 'douyin') followAdvertisement(store, String(link.linkUrl));
  else if (link.type === 'openinstall') followInstallLink(store, link);
  else return;
  void reportDy(true);
}

function followAdvertisement(store: AppStore, url: string) {
  void recordLink(`douyin://${url}`);
  // A parameter that the address lacks empties its field, so the ids of an earlier advertisement
  // don't linger beside the new ones.
  const { clickid = '', track_id = '' } = parseQueryString(url);
  runInAction(() => {
    store.clickid = clickid;
    store.trackid = track_id;
    store.promotion_code = 't1';
  });
}

function followInstallLink(store: AppStore, link: Record<string, unknown>) {
  const bindData = readRecord(link.channelBindData);
  const { t, path } = bindData;
  runInAction(() => {
    store.promotion_code = String(t || '');
  });
  void recordLink(`openinstall://${link.channelCode}?${JSON.stringify(bindData)}`);
  if (typeof path === 'string' && path) void store.routeWhenNavigationReady(path);
}
