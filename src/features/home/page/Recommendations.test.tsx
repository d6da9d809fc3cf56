/*
 * Renders the page on real stores with only `post` mocked, and takes the connection away twice:
 * before any card has come, and after.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { Recommendations } from './Recommendations';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

test('without a network the page says so until cards have come, which then stay', async () => {
  // Has to come first, as `connect` writes to the app store.
  createStores();
  const connect = (isConnected: boolean) =>
    act(async () =>
      runInAction(() => {
        stores.appStore.isConnected = isConnected;
      }),
    );
  // The id matters: cards without one count as placeholders and wouldn't keep the list on the
  // page.
  const waterfall = [{ obj_type: '1', id: 1, school_name: '牛津大学' }];
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: { waterfall, page: 2 } });
  await connect(false);
  render(<Recommendations ref={null} onRefresh={() => {}} onScroll={() => {}} />);
  expect(screen.getByText('网络连接不可用')).toBeOnTheScreen();

  await connect(true);
  await act(stores.homeStore.loadWaterfallData);
  await connect(false);
  // Offline again, yet the list stays.
  expect(screen.queryByText('网络连接不可用')).toBeNull();
  expect(screen.getByText('加载中...')).toBeOnTheScreen();
});
