import { createNavigationContainerRef } from '@react-navigation/native';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { configure } from 'mobx';
import { createStores } from '#/app/createStores';
import { RootNavigator } from '#/app/root/RootNavigator';
import { getActiveRoute } from '#/core/state/activeRoute';
import { stores } from '#/core/state/stores';
import { jsonStorage } from '#/core/storage/jsonStorage';
import { newRouteTo } from './newRouteTo';
import { openTab } from './openTab';
import {
  getBeforeLoginUrl,
  getCurrentPageId,
  getPageId,
  getPreviousPageInfo,
  isNeedCloseLoginPage,
} from './pageIds';
import { RootNavigation, setRootNavigation } from './RootNavigation';
import { NAVIGATION_PERSISTENCE_KEY, useNavigationPersistence } from './useNavigationPersistence';

jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: {} }),
}));
// The tabs are real; what the other screens do isn't asked here.
jest.mock('#/app/RouteScreen', () => ({ RouteScreen: () => null, preloadScreens() {} }));
jest.mock('#/app/tabs/tabScreens', () => {
  const names = ['home', 'apply', 'square', 'course', 'me'];
  return { tabScreens: Object.fromEntries(names.map((name) => [name, () => null])) };
});

const navigationRef = createNavigationContainerRef();
const countVisit = jest.fn();

function Root() {
  const persistence = useNavigationPersistence(jsonStorage, NAVIGATION_PERSISTENCE_KEY);
  return <RootNavigator ref={navigationRef} onStateChange={persistence.onNavigationStateChange} />;
}

const open = (url: string, push = true) => act(async () => newRouteTo(url, push, true));
const stack = () => RootNavigation.getRootState()?.routes?.map(({ name }) => name);
const shown = () => getActiveRoute(RootNavigation.getRootState());

test('what is broken in the stored screens is left out', async () => {
  const me = { name: 'tab', state: { index: 4, routes: [{ name: 'me' }] } };
  const broken = { name: 'univ', params: 'x', state: { routes: 3 } };
  const load = async () => ({ routes: [null, me, broken], preloadedRoutes: 5 });
  const storage = { load };
  const { result } = renderHook(() => useNavigationPersistence(storage, 'key'));
  await waitFor(() =>
    expect(result.current.initialNavigationState).toEqual({ routes: [me, { name: 'univ' }] }),
  );
});

test.each([
  [undefined, 5],
  ['https://a.test/', 'https://a.test/'],
  ['pathar://newcase?id=9', 103],
  ['tab?screen=apply', 2],
  ['square?from=x', 64],
  ['apply?from=x', 5],
  ['unheardof', 5],
])('a login for %s starts on page %s', (address, page) => {
  expect(getPageId(address)).toBe(page);
});

test('the stack tells the page on show, the one before, and where a login started', async () => {
  configure({ safeDescriptors: false }); // so that a test can replace an operation
  createStores();
  jest.spyOn(stores.userStore, 'updateVisitCount').mockImplementation(countVisit);
  expect(getCurrentPageId()).toBe(5);
  setRootNavigation(navigationRef);
  render(<Root />);
  expect([getCurrentPageId(), getPreviousPageInfo().f_page]).toEqual([1, '']);

  await open('me?from=push');
  expect(getCurrentPageId()).toBe(5);
  await open('univ?id=5');
  expect(getCurrentPageId()).toBe(101);
  expect(getPreviousPageInfo()).toEqual({ f_page: 5, f_page_params: 'me?from=push' });

  await open('vip');
  expect(stack()).toEqual(['tab', 'newuniv', 'login']);
  expect(shown()?.params).toMatchObject({ redirectUrl: 'vip', showClose: true });
  expect(isNeedCloseLoginPage()).toBe(true);
  const university = 'newuniv?pageId=101&wxPath=subCollege%2Funiv%2Fdetail&id=5';
  expect([getBeforeLoginUrl(), getPageId()]).toEqual([university, 101]);

  stores.userStore.info = { id_guest: 1, token: 'token' };
  countVisit.mockClear();
  await open(university, false);
  expect(stack()).toEqual(['tab', 'newuniv', 'newuniv']);
  expect(shown()?.params).toEqual({ pageId: 101, wxPath: 'subCollege/univ/detail', id: '5' });
  await act(async () => RootNavigation.goBack());
  expect(countVisit).not.toHaveBeenCalled();

  await open('https://a.test/?b=c');
  expect(countVisit).toHaveBeenCalledTimes(1);
  await open('login');
  expect(getBeforeLoginUrl()).toBe('https://a.test/?b=c');

  await act(async () => openTab('course'));
  expect(stack()).toEqual(['tab']);
  expect(getCurrentPageId()).toBe(140);
  await open('innertab');
  expect(getCurrentPageId()).toBe(5);
});
