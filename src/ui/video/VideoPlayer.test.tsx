/*
 * Tests VideoPlayer against a fake phone player: `report` sends the library's events, and the
 * tests read back speed, position and whether it plays. Fake timers pass the time until the
 * controls hide. Before each test the video has loaded and the controls are showing, so a test
 * that waits 4 seconds finds them gone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { useSharedValue } from 'react-native-reanimated';
import { IS_ANDROID } from '#/core/device/platform';
import { FullScreenModule } from '#/core/native/modules';
import { onBackKey } from '#/navigation/backKey';
import { drawScreens, navigation } from '#test/drawScreens';
import { press } from '#test/steps';
import { VideoPlayer } from './VideoPlayer';

type Listener = (payload?: object) => void;

/** The phone's player, as far as we use it. */
const mockPlayer = {
  listeners: new Map<string, Listener>(),
  // Keeps only the latest listener per event. `remove` may do nothing, because a later listener
  // replaces the earlier one.
  addListener(event: string, listener: Listener) {
    this.listeners.set(event, listener);
    return { remove() {} };
  },
  currentTime: 0,
  duration: 30,
  rate: 1,
  /** As on iPhones, where to have a speed is to play. */
  set playbackRate(rate: number) {
    this.rate = rate;
    this.playing = true;
  },
  playing: false,
  play() {
    this.playing = true;
  },
  pause() {
    this.playing = false;
  },
};

// Jest lifts these mocks above the imports and lets a factory use an outer variable like this one
// because its name begins with `mock`. It is read only when a component draws, by which time it
// exists.
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));
jest.mock('expo-screen-orientation', () => ({
  ...jest.requireActual('expo-screen-orientation'),
  lockAsync: jest.fn(async () => {}),
}));
jest.mock('#/navigation/backKey', () => ({ onBackKey: jest.fn(() => () => {}) }));

const callback = jest.fn();

function Article() {
  return (
    <VideoPlayer
      uri="https://x/lecture.mp4"
      scrollY={useSharedValue(0)}
      onProgressChange={() => {}}
      callback={callback}
    />
  );
}

const button = (name: string) => screen.queryByRole('button', { name });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const report = (event: string, payload?: object) =>
  act(() => mockPlayer.listeners.get(event)?.(payload));
const load = () => {
  const size = { width: 1920, height: 1080 };
  report('sourceLoad', { duration: 30, availableVideoTracks: [{ size }] });
};

// Order matters: timers are faked before anything can start one, and calls are cleared before
// drawing, since the first `callback(false)` comes with it. Clearing leaves the mocks'
// implementations in place.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(FullScreenModule, 'enable');
  drawScreens({ article: Article, univ: () => null });
  load();
  fireEvent.press(screen.getByLabelText('显示或隐藏播放控件'));
});
afterEach(() => jest.useRealTimers());

test('left alone, the controls and the speeds hide', () => {
  press('播放速度');
  press('0.75X');
  expect(mockPlayer.rate).toBe(0.75);
  expect(button('0.75X')).toBeNull();
  expect(screen.getByText('0.75x')).toBeOnTheScreen();

  wait(3000);
  press('播放速度');
  // The press on the speed button started the 4 seconds afresh: 6999 ms after the last choice the
  // panel still stands.
  wait(3999);
  expect(button('2X')).toBeOnTheScreen();
  wait(1);
  expect(button('2X')).toBeNull();
  expect(button('全屏')).toBeNull();
});

test('a paused video stays so at another speed', () => {
  press('暂停');
  press('播放速度');
  press('2X');
  // The fake starts playing as soon as its speed is set, so this holds only if the pause comes
  // after the speed.
  expect(mockPlayer).toMatchObject({ rate: 2, playing: false });
});

test('played to its end, it starts over', () => {
  report('timeUpdate', { currentTime: 30, bufferedPosition: 30 });
  mockPlayer.currentTime = 30;
  // The player stops by itself at the end; with `playing` false, Video ignores the late report
  // below.
  mockPlayer.pause();
  report('playToEnd');
  // Android goes on reporting where it stands.
  report('timeUpdate', { currentTime: 30, bufferedPosition: 30 });
  expect(screen.getByText('00:00:00')).toBeOnTheScreen();

  // With the controls away only the button in the middle is left.
  wait(4000);
  press('播放');
  expect(mockPlayer).toMatchObject({ currentTime: 0, playing: true });
});

// The last column tells whether a load after leaving plays: the back key stays on the article,
// another screen takes its focus away.
test.each([
  ['the back key', () => jest.mocked(onBackKey).mock.lastCall?.[0](), true],
  ['another screen', () => navigation.navigate('univ'), false],
])('%s ends full screen once', (_, leave, plays) => {
  press('全屏');
  expect(navigation.getCurrentOptions()).toMatchObject({ gestureEnabled: false });
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.LANDSCAPE);

  act(() => void leave());
  // What loads late doesn't begin to talk under another screen.
  load();
  expect(mockPlayer.playing).toBe(plays);
  act(() => void (navigation.canGoBack() && navigation.goBack()));
  expect(navigation.getCurrentOptions()).toMatchObject({ gestureEnabled: true });
  screen.unmount();

  // Exactly three: at first, on entering and on leaving. Neither coming back to the article nor
  // unmounting may add a fourth.
  expect(callback.mock.calls).toEqual([[false], [true], [false]]);
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.PORTRAIT_UP);
  expect(jest.mocked(FullScreenModule.enable).mock.calls).toEqual(
    IS_ANDROID ? [[true], [false]] : [],
  );
});
