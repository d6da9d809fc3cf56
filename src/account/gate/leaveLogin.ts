import { StackActions } from '@react-navigation/core';
import { unwrapAppLink } from '#/navigation/appLinks';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';
import { routeParams } from '#/navigation/routeParams';
import { opensByAddress, type RouteName } from '#/navigation/routes';
import { isTab, type TabName } from '#/navigation/tabs';

/** "replace": what was open below the login stays. "reset": the target is all that is left. */
type Way = 'replace' | 'reset';

const LOGIN_SCREENS = ['login', 'bindphonepage'];

/** Links that are no address of a screen, but that the router knows how to open. */
function isForRouter(address: string): boolean {
  const link = unwrapAppLink(address);
  const isLink = link !== undefined && (link.isWebPage || address.startsWith('http'));
  return isLink || address.startsWith('mp://') || address.includes('?screenParams=');
}

/** Leads a signed-in student from the login screen on top to where the login was asked for. */
export function leaveLogin(target: string | undefined, way: Way): void {
  const address = target?.trim() ?? '';
  const route = address.replace(/^pathar:\/\//, '').replace(/^tab(\?screen=|$)/, '');
  const [name = ''] = route.split('?');

  if (!address || LOGIN_SCREENS.includes(name)) {
    if (way === 'reset') openTab('home', way);
    else closeLoginScreens();
  } else if (isForRouter(address)) {
    closeLoginScreens();
    newRouteTo(address, true, true);
  } else if (address.startsWith('http')) {
    openScreen('webview', way, { url: address });
  } else if (opensByAddress(name)) {
    openScreen(name, way, routeParams(route));
  } else if (isTab(name)) {
    openTab(name, way, routeParams(route));
  } else {
    openTab('home', way);
  }
}

function openScreen(name: RouteName, way: Way, params?: object) {
  if (way === 'reset') RootNavigation.resetRoot({ routes: [{ name, params }] });
  else RootNavigation.dispatch(StackActions.replace(name, params));
}

/** The tab bar below the login is shown again: there must never be two. */
function openTab(screen: TabName, way: Way, params?: object) {
  if (way === 'reset') openScreen('tab', way, { screen, params });
  else RootNavigation.dispatch(StackActions.popTo('tab', { screen, params }));
}

/** Back to the screen on which the login was asked for, or home if there is none. */
function closeLoginScreens() {
  const routes = RootNavigation.getRootState()?.routes ?? [];
  const first = routes.findIndex(({ name }) => LOGIN_SCREENS.includes(name));
  if (first > 0) RootNavigation.dispatch(StackActions.pop(routes.length - first));
  else openTab('home', 'replace');
}
