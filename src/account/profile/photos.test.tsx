import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';
import { events } from '#/core/state/events';
import { systemAlert } from '#/core/toast/systemAlert';
import { pickPhoto } from './photos';

jest.mock('expo-image-manipulator', () => ({}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(async () => ({ assets: [{ uri: 'file:///photo.jpg' }] })),
  requestMediaLibraryPermissionsAsync: jest.fn(),
}));
jest.mock('#/core/toast/systemAlert', () => ({ systemAlert: jest.fn() }));

const PHOTO = 'file:///photo.jpg';
const REFUSED = IS_ANDROID ? '获取权限失败,请去权限管理中打开App的相册权限!' : '获取相册权限失败!';

type Access = 'granted' | 'single photos' | 'denied';

function answer(goesOn: boolean, access: Access) {
  jest.mocked(systemAlert).mockResolvedValue(goesOn);
  jest
    .mocked(requestMediaLibraryPermissionsAsync)
    .mockResolvedValue({ granted: access !== 'denied' } as never);
  jest
    .spyOn(PermissionsAndroid, 'request')
    .mockResolvedValue(access === 'granted' ? 'granted' : 'denied');
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(access === 'single photos');
}

test.each<[string, boolean, Access, string | undefined, string[]]>([
  ['allows all photos', true, 'granted', PHOTO, []],
  ['allows single photos', true, 'single photos', PHOTO, []],
  ['allows none', true, 'denied', undefined, [REFUSED]],
  // Only Android explains first.
  ['reads the explanation and stops', false, 'granted', IS_ANDROID ? undefined : PHOTO, []],
])('a student %s', async (_case, goesOn, access, photo, told) => {
  const toasts: string[] = [];
  const stop = events.on('toast', ({ text }) => toasts.push(text));
  answer(goesOn, access);
  expect(await pickPhoto()).toBe(photo);
  expect(toasts).toEqual(told);
  stop();
});

test('a picker that fails or is closed says nothing', async () => {
  answer(true, 'granted');
  jest.mocked(launchImageLibraryAsync).mockRejectedValueOnce(new Error('no activity'));
  expect(await pickPhoto()).toBeUndefined();
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await pickPhoto()).toBeUndefined();
});
