/*
 * Runs `SquareModel` against a fake server and fake timers, and checks its requests, lists and
 * statuses. `server` maps each path to a function that a test may replace midway; the mocked
 * `post` looks it up, waits and answers. Every test begins with new stores, a signed-in student
 * and a watched model, which isn't loaded until the test asks for it. The delays decide which
 * answer overtakes which, so they matter as much as the data.
 */
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { SquareModel } from './SquareModel';

// Jest lifts these calls above the imports, so the model already gets the mocks when it loads.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));

const BOARD = 'v2/case_square/getmydashboard';
const FILTER = 'v2/case_square/case_filter';
const CASES = 'v2/case_square/case_list';
const FOCUS = 'v2/case_square/recommendList';
const FOLLOW = 'focus/frontend/Index/follow';
/**
 * Any code but 0 counts as a refusal; the mocked `post` still resolves and doesn't throw.
 */
const REFUSED = () => ({ code: 1 });

type Answer = { code?: number; data?: unknown; after?: number };

let server: Record<string, (fields: Fields) => Answer>;
let model: SquareModel;
let stop: () => void;
const onGuideCase = jest.fn();

/**
 * The async form also lets promises run between timers, which chained requests need. One second is
 * ample for answers that take 10 ms each.
 */
const wait = (ms = 1000) => jest.advanceTimersByTimeAsync(ms);
/**
 * Gives the fields of each request to a path in order, so its length is the number of requests.
 */
const asked = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields] : []));
const recommended = () => model.lists.recommend_case.items.map(({ id_news }) => id_news);
/**
 * The id of a row tells which request brought it: the chip 'qs' and page 1 give 'qs1'. Without a
 * `search_option` the `case_model` is used, as in 'sameschool1'. Three pages leave more to load
 * after the first.
 */
const cases = ({ search_option, case_model, page }: Fields) => ({
  data: { data: [{ id_news: `${search_option ?? case_model}${page}` }], last_page: 3 },
});
const signIn = (id_guest: number) =>
  runInAction(() => {
    stores.userStore.info = { id_guest, token: 'token' };
  });
const start = async () => {
  void model.init();
  await wait();
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  createStores();
  signIn(1);
  server = {
    [BOARD]: () => ({ data: { data: { college_name: '南京大学' } } }),
    [FILTER]: () => ({ data: { sameschool_case: { total_count: 3, college_name: '南京大学' } } }),
    [CASES]: cases,
    // The first answer has two rows with the same id 5 but types 1 and 2, so a test can tell
    // whether a change hits the right one. Once a cursor is sent back, the list is empty and both
    // flags are 0, which marks the end.
    [FOCUS]: ({ college_cursor }) => ({
      data: {
        list: college_cursor ? [] : [1, 2].map((type) => ({ id: 5, type })),
        college_cursor: 1,
        major_cursor: 7,
        has_college: 0,
        has_major: college_cursor ? 0 : 1,
      },
    }),
  };
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    // A path with no entry succeeds with null data after 10 ms, so a test needs to name only the
    // answers it cares about.
    const { code = 0, data = null, after = 10 } = server[path]?.(fields) ?? {};
    await clock.sleep(after);
    return { code, data, message: '' };
  });
  model = new SquareModel();
  stop = model.watch(onGuideCase);
});
afterEach(() => {
  // Ends the watch, or this model would still hear the events that later tests emit.
  stop();
  jest.useRealTimers();
});

test.each([50, 500])('a chip replaces a second page that takes %i ms', async (after) => {
  await start();
  // The chip's answer takes 100 ms, so the second page comes before it at 50 and after it at 500.
  // In both cases only the chip's rows may remain.
  server[CASES] = (fields) => ({ ...cases(fields), after: fields.page === 2 ? after : 100 });
  void model.more();
  void model.chooseSubfilter('qs');
  await wait();
  expect(recommended()).toEqual(['qs1']);

  // The same chip again takes the filter off, and the status turns to loading at once, before any
  // answer. The full reload on top of it still ends with the unfiltered 'all1'.
  void model.chooseSubfilter('qs');
  expect(model.statuses.recommend_case).toBe('loading');
  await start();
  expect(recommended()).toEqual(['all1']);
});

test('a refused chip shows the failure and no old rows; 刷新 asks for its first page', async () => {
  await start();
  server[CASES] = REFUSED;
  void model.chooseSubfilter('qs');
  await wait();
  expect([model.statuses.recommend_case, recommended()]).toEqual(['error', []]);
  server[CASES] = cases;
  // The retry keeps the chip whose request was refused: it brings 'qs1' and not 'all1'.
  void model.retry('recommend_case');
  await wait();
  expect(recommended()).toEqual(['qs1']);
});

test('a board or a school list that could not be loaded is not taken for an empty one', async () => {
  const good = server;
  server = { ...good, [BOARD]: REFUSED, [FILTER]: REFUSED };
  const statuses = () => [
    model.boardStatus,
    model.statuses.dreamschool_case,
    model.statuses.recommend_case,
  ];
  expect(statuses()).toEqual(['loading', 'loading', 'loading']);
  await start();
  // The recommendations succeed because only the board and the filter are refused; their own path
  // still answers.
  expect(statuses()).toEqual(['error', 'error', 'success']);
  server = good;
  // Retrying this one list must also mend the board that failed along with it.
  void model.retry('dreamschool_case');
  await wait();
  expect(statuses()).toEqual(['success', 'success', 'success']);
});

test('an overtaken reload starts no lists', async () => {
  void model.init();
  await start();
  // One request for the recommendations and one for the same-school cases. Had the first load gone
  // on as well, there would be four.
  expect(asked(CASES)).toHaveLength(2);
});

test('the next student gets nothing of the last one: no rows, no late page, no guide press', async () => {
  // Only the first page of the recommendations is quick. The same-school list and second pages
  // take 1500 ms, longer than the second that `start` waits, so they are still on their way at the
  // logout.
  server[CASES] = (fields) => ({
    ...cases(fields),
    after: fields.page === 1 && fields.search_option ? 10 : 1500,
  });
  await start();
  void model.more();
  events.emit('caseSquareSameSchoolGuideTargetPress');
  stores.userStore.logout();
  // Checked with no wait after the logout: the rows must be gone at once, not when the next load
  // ends.
  expect(Object.values(model.lists).flatMap(({ items }): readonly unknown[] => items)).toEqual([]);

  signIn(2);
  await start();
  // The last student's second page is due 1500 ms after it was asked for, past the end of `start`.
  // This wait lets it arrive, to show that it is dropped.
  await wait();
  expect(recommended()).toEqual(['all1']);
  expect(onGuideCase).not.toHaveBeenCalled();
});

test('a login that is announced before anyone notices it fills the lists', async () => {
  stores.userStore.logout();
  await start();
  // MobX holds reactions back until the outermost action ends, so `init` is called here before
  // anything could react to the new student.
  runInAction(() => {
    signIn(2);
    void model.init();
  });
  await wait();
  expect([model.boardStatus, recommended()]).toEqual(['success', ['all1']]);
});

test('a tab chosen while the board is on its way opens, unless there is no board', async () => {
  model.setTab('dreamschool_case');
  // Until the board's answer comes the square counts as not locked, so the chosen tab stands.
  expect([model.isLocked, model.tab]).toEqual([false, 'dreamschool_case']);
  void model.load();
  await wait();
  expect([model.isLocked, model.tab]).toEqual([false, 'dreamschool_case']);
  // An answer without a college name means no board: the square locks and the tab falls back to
  // the recommendations.
  server[BOARD] = () => ({ data: { data: {} } });
  void model.load();
  await wait();
  expect([model.isLocked, model.tab]).toEqual([true, 'recommend_case']);
});

test('a press on the guide before the list has come opens its first case, once', async () => {
  events.emit('caseSquareSameSchoolGuideTargetPress');
  await start();
  // The second load brings the same first case again, but the press was used up by the first.
  await start();
  expect(onGuideCase.mock.calls).toEqual([['sameschool1']]);
});

test('recommendations go on from their cursors, one load at a time, to their end', async () => {
  await start();
  model.setTab('dreamschool_case');
  void model.more();
  // Meets the load of the line before, still running, and sends nothing. The call after the wait
  // finds both flags at 0 and sends nothing either, which leaves two requests.
  void model.more();
  await wait();
  void model.more();
  expect(asked(FOCUS)).toEqual([
    { college_cursor: 0, major_cursor: 0, has_college: 1, has_major: 1 },
    { college_cursor: 1, major_cursor: 7, has_college: 0, has_major: 1 },
  ]);
});

test('a follow is sent once, and changes its own row if it succeeds', async () => {
  await start();
  const school = { id: 5, type: 1 };
  const followed = () => model.lists.focus.items.map(({ focused }) => Boolean(focused));
  server[FOLLOW] = REFUSED;
  const say = jest.spyOn(toast, 'error').mockImplementation();
  void model.follow(school);
  await wait();
  expect(followed()).toEqual([false, false]);
  expect(say).toHaveBeenCalledTimes(1);

  delete server[FOLLOW];
  void model.follow(school);
  void model.follow(school);
  await wait();
  // Three calls make two requests: the refused one, and one for the two quick presses.
  expect(asked(FOLLOW)).toEqual(Array(2).fill({ focus_item_id: 5, type: 1, status: 1 }));
  // Both rows have the id 5; only the one of type 1 may change.
  expect(followed()).toEqual([true, false]);
  expect(asked('focus/frontend/home/followedMajorCollege')).toHaveLength(1);
});
