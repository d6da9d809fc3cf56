/*
 * Tests the loading of a university's page, the sections made from it and the timing of the rank
 * bubble. The request function is replaced beneath the api, so the real loading code runs on
 * prepared answers. The bubble's tests use fake timers and fresh stores, set up by `open` and
 * undone after each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { loadUniversity } from './loadUniversity';
import { sectionsOf } from './sectionsOf';
import type { UnivBaseInfo } from './UnivBaseInfo';
import { useRankBubble } from './useRankBubble';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const SOME = { list: [{ id: 1 }] };
/**
 * The keys are the last words of the request paths. The country isn't a British one, so the
 * reports can show.
 */
const FULL = {
  getBaseInfo: { country_id: 11, choose_reason: '好' },
  info: { video: SOME, article: SOME },
  getAllMajorV2: SOME,
  scrollList: [],
  report: { reports: [{ report_id: 1 }] },
};

/** By the last word of their paths. A text is a refusal. */
function serve(answers: Record<string, unknown>) {
  jest.mocked(post).mockImplementation(async (path) => {
    // A path ending in '/info' looks up 'info'. A path without an entry is answered with code 0
    // and undefined data, as the reports are in the row of nulls.
    const data = answers[path.split('/').at(-1) ?? ''];
    return (
      typeof data === 'string'
        ? { code: 1, message: data, data: null }
        : { code: 0, message: '', data }
    ) as never;
  });
}

// The ids are those of sections with both a name and a view, so 11 and 12 don't count, and 7 is
// missing because casesHead is null. The British row loses 4 for its country and 3 because its
// base information has no choose_reason.
test.each([
  ['everything', FULL, [1, 2, 3, 4, 5, 6]],
  ['nothing but nulls', { getBaseInfo: { attaches: null, advertise: null }, info: null }, [1]],
  ['a British university', { ...FULL, getBaseInfo: { country_id: 7 } }, [1, 2, 5, 6]],
  ['refused reports', { ...FULL, report: '繁忙' }, [1, 2, 3, 5, 6]],
])('the tabs for %s', async (_, answers, ids) => {
  serve(answers);
  const { data } = await loadUniversity(1);
  const sections = data ? sectionsOf(data, { id: 1, postAnalyticsData() {}, casesHead: null }) : [];
  expect(sections.filter(({ name, view }) => name && view).map(({ id }) => id)).toEqual(ids);
});

test.each(['getBaseInfo', 'info', 'getAllMajorV2', 'scrollList'])(
  'the page fails with the message of %s',
  async (path) => {
    // The cases are refused in each run. For the first three paths there are thus two refusals,
    // and the earlier one in loadUniversity's order has to win; for 'scrollList' the last key
    // overrides the text.
    serve({ ...FULL, scrollList: '后来的', [path]: path });
    expect(await loadUniversity(1)).toMatchObject({ code: 1, message: path });
  },
);

describe('the bubble', () => {
  const adviser = { id: 3, ava: '', name: '', level: '', position: '', talk_number: 0 };
  const university: UnivBaseInfo = {
    univ_name: '某大',
    imageurl: 'logo',
    shotcut: [{ year: 2027 }],
    booth_adviser: [adviser],
  };
  // The async variant lets promises settle between timers, which the chain of answer, wait and
  // text depends on.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  // The defaults are a page that does get a bubble: group b, a user with a token and a consultant
  // who isn't on duty.
  function open(baseInfo = university, group = 'b', student = {}) {
    jest.useFakeTimers();
    createStores();
    runInAction(() => {
      stores.appStore.abtest = { ...stores.appStore.abtest, univ_lib_detail: group };
      stores.userStore.info = { id_guest: 5, token: 't', ...student };
    });
    let asked = 0;
    jest
      .mocked(post)
      .mockClear()
      .mockImplementation(async () => {
        // The number is taken before the delay, so the text tells which request it belongs to,
        // whenever it arrives.
        asked += 1;
        const message = `第${asked}次`;
        await clock.sleep(1000);
        return { code: 0, message: '', data: { message } } as never;
      });
    return renderHook((cases: number) => useRankBubble(1, baseInfo, cases), { initialProps: 20 });
  }
  afterEach(jest.useRealTimers);

  test('comes five seconds after its newest answer and stays for ten', async () => {
    const { result, rerender } = open();
    // The first answer takes 1000 ms, so it is still on its way when the count changes at 500.
    await wait(500);
    rerender(40);
    // The second request starts at 500, is answered at 1500 and shows at 6500. At 6400 there must
    // be nothing yet; the first answer, had it counted, would have shown at 6000.
    await wait(5900);
    expect(result.current).toBe('');
    await wait(10_000);
    expect(result.current).toBe('第2次');
    // The text stays for 50 + 100 + 10 000 ms, from 6500 to 16 650. It is still there at 16 400
    // and gone at 16 700.
    await wait(300);
    expect(result.current).toBe('');
  });

  // Each row departs from the defaults of `open` in one respect, and that has to be enough to keep
  // the request from being sent.
  test.each<[string, Parameters<typeof open>]>([
    ['group a', [university, 'a']],
    ['whoever is on duty', [{ ...university, booth_adviser: [{ ...adviser, id: 16800 }] }]],
    ['no consultant', [{ ...university, booth_adviser: null }]],
    ['no year', [{ ...university, shotcut: [] }]],
    ['a pupil', [university, 'b', { degrees: '7', forward_degrees: '1' }]],
  ])("isn't asked for with %s", (_, page) => {
    open(...page);
    expect(post).not.toHaveBeenCalled();
  });
});
