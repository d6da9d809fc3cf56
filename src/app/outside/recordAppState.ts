import { runInAction, when } from 'mobx';
import { EventTypes, PageNames, postClick } from '#/api/analytics';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { toQueryString } from '#/core/addresses/queryString';
import { IS_IOS } from '#/core/device/platform';
import { setBadgeNumber } from '#/core/native/badge';
import { getActiveRoute } from '#/core/state/activeRoute';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { formatDate, getTimeByZone } from '#/core/time/formatDate';
import { RootNavigation } from '#/navigation/RootNavigation';
import { isTab } from '#/navigation/tabs';
import { onAppState } from './onAppState';

/** iPhones say it when the student looks away, also to the control centre. */
const LEFT = IS_IOS ? 'inactive' : 'background';

function activePage() {
  const { name = '', params } = getActiveRoute(RootNavigation.getRootState()) ?? {};
  try {
    const query = toQueryString(params);
    return query ? `${name}?${query}` : name;
  } catch {
    // Half an emoji, cut off in a search word, can't be encoded.
    return name;
  }
}

/** After so long the login may have ended. */
const LONG_AWAY = 30 * 60_000;

const dayInBeijing = (time: number) => formatDate(undefined, getTimeByZone(8, time));

/**
 * Waits for the tabs: if the login has ended, a new one takes the place of what is open, and only they have
 * neither a recording, an exam nor a half-filled form.
 */
const refreshStudent = () =>
  when(
    () => isTab(stores.popupSchedulerStore.currentRoute?.name ?? ''),
    () => void (stores.userStore.info && stores.userStore.init()),
  );

/** Records when the student leaves the app and comes back, and what is due at the return. */
export function recordAppState(store: AppStore): void {
  let activeSince = clock.now();
  let leftAt = activeSince;
  let stopWaiting = () => {};

  onAppState((state) => {
    const wasAway = store.appState === 'inactive' || store.appState === 'background';
    if (!wasAway) leftAt = clock.now();
    store.setCurrentStatus(state);

    if (wasAway && state === 'active') {
      activeSince = clock.now();
      if (store.deviceId !== 'unknown') void setBadgeNumber(0);
      void postClick(EventTypes.ForegroundEvent, PageNames.Launch, { module_name: activePage() });
      void reportDy(true);
      const isNewDay = dayInBeijing(leftAt) !== dayInBeijing(activeSince);
      // Also without a network nobody may lose the day's points.
      if (isNewDay) {
        runInAction(() => {
          stores.userStore.is_sign = false;
        });
      }
      if (isNewDay || activeSince - leftAt >= LONG_AWAY) {
        stopWaiting();
        stopWaiting = refreshStudent();
      }
    }
    if (state === LEFT) {
      void postClick(EventTypes.BackgroundEvent, PageNames.Launch, {
        module_name: activePage(),
        browsing_time: clock.secondsSince(activeSince),
      });
    }
  });
}
