import { StackActions } from '@react-navigation/core';
import { clock } from '#/core/clock';
import { parseQueryString } from '#/core/queryString';
import { stores } from '#/core/stores';
import { APP_SCHEME, decodeText, REPORT_LINK, unwrapAppLink } from './appLinks';
import { canOpenRouteWithoutLogin } from './guestRules';
import { jumpToMp } from './miniPrograms';
import { openTab } from './openTab';
import { RootNavigation } from './RootNavigation';
import { parseScreenParams, routeParams } from './routeParams';
import { getSpecialEntryDetailUrl, isSpecialEntry } from './specialEntries';
import { isTab } from './tabs';
import { detailScreenOf, screenInsteadOf } from './webSites';

const SAME_ADDRESS_WINDOW = 1000;
/** Unencoded JSON may hold a "#", as colours do. */
const SCREEN_PARAMS = /([?&])screenParams=(\{[^&]*|[^&#]*)(&?)/;

let lastAddress = '';
let lastTime = 0;

/**
 * Opens any address: a screen ("univ?id=5"), an app link, a mini-program or a web page. A tap that
 * comes twice counts once, unless it is forced.
 * @param push false replaces the screen on top
 */
export function newRouteTo(url: string, push = true, force = false): void {
  const address = url.trim();
  const now = clock.now();
  if (!force && address === lastAddress && now - lastTime < SAME_ADDRESS_WINDOW) return;
  lastAddress = address;
  lastTime = now;

  openAddress(address, push);
}

function openAddress(address: string, push: boolean): void {
  const link = unwrapAppLink(address);
  if (address.startsWith('mp://')) {
    openRouteWithLoginGuard(address, () => jumpToMp(address.replace('mp:///', '')));
  } else if (address.startsWith(REPORT_LINK)) {
    gotoNativePage('report', true);
  } else if (link?.isWebPage) {
    const page = decodeText(link.text);
    if (page.startsWith(APP_SCHEME)) openAddress(page, push);
    else gotoH5(link.text);
  } else if (!link && address.startsWith('http')) {
    routeHttpUrl(address, push);
  } else {
    gotoNativePage(link?.text ?? address, push);
  }
}

/** Opens a screen or tab by its route, with its parameters as a query. Unknown ones lead home. */
export function gotoNativePage(address: string, push = false): void {
  const [name = ''] = address.split('?');
  if (address === 'School' || address === 'school') {
    openTab('apply');
  } else if (!isTab(name) && !RootNavigation.getRootState()?.routeNames?.includes(name)) {
    openTab('home');
  } else if (name === 'login') {
    const { redirectUrl } = parseQueryString(address);
    stores.onePassStore.login(redirectUrl, null, routeParams(address));
  } else {
    openRouteWithLoginGuard(address, async () => {
      const isForm = isSpecialEntry(address);
      navigateNativePage(isForm ? await getSpecialEntryDetailUrl(address) : address, push);
    });
  }
}

/** Opens a web page. The web view reads an address that comes encoded. */
export function gotoH5(url: string, push = true): void {
  openRouteWithLoginGuard(url, () => navigateH5(url, push));
}

export function navigateReplace(name: string, params: object = {}): void {
  RootNavigation.dispatch(StackActions.replace(name, params));
}

async function openRouteWithLoginGuard(address: string, open: () => void): Promise<void> {
  const { onePassStore, userStore } = stores;
  if (await canOpenRouteWithoutLogin(address, !!userStore.info?.token)) open();
  else onePassStore.login(address);
}

function routeHttpUrl(url: string, push: boolean): void {
  const detail = detailScreenOf(url);
  const screen = screenInsteadOf(url);
  if (detail) gotoNativePage(detail, push);
  else if (screen) gotoNativePage(screen, true);
  else gotoH5(url, push);
}

function navigateNativePage(address: string, push: boolean): void {
  const target = address.replace(/^(univ|major|case)(?=\?id=)/, 'new$1');
  const [name = ''] = target.split('?');
  const params = routeParams(target);
  if (isTab(name)) openTab(name, params);
  else navigatePush(push, name, params);
}

function navigateH5(url: string, push: boolean): void {
  const screenParams = SCREEN_PARAMS.exec(url)?.[2];
  const address = url.replace(SCREEN_PARAMS, (_, before, _json, after) => (after ? before : ''));
  const { showLoading } = parseQueryString(url);
  navigatePush(push, 'webview', {
    url: address,
    key: `${address}${clock.now()}`,
    ...parseScreenParams(decodeText(screenParams ?? '')),
    ...(showLoading !== undefined && { showLoading: showLoading !== 'false' }),
  });
}

function navigatePush(push: boolean, name: string, params?: object): void {
  if (push) RootNavigation.dispatch(StackActions.push(name, params));
  else navigateReplace(name, params);
}
