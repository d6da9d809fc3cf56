import { EventTypes, PageNames, postClick } from '#/api/analytics';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { toQueryString } from '#/core/addresses/queryString';
import { IS_IOS } from '#/core/device/platform';
import { setBadgeNumber } from '#/core/native/badge';
import { getActiveRoute } from '#/core/state/activeRoute';
import { clock } from '#/core/time/clock';
import { RootNavigation } from '#/navigation/RootNavigation';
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

/** Records when the student leaves the app and comes back, and what is due at the return. */
export function recordAppState(store: AppStore): void {
  let activeSince = clock.now();

  onAppState((state) => {
    const wasAway = store.appState === 'inactive' || store.appState === 'background';
    store.setCurrentStatus(state);

    if (wasAway && state === 'active') {
      activeSince = clock.now();
      if (store.deviceId !== 'unknown') void setBadgeNumber(0);
      void postClick(EventTypes.ForegroundEvent, PageNames.Launch, { module_name: activePage() });
      void reportDy(true);
    }
    if (state === LEFT) {
      void postClick(EventTypes.BackgroundEvent, PageNames.Launch, {
        module_name: activePage(),
        browsing_time: clock.secondsSince(activeSince),
      });
    }
  });
}
