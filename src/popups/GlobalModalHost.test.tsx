/*
 * Runs the pop-up host against real stores and the real registry, with only the pop-ups' views
 * replaced by their names. Tests ask the scheduler for pop-ups, read which names are on the screen
 * and press a name to close it. The later tests cover the hidden web page and a sheet requested
 * during the launch, which go through the app store instead.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Text } from 'react-native';
import { WebView } from 'react-native-webview';
import { createStores } from '#/app/createStores';
import { clearGlobalModalLocks, setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { forgetLayers } from '#/ui/layers/shownLayers';
import { GlobalModalHost } from './GlobalModalHost';
import { popupRegistry, registerAppPopups } from './popupRegistry';

/** From the most urgent to the least. */
const TYPES = [
  'app-update',
  'message-box',
  'guide-modal',
  'notification',
  'home-guide',
  'home-questionnaire',
  'batch-follow',
  'phone',
  'home-ad',
] as const;

/**
 * The id defaults to the type, so pop-ups of different types never share one unless a test passes
 * it.
 */
const ask = (type: string, id = type) =>
  act(() => stores.popupSchedulerStore.show(type, { id, scope: { type: 'global' } }));
/**
 * Answers in the order of `TYPES`, whatever the order on the screen.
 */
const shown = () => TYPES.filter((type) => screen.queryByText(type));
const close = (type: string) => fireEvent.press(screen.getByText(type));

beforeEach(() => {
  // Instead of each view its name, which closes it.
  for (const type of TYPES) {
    // `restoreAllMocks` removes these after each test, so they are set again before each render.
    jest
      .spyOn(popupRegistry[type], 'render')
      .mockImplementation((popup) => <Text onPress={popup.close}>{type}</Text>);
  }
  createStores();
  registerAppPopups();
  render(<GlobalModalHost />);
});
afterEach(() => {
  clearGlobalModalLocks('test');
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('every pop-up has its turn', () => {
  setGlobalModalLock('sheet', true);
  // Asked for from the least urgent up, so the order of asking can't explain the order of showing.
  // The lock holds back all but the update notice.
  for (const type of TYPES.toReversed()) ask(type);
  expect(shown()).toEqual(['app-update']);
  act(() => setGlobalModalLock('sheet', false));
  for (const type of TYPES) {
    expect(shown()).toEqual([type]);
    close(type);
  }
  expect(shown()).toEqual([]);
});

test('over the ad of a launch only an update notice shows', () => {
  // Sets the flag directly, as if the launch ad had just come up.
  const showAd = () =>
    act(() =>
      runInAction(() => {
        stores.appStore.adShow = true;
      }),
    );
  showAd();
  ask('home-ad');
  expect(shown()).toEqual([]);
  act(() => stores.appStore.closeFullScreenAd());
  expect(shown()).toEqual(['home-ad']);
  close('home-ad');

  // The ad is up again, yet the notice doesn't wait for it to close.
  showAd();
  ask('app-update');
  expect(shown()).toEqual(['app-update']);
});

test('a view on its way out does not end the next one of its name', () => {
  ask('phone', 'call');
  // Keeps the first view's own close function, to be called after a second pop-up has taken the
  // same id.
  const { onPress: closeFirst } = screen.getByText('phone').props;
  act(() => stores.popupSchedulerStore.dismiss('call'));
  ask('phone', 'call');
  act(() => closeFirst());
  expect(shown()).toEqual(['phone']);
});

test('the hidden page makes room for the next, and goes when it has loaded', () => {
  const { appStore } = stores;
  const open = (url: string) => {
    act(() => appStore.openHiddenWebview(url));
    return screen.UNSAFE_getByType(WebView).props;
  };
  const load = (page: { onLoad?: (event: object) => void }) =>
    act(() => page.onLoad?.({ nativeEvent: { loading: false } }));

  // Both sets of props are kept, so the first page can report its load after the second has
  // replaced it. That late report must not clear the second address.
  const first = open('https://a.example/1');
  const second = open('https://a.example/2');
  load(first);
  expect(appStore.webviewUrl).toBe('https://a.example/2');
  load(second);
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
});

// In the first case `initialized` is still "loading": the hidden picture alone is enough. In the
// second the error is enough, without `bootSplashHidden`.
test.each([
  ['its picture has gone', { initialized: 'loading', bootSplashHidden: true }],
  ['its picture failed to go', { initialized: 'error' }],
])('a sheet that was asked for during the launch opens when %s', async (_end, state) => {
  jest.useFakeTimers();
  // The host from `beforeEach` has no `OverlayHost` beside it, so it makes way for a tree that can
  // show sheets.
  screen.unmount();
  forgetLayers();
  render(
    <>
      <GlobalModalHost />
      <OverlayHost />
    </>,
  );
  act(() => stores.appStore.openClueForm(true));
  expect(screen.queryByText('立即预约')).toBeNull();
  act(() => void runInAction(() => Object.assign(stores.appStore, state)));
  // The async form also lets promises settle between timers.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('立即预约')).toBeOnTheScreen();
});
