import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import type { ApiResponse } from '#/api/types';
import { createStores } from '#/app/createStores';
import { stores, type UserInfo } from '#/core/state/stores';
import { drawScreens } from '#test/drawScreens';
import { useBoardList } from './boards/useBoardList';
import { MyCollege } from './colleges/MyCollege';
import { ReportDetail } from './detail/ReportDetail';
import { usePageADrag } from './library/usePageADrag';
import { useReportList } from './library/useReportList';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/features/web', () => ({
  EmbeddedWebView: ({ url }: { url: string }) => {
    const { Text } = jest.requireActual('react-native');
    return <Text>{url}</Text>;
  },
}));

type Call = { path: string; fields: unknown; resolve: (answer: ApiResponse<unknown>) => void };

/** Each stays out until the test answers it. */
let calls: Call[];

const sent = (path: string) => calls.filter((call) => call.path === path);
const answer = (call: Call | undefined, code: number, data: unknown = null) =>
  act(async () => call?.resolve({ code, message: '', data }));
const page = (data: string[], current_page = 1) => ({ data, total: 9, current_page, last_page: 3 });
const signIn = (info: UserInfo | null) =>
  act(async () =>
    runInAction(() => {
      stores.userStore.info = info;
    }),
  );

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  calls = [];
  jest
    .mocked(post)
    .mockImplementation(
      (path, fields) => new Promise((resolve) => calls.push({ path, fields, resolve } as Call)),
    );
});

describe('the reports', () => {
  const INDEX = 'applyreport/index';

  test.each([
    [1, 2],
    [2, 1],
  ])(
    'of a filter confirmed while page 2 is out replace the list (answers %d, %d)',
    async (...order) => {
      const { result } = renderHook(() => useReportList({}));
      await answer(sent(INDEX)[0], 0, page(['old']));
      await act(async () => void result.current.list.more());
      act(() => result.current.setCity(''));
      for (const call of order) {
        await answer(sent(INDEX)[call], 0, call === 1 ? page(['late'], 2) : page(['new']));
      }

      expect(result.current.list.items).toEqual(['new']);
      expect(result.current.areaLabel).toBe('不限');
      expect(sent(INDEX).map(({ fields }) => fields)).toMatchObject([
        { area_id: undefined, page: 1 },
        { page: 2 },
        { area_id: '', page: 1 },
      ]);
    },
  );

  test('ask four times at most for their options', async () => {
    renderHook(() => useReportList({}));
    for (let round = 0; round < 6; round += 1) {
      await answer(sent('applyoffer/enummajor')[round], 0, []);
      await answer(sent('applyreport/areas')[round], 1);
    }
    expect(sent('applyoffer/enummajor')).toHaveLength(4);
  });

  test('load one further page a drag, and make up for the end that they passed over', async () => {
    const { result } = renderHook(() => usePageADrag(useReportList({}).list, null));
    await answer(sent(INDEX)[0], 0, page(['a']));
    result.current.onScrollBeginDrag();
    await act(async () => void result.current.list.more());
    await answer(sent(INDEX)[1], 0, page(['b'], 2));
    await act(async () => void result.current.list.more());
    expect(sent(INDEX)).toHaveLength(2);
    await act(async () => result.current.onScrollBeginDrag());
    expect(sent(INDEX)[2]?.fields).toMatchObject({ page: 3 });
  });
});

test.each([
  [400, '1'],
  [1, undefined],
])(
  'after code %d the boards are asked for with province %p, beside another list',
  async (code, province_id) => {
    const INDEX = 'record/index';
    renderHook(() => useBoardList({}));
    const { result } = renderHook(() => useBoardList({ province_id: '1' }));
    await answer(sent(INDEX)[1], code);
    if (code === 400) await act(async () => void result.current.list.reload());
    expect(sent(INDEX)[2]?.fields).toMatchObject({ province_id, page: 1 });
  },
);

test('a report veils its figures when the login ends, and has a footer for all who may consult', async () => {
  await signIn({ id_guest: 1, token: 't', flag_noneed: 1 });
  drawScreens({ reportdetail: ReportDetail }, { name: 'reportdetail', params: { id: '1' } });
  await answer(sent('applyreport/show')[0], 0, {
    major_counts: { data: [{ name: '金融学', percent: '70' }] },
    bacher_passrate: { data: [{ axis_X: '985', axis_Y: '45' }] },
  });
  const shown = () =>
    ['70%', '45%', '???', '马上登录', '收藏'].filter((text) => screen.queryAllByText(text).length);

  expect(shown()).toEqual(['70%', '45%']);
  await signIn(null);
  expect(shown()).toEqual(['70%', '???', '马上登录', '收藏']);
  await signIn({ id_guest: 2, token: 'u', flag_noneed: 0 });
  expect(shown()).toEqual(['70%', '45%', '收藏']);
  expect(sent('applyreport/show')).toHaveLength(1);
});

test('我的高校 tells "not recorded" from "offline", and shows nobody the college of another', async () => {
  const check = () => sent('collegelib/checkusercollegeid').at(-1);
  render(<MyCollege onShowAll={() => {}} />);
  expect(screen.getByText('登录后查看我的高校信息')).toBeTruthy();

  await signIn({ id_guest: 1, token: 't' });
  await answer(check(), 400);
  fireEvent.press(screen.getByText('刷新'));
  await answer(check(), 0, { id: 6 });
  expect(screen.getByText(/\/college\/6$/)).toBeTruthy();

  await signIn({ id_guest: 2, token: 'u' });
  expect(screen.toJSON()).toBeNull();
  await answer(check(), 1);
  expect(screen.getByText(/暂未收录/)).toBeTruthy();
});
