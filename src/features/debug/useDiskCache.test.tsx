import { act, renderHook } from '@testing-library/react-native';
import { UtilModule } from '#/core/native/modules';
import { useDiskCache } from './useDiskCache';

jest.mock('#/core/device/platform', () => ({
  ...jest.requireActual('#/core/device/platform'),
  IS_ANDROID: true,
}));

test('the size is read again only when the clear has ended', async () => {
  const sizes = await UtilModule.getAppCache();
  let diskCacheSize = '12 MB';
  jest
    .spyOn(UtilModule, 'getAppCache')
    .mockImplementation(async () => ({ ...sizes, diskCacheSize }));
  jest.spyOn(UtilModule, 'clearAllCache').mockImplementation(async () => {
    await Promise.resolve();
    diskCacheSize = '0 B';
  });
  const { result } = renderHook(useDiskCache);
  await act(async () => {});
  expect(result.current.size).toBe('12 MB');
  await act(result.current.clear);
  expect(result.current.size).toBe('0 B');
});
