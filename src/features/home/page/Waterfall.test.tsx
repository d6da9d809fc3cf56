/*
 * Takes one mounted waterfall through two refused pages: a tap on the foot fetches the first
 * again, the network's return the second. The mocked post logs the page of each waterfall request
 * in asked, so a number that comes twice means the same page was asked for again and not skipped.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { AdExposure } from './AdExposure';
import { Waterfall } from './Waterfall';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

test('refused cards come with a tap, or with the network', async () => {
  createStores();
  let isRefused = true;
  const asked: unknown[] = [];
  jest.mocked(post).mockImplementation(async (path, fields) => {
    if (path !== 'v4/getWaterFall') return { code: 0, message: '', data: null } as never;
    asked.push(fields?.page ?? 1);
    const waterfall = [{ obj_type: '1', id: asked.length, school_name: `学校${asked.length}` }];
    return { code: isRefused ? 500 : 0, message: '', data: { waterfall, page: 2 } } as never;
  });
  render(
    <Waterfall
      ref={null}
      header={<View />}
      exposure={new AdExposure()}
      onRefresh={() => {}}
      onScroll={() => {}}
    />,
  );
  const more = () => act(stores.homeStore.loadWaterfallData);
  const online = (isOnline: boolean) => act(async () => onlineManager.setOnline(isOnline));

  await more();
  expect(screen.queryByText('加载中...')).toBeNull();
  isRefused = false;
  await act(async () => void fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(screen.getByText('加载中...')).toBeOnTheScreen();

  isRefused = true;
  await more();
  isRefused = false;
  await online(false);
  // Page 2 was refused, and going offline asks for nothing, so the log still has three entries.
  expect(asked).toEqual([1, 1, 2]);
  await online(true);
  expect(asked).toEqual([1, 1, 2, 2]);
  // The last request succeeded and cleared the failure, so this second return of the network must
  // add no fifth entry.
  await online(false);
  await online(true);
  expect(asked).toHaveLength(4);
  expect(stores.homeStore.waterfall.list).toHaveLength(2);
});
