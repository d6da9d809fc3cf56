import { stores } from '#/core/state/stores';
import { isTab } from '#/navigation/tabs';

/** Something lies over the tabs, which alone have neither a recording, an exam nor a half-filled form. */
export function hasOpenScreen(): boolean {
  const { currentRoute } = stores.popupSchedulerStore;
  return currentRoute !== null && !isTab(currentRoute.name);
}
