import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { TabName, tabRoutes } from '#/navigation/tabs';

type Tab = (typeof tabRoutes)[number];

const LOGIN_SOURCE = 27;
const BUTTONS: Record<TabName, number> = {
  home: ClickTypes.Home,
  apply: ClickTypes.BottomUniv,
  square: ClickTypes.BottomCaseSquare,
  course: ClickTypes.BottomFind,
  me: ClickTypes.BottomMe,
};
const OPENINGS_RECORDED: readonly TabName[] = ['square', 'course'];

/** Whether the service wants guests to log in: the server's configuration says so, or is broken. */
function wantsLogin(): boolean {
  const settings = stores.appStore.config?.config;
  return !settings || Number(settings['login-setup']) === 1;
}

export const switchTab = (name: TabName) => newRouteTo(name, false, true);

/** Guests are asked to log in over the tab that opens all the same. */
export function pressTab({ name, initialParams: { pageId } }: Tab, isFocused: boolean): void {
  const { appStore, onePassStore, userStore } = stores;
  const hasToken = Boolean(userStore.info?.token);

  // The tab opens first: opening it closes whatever lies over the tabs, the login among them.
  if (!isFocused) switchTab(name);
  if (name !== 'home' && !hasToken && wantsLogin()) {
    // In the same moment the tab that is left wouldn't hear of it, nor of the return to it.
    clock.after(0, () => {
      void onePassStore.login('', null, { module_tag: LOGIN_SOURCE }, true, false, true, 'dialog');
    });
  }

  void postClick(EventTypes.ButtonEvent, appStore.bottomBar, {}, BUTTONS[name]);
  if (OPENINGS_RECORDED.includes(name)) void postClick(EventTypes.PageEvent, pageId);
  if (name === 'square' && hasToken) events.emit('eventEmitter', { type: 'squarerefresh' });
  appStore.setBottomBar(pageId);
}
