import { StackActions } from '@react-navigation/core';
import { parseQueryString } from '#/core/addresses/queryString';
import { getActiveRoute } from '#/core/state/activeRoute';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { latestOnly } from '#/core/time/latestOnly';
import type { ScreenName } from './addressTo';
import { canOpenRouteWithoutLogin, isOpenToGuests } from './guestRules';
import { jumpToMp } from './miniPrograms';
import { openTab } from './openTab';
import { RootNavigation } from './RootNavigation';
import { readAddress } from './readAddress';
import { routeParams, webPageParams } from './routeParams';
import { opensByAddress } from './routes';
import { getSpecialEntryDetailUrl, isSpecialEntry } from './specialEntries';
import { isTab } from './tabs';

const SAME_ADDRESS_WINDOW = 1000;

let lastAddress = '';
let lastTime = 0;

/** An address that stands in the code names a screen or a page. `addressTo` adds the parameters. */
type Known<Text extends string> = string extends Text
  ? Text
  : Text extends ScreenName | `${string}/${string}`
    ? Text
    : never;

/**
 * Opens any address: a screen ("univ?id=5"), an app link, a mini-program or a web page. A tap that
 * comes twice counts once, unless it is forced. A record that has no address opens nothing.
 * @param push false replaces the screen on top
 */
export function newRouteTo<const Text extends string>(
  url: (Text & Known<Text>) | null | undefined,
  push = true,
  force = false,
): void {
  if (url == null) return;
  const address = url.trim();
  if (!force && address === lastAddress && clock.since(lastTime) < SAME_ADDRESS_WINDOW) return;
  lastAddress = address;
  lastTime = clock.now();

  openAddress(address, push);
}

function openAddress(url: string, push: boolean): void {
  const { kind, address, alwaysPushes } = readAddress(url);
  if (kind === 'screen') gotoNativePage(address, alwaysPushes ?? push);
  else if (kind === 'webPage') gotoH5(address, alwaysPushes ?? push);
  else openRouteWithLoginGuard(address, () => jumpToMp(address.replace('mp:///', '')));
}

/** Opens a screen or tab by its route, with its parameters as a query. Unknown and closed ones lead home. */
export function gotoNativePage(address: string, push = false): void {
  const [name = ''] = address.split('?');
  if (address === 'School' || address === 'school') {
    openTab('apply');
  } else if (!isTab(name) && !opensByAddress(name)) {
    openTab('home');
  } else if (name === 'login') {
    const { redirectUrl } = parseQueryString(address);
    stores.onePassStore.login(redirectUrl, null, routeParams(address));
  } else {
    openRouteWithLoginGuard(address, () => {
      if (isSpecialEntry(address)) void openSpecialEntry(address, push);
      else navigateNativePage(address, push);
    });
  }
}

const askLatest = latestOnly(getSpecialEntryDetailUrl);

/** What the student opened last, and where that has led. */
const currentPlace = () => `${lastAddress} ${getActiveRoute(RootNavigation.getRootState())?.key}`;

/** The server is asked first. Who goes on to something else meanwhile isn't called back. */
async function openSpecialEntry(address: string, push: boolean) {
  const place = currentPlace();
  const target = await askLatest(address);
  if (target && place === currentPlace()) navigateNativePage(target, push);
}

/** Opens a web page. The web view reads an address that comes encoded. */
export function gotoH5(url: string, push = true): void {
  const params = webPageParams(url);
  const navigateH5 = () =>
    navigatePush(push, 'webview', { key: `${params.url}${clock.now()}`, ...params });
  openRouteWithLoginGuard(url, navigateH5, () => isOpenToGuests('webview', params));
}

export function navigateReplace(name: string, params: object = {}): void {
  RootNavigation.dispatch(StackActions.replace(name, params));
}

async function openRouteWithLoginGuard(
  address: string,
  open: () => void,
  mayGuests: () => boolean | Promise<boolean> = () => canOpenRouteWithoutLogin(address, false),
): Promise<void> {
  const { onePassStore, userStore } = stores;
  if (await (userStore.info?.token || mayGuests())) open();
  else onePassStore.login(address);
}

function navigateNativePage(address: string, push: boolean): void {
  const target = address.replace(/^(univ|major|case)(?=\?id=)/, 'new$1');
  const [name = ''] = target.split('?');
  const params = routeParams(target);
  if (isTab(name)) openTab(name, params);
  else navigatePush(push, name, params);
}

function navigatePush(push: boolean, name: string, params?: object): void {
  if (push) RootNavigation.dispatch(StackActions.push(name, params));
  else navigateReplace(name, params);
}
