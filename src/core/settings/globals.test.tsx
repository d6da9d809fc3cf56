import { IS_IOS } from '#/core/device/platform';
import { uniqueDeviceId } from '#/core/device/uniqueDeviceId';
import { appStorage } from '#/core/storage/appStorage';
import { config } from './config';
import { DEVICE_INFO, globals, IS_DEBUG, initDeviceId } from './globals';

jest.mock('#/core/device/uniqueDeviceId', () => ({
  uniqueDeviceId: jest.fn(async () => 'its own'),
}));

test('an iPhone keeps the id of its first launch, Android waits for the consent', async () => {
  const first = await initDeviceId();
  expect(first).toBe(DEVICE_INFO.deviceId);
  await appStorage.setItem('appDeviceId', 'of the first launch');
  expect(await initDeviceId()).toBe(IS_IOS ? 'of the first launch' : 'unknown');
});

test('"unknown" is never kept as an id', async () => {
  await appStorage.removeItem('appDeviceId');
  jest.mocked(uniqueDeviceId).mockResolvedValueOnce('unknown');
  await initDeviceId();
  expect((await appStorage.getItem('appDeviceId')).value).toBeFalsy();
  await appStorage.setItem('appDeviceId', 'unknown');
  expect(await initDeviceId()).toBe(IS_IOS ? 'its own' : 'unknown');
});

test('debugging means any API host but the production one', () => {
  expect(IS_DEBUG()).toBe(false);
  globals.API_HOST = config.testApiBase;
  expect(IS_DEBUG()).toBe(true);
  globals.API_HOST = config.apiBase;
  expect(IS_DEBUG()).toBe(false);
});
