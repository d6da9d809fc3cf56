/*
 * Runs `pickPhoto` against a mocked picker, alert and permission answers, and checks both the
 * address it returns and the toasts it raises. `answer` sets what the student and the system will
 * say, so it has to come before the call. One table serves every platform: its expectations switch
 * on `IS_ANDROID`.
 */
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';
import { events } from '#/core/state/events';
import { systemAlert } from '#/core/toast/systemAlert';
import { pickPhoto } from './photos';

// `./photos` imports this module at load, but `pickPhoto` uses nothing from it, so an empty object
// will do.
jest.mock('expo-image-manipulator', () => ({}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(async () => ({ assets: [{ uri: 'file:///photo.jpg' }] })),
  requestMediaLibraryPermissionsAsync: jest.fn(),
}));
jest.mock('#/core/toast/systemAlert', () => ({ systemAlert: jest.fn() }));

const PHOTO = 'file:///photo.jpg';
const REFUSED = IS_ANDROID ? '获取权限失败,请去权限管理中打开App的相册权限!' : '获取相册权限失败!';

/**
 * Gives both permission interfaces the same verdict, so that a row holds whichever of them is
 * asked.
 */
function answer(goesOn: boolean, granted: boolean, version = 32) {
  jest.mocked(systemAlert).mockResolvedValue(goesOn);
  jest.mocked(requestMediaLibraryPermissionsAsync).mockResolvedValue({ granted } as never);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(granted ? 'granted' : 'denied');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
}

test.each<[string, Parameters<typeof answer>, string | undefined, string[]]>([
  ['allows it', [true, true], PHOTO, []],
  ['refuses', [true, false], undefined, [REFUSED]],
  // Only Android explains first.
  ['reads the explanation and stops', [false, true], IS_ANDROID ? undefined : PHOTO, []],
  // There the system has nothing to ask, and would refuse.
  ['has Android 13', [true, !IS_ANDROID, 33], PHOTO, []],
])('a student %s', async (_case, answers, photo, told) => {
  // `toast` is not mocked: its messages are caught on the event bus, in the order they were sent.
  const toasts: string[] = [];
  const stop = events.on('toast', ({ text }) => toasts.push(text));
  answer(...answers);
  expect(await pickPhoto()).toBe(photo);
  expect(toasts).toEqual(told);
  stop();
});

test('a picker that fails or is closed says nothing', async () => {
  answer(true, true);
  // A rejection ends in the `catch`; a closed picker brings `assets: null`, which the optional
  // chaining turns into `undefined`.
  jest.mocked(launchImageLibraryAsync).mockRejectedValueOnce(new Error('no activity'));
  expect(await pickPhoto()).toBeUndefined();
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await pickPhoto()).toBeUndefined();
});
