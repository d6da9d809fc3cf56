import { act, renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { onScreenshot } from '#/core/native/onScreenshot';
import { setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { useScreenshotShare } from './useScreenshotShare';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/core/native/onScreenshot', () => ({ onScreenshot: jest.fn() }));
jest.mock('#/core/device/captureView', () => ({
  captureView: async () => '/tmp/page.png',
}));
jest.mock('#/core/device/captureWholeScreen', () => ({
  captureWholeScreen: async () => 'file:///tmp/page.png',
}));

const showPage = (name: string) =>
  setRootNavigation({
    current: {
      getRootState: () => ({ routes: [{ key: name, name, params: { id: 12, pageId: 94 } }] }),
      navigate() {},
      goBack() {},
      resetRoot() {},
      dispatch() {},
    },
  });

test('who has logged in is offered to share a screenshot, unless something lies over the page or they leave it', async () => {
  jest.useFakeTimers({ now: 1000 });
  const listeners = new Set<() => void>();
  jest.mocked(onScreenshot).mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: 'code' });
  const { appStore, userStore } = createStores();
  runInAction(() => {
    appStore.deviceId = 'device';
    appStore.appState = 'active';
  });
  const takeScreenshot = (then = () => {}) =>
    act(async () => {
      for (const listener of listeners) listener();
      then();
      await jest.advanceTimersByTimeAsync(1000);
    });
  const { unmount } = renderHook(() => useScreenshotShare({ current: null }));
  showPage('newmajor');
  await takeScreenshot();
  expect(appStore.showShare).toBe(false);

  runInAction(() => {
    userStore.info = { id_guest: 34, token: 'token' };
  });
  setGlobalModalLock('sample', true);
  await takeScreenshot();
  setGlobalModalLock('sample', false);
  showPage('setting');
  await takeScreenshot();
  showPage('newmajor');
  await takeScreenshot(() => showPage('newuniv'));
  expect(appStore.showShare).toBe(false);

  showPage('newmajor');
  await takeScreenshot();
  expect(stores.appStore).toMatchObject({
    showShare: true,
    shareImage: expect.stringMatching(/^file:\/\/\/tmp\/page\.png\?t=\d+$/),
    shareCodeImage: 'data:image/jpeg;base64,code',
    pageInfo: { page: 94, related_id: 12 },
  });
  unmount();
  expect(listeners.size).toBe(0);
  jest.useRealTimers();
});
