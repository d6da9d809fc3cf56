/*
 * Takes a paged list from a failed first page through a reload and a failed second page to its
 * end. Answers are queued on one mocked loader, and its recorded page numbers show which events
 * really asked. The order matters: each step starts from the rows and the failure left by the one
 * before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import type { ApiResponse } from '#/api/types';
import { createStores } from '#/app/createStores';
import { PagedList } from './PagedList';
import type { ServerPage } from './readPage';
import { usePagedList } from './usePagedList';

const load = jest.fn<Promise<ApiResponse<ServerPage<string>>>, [number]>();

function Universities() {
  const list = usePagedList<string>('', load, { quiet: true });
  return (
    <PagedList list={list} keyOf={(name) => name} renderItem={({ item }) => <Text>{item}</Text>} />
  );
}

const page = (rows: string[], current_page: number, last_page: number) => ({
  code: 0,
  message: '',
  data: { data: rows, total: 9, current_page, last_page },
});
const failure = { code: 400, message: '网络异常', data: {} };
const list = () => screen.UNSAFE_getByType(FlatList);
const fire = (event: string) => act(async () => void fireEvent(list(), event));

test('whatever stands in the place of rows, and a failed page that a tap asks for again', async () => {
  createStores();
  load.mockResolvedValueOnce(failure);
  render(<Universities />);
  expect(screen.getByLabelText('加载中')).toBeOnTheScreen();
  await screen.findByText('加载失败了');
  // Without a shown first page the end of the list asks for nothing, so the count stays at one.
  await fire('endReached');
  expect(load).toHaveBeenCalledTimes(1);

  load.mockResolvedValueOnce(page(['牛津', '剑桥'], 1, 2));
  await act(async () => void fireEvent.press(screen.getByText('刷新')));
  expect(screen.getByText('剑桥')).toBeOnTheScreen();
  expect(screen.getByText('正在加载中...')).toBeOnTheScreen();

  // The first event takes the failure. The second finds `hasFailed` set and asks nothing, which
  // leaves the good page for the tap.
  load.mockResolvedValueOnce(failure).mockResolvedValueOnce(page(['剑桥'], 2, 2));
  await fire('endReached');
  await fire('endReached');
  expect(screen.queryByText('正在加载中...')).toBeNull();
  await act(async () => void fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(load.mock.calls).toEqual([[1], [1], [2], [2]]);
  // The repeated row stays, under the key `剑桥+1`.
  expect(screen.getAllByText('剑桥')).toHaveLength(2);
  expect(screen.getByText('没有更多数据了')).toBeOnTheScreen();
});
