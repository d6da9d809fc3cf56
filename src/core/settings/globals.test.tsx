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

test('an Android phone is asked for its model only when somebody needs it', () => {
  const readModel = jest.fn(() => 'Mi 14');
  jest.isolateModules(() => {
    jest.doMock('#/core/device/phoneModel', () =>
      Object.defineProperty({ __esModule: true }, 'modelName', { get: readModel }),
    );
    const fresh: typeof import('./globals') = require('./globals');
    if (!IS_IOS) expect(readModel).not.toHaveBeenCalled();
    expect(fresh.DEVICE_INFO).toMatchObject({ mobiletype: 'Mi 14', deviceModel: 'Mi 14' });
  });
});

test('debugging means any API host but the production one', () => {
  expect(IS_DEBUG()).toBe(false);
  globals.API_HOST = config.testApiBase;
  expect(IS_DEBUG()).toBe(true);
  globals.API_HOST = config.apiBase;
  expect(IS_DEBUG()).toBe(false);
});
