import { act, render, screen, userEvent } from '@testing-library/react-native';
import { IS_IOS } from '#/core/device/platform';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { createStores } from '../createStores';
import { App } from './App';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), isRunningInExpoGo: () => false }));
jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: {} }),
}));

test('only Android asks for consent before the tabs, and a toast of the launch outlasts it', async () => {
  // The tab bar's own timer would otherwise fire at some moment outside `act`.
  jest.useFakeTimers();
  createStores();
  render(<App />);
  if (!IS_IOS) {
    const full = { status: 500, key: '', value: null } as const;
    const store = jest.spyOn(appStorage, 'setItem').mockResolvedValue(full);
    await userEvent.press(await screen.findByText('同意并继续'));
    expect(screen.getByText('手机存储空间不足，请清理后重试')).toBeOnTheScreen();
    store.mockRestore();
    await act(() => jest.advanceTimersByTimeAsync(600));
  }
  act(() => toast.text('网络异常', 60_000));
  if (!IS_IOS) await userEvent.press(screen.getByText('同意并继续'));
  expect(await screen.findByText('首页')).toBeOnTheScreen();
  // A route without defaults, opened without parameters.
  expect(RootNavigation.getRootState()?.routes?.[0]?.params).toEqual({});
  expect(screen.getByText('网络异常')).toBeOnTheScreen();

  // The layers over all screens are drawn after the launch.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // An iPhone asks its screens for the colour of the system's bar, not the toolkit's component.
  const lightScreens = () => screen.UNSAFE_queryAllByProps({ statusBarStyle: 'light' }).length;
  // TalkBack goes by this; a modal layer keeps only VoiceOver from what lies beside it.
  const hiddenPages = () =>
    screen.UNSAFE_queryAllByProps({ importantForAccessibility: 'no-hide-descendants' }).length;
  expect(hiddenPages()).toBe(0);
  act(() => stores.imageStore.openModal('https://a.test/1.png'));
  expect(lightScreens() > 0).toBe(IS_IOS);
  expect(hiddenPages()).toBeGreaterThan(0);
  act(() => stores.imageStore.closeModal());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(lightScreens()).toBe(0);
  expect(hiddenPages()).toBe(0);
});

test("a browser's way back closes a picture first, and takes the menu with its page", async () => {
  jest.useFakeTimers();
  await appStorage.setItem('isAgreeAgreement', true);
  createStores();
  render(<App />);
  await screen.findByText('首页');
  const { appStore, imageStore } = stores;
  const screens = () => RootNavigation.getRootState()?.routes?.map(({ name }) => name);
  const goBack = () => act(async () => RootNavigation.dispatch({ type: 'GO_BACK' }));

  await act(async () => RootNavigation.navigate('demo'));
  act(() => imageStore.openModal('https://a.test/1.png'));
  await goBack();
  expect(imageStore.isModalOpen).toBe(false);
  expect(screens()).toEqual(['tab', 'demo']);

  act(() => appStore.openTopMenu(true));
  await goBack();
  expect(screens()).toEqual(['tab']);
  expect(appStore.showTopMenu).toBe(false);
});
