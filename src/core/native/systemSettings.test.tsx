import { Linking, PermissionsAndroid, Platform } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';
import { getPushIsOpen } from './getPushIsOpen';
import { openAppSystemSettings, openPushSetting } from './systemSettings';

test('without modules of its own the app opens the real settings and reads the real permission', async () => {
  const open = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  await openAppSystemSettings();
  await openPushSetting();
  expect(open).toHaveBeenCalledTimes(2);

  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect([await getPushIsOpen(), await getPushIsOpen()]).toEqual([IS_ANDROID, false]);
});
