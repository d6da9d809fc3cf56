/*
 * Checks the rules of the boards without a network. `post` is mocked but the ranking requests
 * above it are real, so the tests see the paths that are asked for as well as what becomes of the
 * answers. The helpers are fed texts, numbers and nonsense, as links and records may hold them.
 * The loader gets promises which the test settles by hand, which fixes the order of arrival.
 */
import { post } from '#/api/client/post';
import type { ApiResponse } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { BoardLoader } from './BoardLoader';
import { measureOf } from './measureOf';
import { firstTab, getAllList, getRankDetails, topListShare } from './topBoards';
import { chipsOf, DEFAULT_QUERY, isApplied, readQuery } from './ukBoards';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
// Jest lifts this call above the imports, so the factory has to `require` the real rankings itself
// instead of using an imported name.
jest.mock('#/api/catalogue', () => ({ api: require('#/api/catalogue/rankings').rankings }));
jest.mock('#/api/clientConfig', () => ({ ShareUrlPrefix: () => '' }));
jest.mock('#/core/toast/toast', () => ({ toast: { error: jest.fn() } }));

const ok = <Data>(data: Data) => ({ code: 0, message: '', data });
const REFUSED = { code: 1, message: '繁忙', data: null };

// The reset also drops the prepared answers, so each test that reaches `post` must set its own.
// `ShareUrlPrefix` is mocked by a plain function and keeps working.
beforeEach(() => jest.resetAllMocks());

test.each([
  [12, ['dsranking', 'dsranking'], '美国顶级项目榜', '12'],
  ['7', ['applyranking', 'successfulranking'], '英国地区排行榜', '7'],
  ['10,11', ['applyranking', 'successfulranking'], '港新地区排行榜', '10'],
  [undefined, ['applyranking', 'successfulranking'], '港新地区排行榜', '10'],
])('the region %s', async (country, paths, title, shared) => {
  // The answer has code 0 but no list as its data, so both boards are expected to be empty lists
  // and not a failure.
  jest.mocked(post).mockResolvedValue(ok({}));
  expect(await getAllList(country, 2023)).toEqual(ok([[], []]));
  expect(jest.mocked(post).mock.calls.map(([path]) => path)).toEqual(
    paths.map((path) => `applyoffer/${path}`),
  );
  // The tab counts from 0 and the link from 1, so tab 1 ends in `/2`. The pair '10,11' and a
  // missing region are both shared as '10'.
  expect(topListShare(country, { id: 2023, name: '2023年' }, 1)).toMatchObject({
    shareTitle: `Orvane留学2023年${title}`,
    shareLink: `/applyranking/${shared}/2023/2`,
  });
});

test('one refused board fails both, and the data-science board must be a list', async () => {
  // The first two answers go to the two requests of `getAllList`, the lasting one to
  // `getRankDetails`. That one reports success without a list and must come out as code 1.
  jest
    .mocked(post)
    .mockResolvedValueOnce(ok([]))
    .mockResolvedValueOnce(REFUSED)
    .mockResolvedValue(ok({}));
  expect(await getAllList('7', 2023)).toMatchObject({ code: 1, message: '繁忙' });
  expect(await getRankDetails('12', 2022)).toMatchObject({ code: 1 });
});

test('parameters come as texts, as numbers or as nonsense', () => {
  // The text '0' means the first board although it is truthy, while a text such as 'x' picks the
  // second.
  expect([undefined, '', 0, '0', 1, 'x'].map(firstTab)).toEqual([0, 0, 0, 0, 1, 1]);
  expect(readQuery({ rank_year: 'x', rank_from: '3', rank_type: '', relate_id: 12 })).toEqual({
    ...DEFAULT_QUERY,
    rank_from: 3,
    relate_id: 12,
  });
});

test('a group and a class with the same id are two chips', () => {
  const chips = chipsOf([
    { id: 6, name: '商科', children: [{ id: 6, name: '金融' }] },
    { id: 7, name: null, children: [] },
  ]);
  // The default query means group 6, so class 6 must stay unmarked. A group without a name is
  // called just '全部'.
  expect(chips.map((chip) => [chip.name, isApplied(chip, DEFAULT_QUERY)])).toEqual([
    ['全部商科', true],
    ['金融', false],
    ['全部', false],
  ]);
});

test.each([
  [1, { apply_count: 1234567.5 }, { apply_count: 2469135 }, 50, '1,234,567.5'],
  [2, { pass_count: 'x' }, { pass_count: 0 }, 0, '0'],
  [3, { difficult_rate: 92.5 }, {}, 92.5, '92.5%'],
  [9, { accept_rate: '40' }, {}, 40, '40%'],
])('the measure of board %i', (from, row, first, value, text) => {
  // In the first case 1234567.5 is half of 2469135, hence 50. In the second the first row has 0,
  // and the value is 0 instead of a division by zero. Board 9 does not exist and falls back to the
  // acceptance rate.
  expect(measureOf(from, { major_id: 2, ...row }, { major_id: 1, ...first })).toMatchObject({
    value,
    text,
  });
});

test('the newest choice wins, and after a failure the applied one is asked for again', async () => {
  // Holds the requests in the order they were made, each with the function that settles its
  // promise.
  const asked: { query: string; answer: (answer: ApiResponse<string>) => void }[] = [];
  const board = new BoardLoader<string, string>(
    'first',
    (query) => new Promise((answer) => asked.push({ query, answer })),
  );
  const [older, newer] = ['older', 'newer'].map((query) =>
    board.load(query, { showsWaiting: true }),
  );
  asked[0]?.answer(ok('old rows'));
  await older;
  // The older answer has come, but the newer request is still open, so the waiting sign must stay.
  expect(board.showsWaiting).toBe(true);
  asked[1]?.answer(ok('new rows'));
  await newer;
  expect([board.applied, board.data]).toEqual(['newer', 'new rows']);
  expect(board.showsWaiting).toBe(false);

  const refused = board.load('refused');
  asked[2]?.answer(REFUSED);
  await refused;
  expect(board.status).toBe('error');
  expect(toast.error).toHaveBeenCalledWith('繁忙');
  // Without a query the loader asks for 'newer', the last one applied, and not for 'refused'. This
  // request is never answered, so it is `leave` that ends the waiting.
  void board.load(undefined, { showsWaiting: true });
  expect(asked[3]?.query).toBe('newer');
  board.leave();
  expect(board.showsWaiting).toBe(false);
});
