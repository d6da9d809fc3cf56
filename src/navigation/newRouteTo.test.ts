/*
 * Sends addresses in many forms through `newRouteTo` and compares the navigation calls that come
 * out. A fake container, set once through `setRootNavigation`, records them in `opened`, while
 * server answers, clock and stores are under the tests' control. Before each test the record is
 * emptied, the clock moves on and the user is signed in again. The guest rules' free detail page
 * is not reset, so the guest tests all use university 5 for it.
 */
import { UMShareModule } from '#/core/native/modules';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { stateAt } from './browserAddress';
import { newRouteTo } from './newRouteTo';
import { setRootNavigation } from './RootNavigation';
import { appRouters } from './routes';

/**
 * Server answers by path, looked up at each call, so a test can set them late; a promise works too
 * and delays the answer. They stay for later tests unless deleted. The `mock` prefix lets the
 * hoisted `jest.mock` factory refer to this variable.
 */
const mockAnswers: Record<string, unknown> = {};
jest.mock('#/api/client/post', () => ({
  post: async (path: string) => mockAnswers[path] ?? { code: 400, message: '', data: {} },
}));

/** What reached the navigator, shortest form: ["PUSH", "article", {…}], ["tab", "me"]. */
let opened: unknown[][] = [];
let time = 0;
/**
 * The key of the route on top. Changing it during a wait plays a student who has left the screen;
 * it needs no reset, since only a change while waiting counts.
 */
let top = 'first';
const login = jest.fn();

setRootNavigation({
  current: {
    // Only the values are kept, so `{ screen: 'me', params }` for the tabs is recorded as `['tab',
    // 'me', params]`.
    navigate: (name, params) => opened.push([name, ...Object.values(params ?? {})]),
    dispatch: ({ type, payload }) => opened.push([type, ...Object.values(payload ?? {})]),
    getRootState: () => ({
      routeNames: appRouters.map(({ name }) => name),
      routes: [{ key: top, name: 'tab' }],
    }),
    goBack() {},
    resetRoot() {},
  },
});

beforeEach(() => {
  opened = [];
  login.mockClear();
  // Keeps an address opened in one test from counting as a second tap in the next.
  time += 10_000;
  jest.spyOn(clock, 'now').mockImplementation(() => time);
  // A new object each time, which also undoes the `info = null` of the guest tests. The board
  // fails by default, so `list` opens its form.
  const userStore = { info: { token: 'token' }, getMydashboard: async () => ({ code: 400 }) };
  Object.assign(stores, { userStore, onePassStore: { login } });
});

async function open(url: string | null, ...options: boolean[]) {
  newRouteTo(url, ...options);
  // The guest rules answer later, and so does the server.
  await new Promise((resolve) => setTimeout(resolve));
  // Everything opened since the test began, not just by this call.
  return opened;
}

const { mainSite, shareHost, webHost, secondMobileSite } = config;
const encoded = encodeURIComponent;
const newuniv = (id: string) => ['PUSH', 'newuniv', { id }];
const webView = (url: string, params = {}) => [
  'PUSH',
  'webview',
  { url, key: expect.stringContaining(url), ...params },
];

// Query values stay texts unless the screen reads them otherwise: `pageId=35` gives 35, but
// `on=true` stays `'true'`. `screenParams` is JSON and keeps its types; a broken one counts as
// empty. `univ` becomes `newuniv` only with an id, and an unknown route ends on the home tab.
test.each([
  ['univ?id=5', newuniv('5')],
  [' univ?id=5 ', newuniv('5')],
  ['univ', ['PUSH', 'univ', undefined]],
  ['pathar://univ?id=5', newuniv('5')],
  [`${mainSite}/patharapp/univ?id=5`, newuniv('5')],
  [`pathar://h5?url=${encoded('pathar://univ?id=5')}`, newuniv('5')],
  [`pathar://h5?${encoded('pathar://univ?id=5')}`, newuniv('5')],
  [`${mainSite}/patharapp/h5?url=${encoded('pathar://univ?id=5')}`, newuniv('5')],
  ['home', ['tab', 'home', undefined]],
  ['me?from=push', ['tab', 'me', { from: 'push' }]],
  ['tab?screen=me', ['PUSH', 'tab', { screen: 'me' }]],
  ['School', ['tab', 'apply', undefined]],
  ['unheardof?id=5', ['tab', 'home', undefined]],
  [
    `report?screenParams=${encoded('{"id":5,"tags":["A&B"]}')}`,
    ['PUSH', 'report', { id: 5, tags: ['A&B'] }],
  ],
  ['report?screenParams=%7Bbroken', ['PUSH', 'report', {}]],
  [`report?id=5&pageId=35&on=true`, ['PUSH', 'report', { id: '5', pageId: 35, on: 'true' }]],
  [
    `webview?url=${encoded('https://a.test/?b=c&d')}&gesture=false`,
    ['PUSH', 'webview', { url: 'https://a.test/?b=c&d', gesture: false }],
  ],
  [`${webHost}/report/index?code=1`, ['PUSH', 'report', undefined]],
  [`${webHost}/order/#/detail?sid=62`, ['PUSH', 'service', undefined]],
  [`${secondMobileSite}/course_0_1.html`, ['PUSH', 'enhance', undefined]],
  [`https://a.test/page?a=b#top`, webView('https://a.test/page?a=b#top')],
  [`pathar://h5?url=${encoded('https://a.test/?b=c')}`, webView(encoded('https://a.test/?b=c'))],
  [
    `https://a.test/?screenParams=${encoded('{"barColor":"#FFF"}')}&showLoading=false`,
    webView('https://a.test/?showLoading=false', { barColor: '#FFF', showLoading: false }),
  ],
  [
    'https://a.test/?a=b&screenParams={"barColor":"#FFF"}',
    webView('https://a.test/?a=b', { barColor: '#FFF' }),
  ],
])('%s', async (url, action) => {
  expect(await open(url)).toEqual([action]);
});

describe('detail pages of the web sites open their screens', () => {
  // The last column is the sign that adds a parameter: `&` where the id is already in a query, `?`
  // where it is part of the path.
  test.each([
    ['https://any.test/school/case?id=', 'newcase', '&'],
    ['https://any.test/school/univ?id=', 'newuniv', '&'],
    ['https://any.test/school/major?id=', 'newmajor', '&'],
    ['https://any.test/article/article?id=', 'article', '&'],
    ['https://any.test/adviser?id=', 'adviser', '&'],
    ['https://any.test/report/detail?id=', 'reportdetail', '&'],
    [`${shareHost}/newst/`, 'newcase', '?'],
    [`${shareHost}/majr/`, 'newmajor', '?'],
    [`${mainSite}/newst_`, 'newcase', '?'],
    [`${mainSite}/univ_`, 'newuniv', '?'],
    [`${mainSite}/article/visa_`, 'article', '?'],
  ])('%s', async (page, route, sign) => {
    // The id has to end before whatever follows it, so all four give 678. The clock stands still
    // here, but the addresses differ, so none is dropped as a second tap.
    for (const rest of ['', `${sign}from=x`, `${sign}utm_source=x`, '#top']) {
      await open(`${page}678${rest}`);
    }
    expect(opened).toEqual(Array(4).fill(['PUSH', route, { id: '678' }]));
  });

  // Near misses of the patterns above: without a number at the end they stay web pages.
  test.each(['university', 'univ', 'newst_', 'article/how-to_apply'])(
    'but not %s',
    async (path) => {
      expect(await open(`${mainSite}/${path}`)).toEqual([webView(`${mainSite}/${path}`)]);
    },
  );
});

test('a link that the server left empty opens nothing', async () => {
  expect(await open(null)).toEqual([]);
});

test('a replacing call replaces the screen, but the printed report link always pushes', async () => {
  await open('article?id=5', false);
  const report = encoded(`${webHost}/report/index?code=960&t=303`);
  // The same text as `REPORT_LINK`, which pushes in spite of the `false`.
  await open(`${mainSite}/patharapp/h5?url=${report}`, false);
  expect(opened).toEqual([
    ['REPLACE', 'article', { id: '5' }],
    ['PUSH', 'report', undefined],
  ]);
});

test('a second tap within a second counts only when it is forced or another address came between', async () => {
  const taps: [number, string, boolean?][] = [
    [0, 'help'],
    [900, 'help'],
    [900, 'help', true],
    [1800, 'help'],
    [1900, 'help'],
    [1900, 'vip'],
    [1900, 'help'],
    // The phone's clock was set back.
    [-3_600_000, 'help'],
  ];
  const start = time;
  const accepted = [];
  for (const [after, url, force] of taps) {
    time = start + after;
    const before = opened.length;
    await open(url, true, force ?? false);
    accepted.push(opened.length > before);
  }
  // A forced tap starts the second anew: after the one at 900, 1800 is too early and 1900, exactly
  // 1000 ms later, is accepted. The refused tap at 1800 doesn't prolong the wait. `vip` in between
  // frees `help` at once, and a clock set back gives a negative distance, which must not block
  // taps for an hour.
  expect(accepted).toEqual([true, false, true, false, true, true, true, true]);
});

test('mini-programs open by their page path, a login address asks the gate', async () => {
  const launch = jest.spyOn(UMShareModule, 'onWXLaunchMiniProgram');
  await open('mp:///pages/home/index?id=5');
  expect(launch.mock.lastCall?.[1]).toBe('pages/home/index?id=5');
  await open('login?redirectUrl=me&from=ad');
  expect(login).toHaveBeenCalledWith('me', null, { redirectUrl: 'me', from: 'ad' });
});

test('what a guest may not open goes to the login gate as it came', async () => {
  // Without `info` the user is a guest. The first address below then claims the free detail page,
  // so university 6 is refused.
  stores.userStore.info = null;
  const page = encoded('https://a.test/');
  for (const url of ['univ?id=5', 'univ?id=6', `pathar://h5?url=${page}`, 'mp:///pages/me']) {
    await open(url);
  }
  expect(opened).toEqual([newuniv('5')]);
  // The web page loses its `h5?url=` wrapper but stays encoded; the other two arrive unchanged.
  expect(login.mock.calls).toEqual([['univ?id=6'], [page], ['mp:///pages/me']]);
});

describe('hostile addresses', () => {
  const json = (params: object) => `screenParams=${encoded(JSON.stringify(params))}`;
  const page = 'https://a.test/';
  const detail = `${shareHost}/univ/5`;
  const HOME = ['tab', 'home', undefined];

  // Parameters of a wrong type are dropped or converted: lists, objects and null vanish, the
  // number 2027 becomes a text for `title`, and `'false'` a boolean for `gesture`. A null `url`
  // doesn't replace the page's own. `constructor` is a name that plain objects inherit, so it must
  // not pass for a known route.
  test.each([
    ['bindphonepage?unionid=X', HOME],
    ['pathar://bindphonepage', HOME],
    [`${mainSite}/patharapp/bindphonepage?${json({ unionid: 'X' })}`, HOME],
    [`pathar://h5?url=${encoded('pathar://bindphonepage?unionid=X')}`, HOME],
    ['constructor?id=5', HOME],
    ['webview?url=true&title=false', ['PUSH', 'webview', { url: 'true', title: 'false' }]],
    [
      `webview?${json({ url: [], title: {}, barColor: null, gesture: 'false', showClose: {} })}`,
      ['PUSH', 'webview', { gesture: false }],
    ],
    [`${page}?${json({ url: null, title: 2027 })}`, webView(page, { title: '2027' })],
    [`report?${json({ pageId: {}, wxPath: [], callBack: 'x' })}`, ['PUSH', 'report', {}]],
    [`tab?${json({ screen: 'setting', params: 'x', state: 1 })}`, ['PUSH', 'tab', {}]],
  ])('%s does no harm', async (url, action) => {
    expect(await open(url)).toEqual([action]);
  });

  // University 5 is free, but a 5 elsewhere must not open other pages: inside another parameter's
  // text, or as the `id` of a web page. The list `['5']` would print as 5 in the key, so the type
  // counts too. Nor may `screenParams` swap the `url` after the check.
  test.each([
    'newuniv?screenParams={"id":"7","x":"?id=5&"}',
    `newuniv?${json({ id: ['5'] })}`,
    `pathar://h5?url=${detail}?${json({ url: page })}`,
    `pathar://h5?url=home?${json({ url: page })}`,
    `pathar://h5?url=searchv2`,
    `webview?url=${encoded(page)}&id=5`,
  ])('a guest who reads university 5 does not get to %s', async (url) => {
    stores.userStore.info = null;
    // Claims the free page when this test runs alone; otherwise it is claimed already.
    await open('univ?id=5');
    expect(await open(url)).toEqual([newuniv('5')]);
    // Opening nothing isn't enough: the refused address has to reach the login gate.
    expect(login).toHaveBeenCalledTimes(1);
  });

  const toLogin = (redirectUrl: string) => ({ name: 'login', params: { redirectUrl } });

  // A route that doesn't open by address gives the tabs even to guests, with no login offered. Of
  // two ids the last one counts, so `id=5&id=7` asks for 7. Only the first `?` ends the path; a
  // second belongs to the value and is encoded again in `redirectUrl`.
  test.each([
    ['/bindphonepage?unionid=X', true, { name: 'tab' }],
    ['/bindphonepage?unionid=X', false, { name: 'tab' }],
    ['/webview?url=true&gesture=x', true, { name: 'webview', params: { url: 'true' } }],
    ['/deregister', false, toLogin('deregister')],
    [`/webview?url=${page}?a=b`, false, toLogin(`webview?url=${encoded(`${page}?a=b`)}`)],
    ['/univ?id=5', false, { name: 'univ', params: { id: '5' } }],
    ['/univ?id=5&id=7', false, toLogin('univ?id=7')],
    ['/login', false, { name: 'login', params: {} }],
  ])('a browser at %s, signed in: %s', (address, signedIn, top) => {
    // Makes university 5 the free page through the same key, `newuniv?id=5`, that the `univ` row
    // needs.
    stateAt('/univ?id=5', false);
    expect(stateAt(address, signedIn).routes.at(-1)).toEqual(top);
  });
});

describe('forms whose answer stands already open the answer', () => {
  // A complete board. The 0 in `id_clss` is no direction and is filtered out, leaving 3 and 8.
  const board = {
    id_clss: '3,8,0',
    is_abroad: 0,
    college_id: 5,
    college_name: 'A&B?大学',
    gpa: '85.00',
  };

  test.each([
    ['aipickschoolv2', 7, ['aipickschoolv2result', { eval_id: '7' }]],
    ['pickschoolplan', 7, ['aipickschoolv2result', { eval_id: '7', from: 'plan' }]],
    ['pickschoolplan', undefined, ['pickschoolplan', undefined]],
  ])('%s with report %s', async (form, eval_id, screen) => {
    mockAnswers['bachelorEval/checkgenerateReportForApp'] = { code: 0, data: { eval_id } };
    expect(await open(form)).toEqual([['PUSH', ...screen]]);
  });

  test('list', async () => {
    const directions = [
      {
        id: 1,
        name: '商科',
        children: [
          { id: 8, name: '金融&会计' },
          { id: 9, name: '管理' },
        ],
      },
      { id: 2, name: '理工', children: [{ id: 3, name: '计算机' }] },
      { id: 4, name: '其他', children: null },
    ];
    mockAnswers['v1/category/class'] = { code: 0, data: directions };
    Object.assign(stores.userStore, {
      getMydashboard: async () => ({ code: 0, data: { data: board } }),
    });
    // The empty default lets a missing call fail in the expectation below rather than while
    // destructuring.
    const [[, name, params] = []] = await open('list');
    expect(name).toBe('listresult');
    const { target, ...student } = params as Record<string, string>;
    // The ids follow the directions' table, not the board: 8 comes before 3. The numbers have
    // become texts on the way through the address, and `&` and `?` in the names must survive it.
    expect(student).toEqual({
      score: '85.00',
      college_id: '5',
      college_name: 'A&B?大学',
      major_id: '8,3',
      major_name: '金融&会计,计算机',
    });
    expect(JSON.parse(target ?? '')).toEqual([
      { id: 8, name: '金融&会计', parentId: 1 },
      { id: 3, name: '计算机', parentId: 2 },
    ]);
  });

  // One gap is enough for the form. A score of 8 is below the lowest, 10; 77 is in no group of the
  // table; a missing college counts as 0, which means none, like -1.
  test.each([
    { is_abroad: 1 },
    { gpa: '8.00' },
    { gpa: '0.00' },
    { gpa: '' },
    { id_clss: '' },
    { id_clss: '77' },
    { college_id: -1 },
    { college_id: undefined },
  ])('list opens the form with %p', async (gap) => {
    const data = { data: { ...board, ...gap } };
    Object.assign(stores.userStore, { getMydashboard: async () => ({ code: 0, data }) });
    expect(await open('list')).toEqual([['PUSH', 'list', undefined]]);
  });

  describe('while the server is slow', () => {
    const path = 'bachelorEval/checkgenerateReportForApp';
    beforeEach(() => {
      // Has to come before `clock.sleep`, so that the two seconds run on the fake timers.
      jest.useFakeTimers();
      mockAnswers[path] = clock.sleep(2_000).then(() => ({ code: 0, data: { eval_id: 7 } }));
    });
    afterEach(() => {
      jest.useRealTimers();
      delete mockAnswers[path];
    });

    test.each<[string, () => void, unknown[]]>([
      [
        'taps again',
        () => newRouteTo('aipickschoolv2'),
        [['aipickschoolv2result', { eval_id: '7' }]],
      ],
      ['opens something else', () => newRouteTo('vip'), [['vip', undefined]]],
      [
        'has left the screen',
        () => {
          top = 'second';
        },
        [],
      ],
    ])('a student who %s', async (_case, act, screens) => {
      newRouteTo('aipickschoolv2');
      await jest.advanceTimersByTimeAsync(1_500);
      // `clock.now` is mocked apart from the fake timers and must be moved by hand. 1500 ms is
      // past the second-tap limit, so the repeated tap counts, yet only one result may open.
      time += 1_500;
      act();
      // Long enough for the answer at 2 s and for the 3 s limit, so a screen that opened late or
      // twice would show up.
      await jest.advanceTimersByTimeAsync(10_000);
      expect(opened).toEqual(screens.map((screen) => ['PUSH', ...(screen as unknown[])]));
    });

    test('the form opens after 3 s', async () => {
      // Never settles, so only the time limit can open the form.
      mockAnswers[path] = new Promise(() => {});
      newRouteTo('aipickschoolv2');
      await jest.advanceTimersByTimeAsync(2_999);
      expect(opened).toEqual([]);
      await jest.advanceTimersByTimeAsync(1);
      expect(opened).toEqual([['PUSH', 'aipickschoolv2', undefined]]);
    });
  });

  test('list opens the form when the server fails', async () => {
    expect(await open('list')).toEqual([['PUSH', 'list', undefined]]);
  });
});
