import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackRouter,
} from '@react-navigation/core';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { appRouters } from '#/navigation/routes';
import { leaveLogin } from './leaveLogin';

type State = ReturnType<typeof router.getInitialState>;

type Action = Parameters<typeof router.getStateForAction>[1];

const router = StackRouter({});
const options = {
  routeNames: appRouters.map(({ name }) => name),
  routeParamList: {},
  routeGetIdList: {},
};

/** The root stack as the navigator keeps it. */
let stack: State;

/**
 * The router may answer with a partial state. Rehydrating adds missing keys and drops routes whose
 * names are not in `routeNames`, so the next action starts from a full state.
 */
const rehydrate = (state: PartialState<NavigationState>) =>
  router.getRehydratedState(state as PartialState<State>, options);

function dispatch(action: NavigationAction) {
  const next = router.getStateForAction(stack, action as Action, options);
  // The router answers null to an action it can't handle. Throwing keeps that from passing
  // unnoticed.
  if (!next) throw new Error(`${action.type} did nothing`);
  stack = rehydrate(next as PartialState<NavigationState>);
}

setRootNavigation({
  current: {
    dispatch,
    navigate: (name, params, how) => dispatch(CommonActions.navigate({ name, params, ...how })),
    resetRoot: (state) => {
      stack = rehydrate(state ?? { routes: [] });
    },
    getRootState: () => stack,
    goBack: () => dispatch(CommonActions.goBack()),
  },
});

const open = (...names: string[]) => {
  stack = rehydrate({ routes: names.map((name) => ({ name })) });
};

/** "tab/me", "univ?id=5": the screens from the bottom to the top. */
const screens = () =>
  stack.routes.map(({ name, params = {} }) => {
    const { screen, id, url } = params as Record<string, string>;
    return name + (screen ? `/${screen}` : '') + (id ? `?id=${id}` : '') + (url ? ` ${url}` : '');
  });

beforeEach(() => {
  Object.assign(stores, { userStore: { info: { token: 'token' } } });
});

const page = 'https://any.test/page';
const encoded = encodeURIComponent;

// A row without a third entry expects the same screens both ways. For `square`, `popTo` goes back
// to the tab bar at the bottom, so `article` and `login` both vanish and no second bar appears.
test.each([
  [undefined, ['tab', 'article'], ['tab/home']],
  ['', ['tab', 'article'], ['tab/home']],
  ['login', ['tab', 'article'], ['tab/home']],
  ['univ?id=5', ['tab', 'article', 'univ?id=5'], ['univ?id=5']],
  ['pathar://univ?id=5', ['tab', 'article', 'univ?id=5'], ['univ?id=5']],
  ['usersetting', ['tab', 'article', 'usersetting'], ['usersetting']],
  ['square', ['tab/square'], ['tab/square']],
  ['home?tab=1', ['tab/home'], ['tab/home']],
  ['tab?screen=me', ['tab/me'], ['tab/me']],
  ['bindphonepage?unionid=X', ['tab', 'article'], ['tab/home']],
  ['unheardof?id=5', ['tab/home'], ['tab/home']],
  [page, ['tab', 'article', `webview ${page}`], [`webview ${page}`]],
  [`webview?url=${encoded(page)}`, ['tab', 'article', `webview ${page}`], [`webview ${page}`]],
  // The router's own: it opens them above what is left without the login.
  [`pathar://h5?url=${encoded(page)}`, ['tab', 'article', `webview ${encoded(page)}`]],
  [`${config.mainSite}/patharapp/univ?id=5`, ['tab', 'article', 'newuniv?id=5']],
  [`report?screenParams=${encoded('{"id":5}')}`, ['tab', 'article', 'report?id=5']],
  ['mp:///pages/home/index', ['tab', 'article']],
])('from the login to %s', async (target, replaced, reset = replaced) => {
  // Lets promise callbacks that the call has queued run before the stack is read.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  open('tab', 'article', 'login');
  leaveLogin(target, 'replace');
  await settle();
  expect(screens()).toEqual(replaced);

  // Two login screens lie on top here. For a router link the first is at index 2 of 4 routes, so
  // `pop(2)` removes both and leaves `tab` and `article`.
  open('tab', 'article', 'login', 'bindphonepage');
  leaveLogin(target, 'reset');
  await settle();
  expect(screens()).toEqual(reset);

  // The login may be all there is.
  open('login');
  // Nothing lies below the login to go back to. Depending on the target, the stack ends with one
  // tab bar or none.
  leaveLogin(target, 'replace');
  await settle();
  expect(stack.routes.filter(({ name }) => name === 'tab').length).toBeLessThan(2);
  expect(stack.routes.map(({ name }) => name)).not.toContain('login');
});
