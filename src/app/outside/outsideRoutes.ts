import { runInAction, when } from 'mobx';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import type { AppStore } from '#/app/AppStore';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { getPageInfo } from '#/navigation/pageInfo';
import { RootNavigation } from '#/navigation/RootNavigation';
import { navigatorAllowed } from './navigatorAllowed';

const MAX_RETRIES = 12;
const RETRY_INTERVAL = 250;

const hasNavigator = () => (RootNavigation.getRootState()?.routes ?? []).length > 0;

/** Answers whether a page can be opened, as soon as it can or when there is no more hope. */
export async function waitForNavigator(retryCount = 0): Promise<boolean> {
  await when(() => navigatorAllowed.get());
  for (let retry = retryCount; retry < MAX_RETRIES && !hasNavigator(); retry += 1) {
    await clock.sleep(RETRY_INTERVAL);
  }
  return hasNavigator();
}

/** What a click record says of a message that leads to an address. */
export const linkFields = (url: string) => {
  const { id, name } = getPageInfo(url);
  return { type: EventTypes.PushEvent, page: name, related_id: id, module_name: url };
};

/**
 * Opens an address that came from outside the app. That of a tapped push waits until the records of the
 * launch and of the home tab are sent, so that the student's way reads in its order.
 */
export async function routeWhenNavigationReady(
  store: AppStore,
  url: string,
  retryCount: number,
): Promise<void> {
  const isPush = url === store.pendingPushUrl;
  if (isPush && !(store.launchAnalyticsReady && store.homeAnalyticsReady)) return;

  const isReady = await waitForNavigator(retryCount);
  if (isPush) {
    // Opened by another call meanwhile, or replaced by a newer push.
    if (store.pendingPushUrl !== url) return;
    if (isReady) {
      void sendAnylysisData({ ...linkFields(url), button_id: ClickTypes.IosMessgeCenter });
    }
    runInAction(() => {
      store.pendingPushUrl = '';
    });
  }
  if (isReady) await stores.onePassStore.login(url);
}

export function markHomeAnalyticsReady(store: AppStore): void {
  store.homeAnalyticsReady = true;
  store.flushPendingPushRoute();
}

export function flushPendingPushRoute(store: AppStore): void {
  if (store.pendingPushUrl) void store.routeWhenNavigationReady(store.pendingPushUrl);
}
