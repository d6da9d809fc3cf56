/*
 * Runs the follow screens against an invented server: `post` is mocked, and each test fills
 * `server` with answers by the last word of a path. A test opens a component, presses or emits
 * events, lets the fake time pass and then looks at the texts on screen, the requests made and the
 * stores. Answers may be swapped halfway, which shows whether something on screen comes from a new
 * request or was there before. Stores and answers are made anew before each test, so the tests
 * don't lean on one another.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { createRef, type ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { FeedItem } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { IS_ANDROID } from '#/core/device/platform';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { ChartView } from '#/ui/chart/ChartView';
import type { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { AppleStyleSwipeableRow } from '#/ui/lists/AppleStyleSwipeableRow';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import { wait } from '#test/steps';
import { CardBody } from './cards/CardBody';
import { cutText } from './cards/cardRules';
import { CollectDetail, CollectList } from './favourites/Favourites';
import { DynamicItem } from './feed/DynamicItem';
import { Follow } from './feed/Follow';
import type { FollowHandle } from './feed/FollowProps';
import { isUpdate } from './feedEdits';
import { leaveReload, leaveUnfollow, takeHandover } from './handover';
import { FollowDetail } from './homepage/FollowDetail';
import { FollowList } from './list/FollowList';
import { subject } from './subject';

// The factories are hoisted above the imports, so the components below already receive the mocks.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/ui/pictures/measurePicture', () => ({
  measurePicture: async () => ({ width: 1200, height: 800 }),
}));
// No navigator is rendered here, so the hooks that need one are replaced and the screen counts as
// focused throughout.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // React is required inside the factory because a hoisted factory may not use imported names. The
  // effect runs again when its callback changes, and its cleanup is kept.
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
  useIsFocused: () => true,
  useNavigation: () => ({ getParent: () => undefined }),
}));

type Answer = { code?: number; data?: unknown };

/**
 * The code replaces the 0 that `post` answers by default, while the default message 不行 stays and
 * can be looked for in a toast.
 */
const REFUSED = { code: 1, data: {} };

/** By the last word of the path. */
let server: Record<string, Answer | ((fields: Fields) => Answer | Promise<Answer>)>;

/**
 * Gives the fields of the matching requests in the order they were sent, so one list serves both
 * to count them and to compare them. The slash keeps `list` from matching `getcollectionlists`.
 */
const asked = (word: string) =>
  jest
    .mocked(post)
    .mock.calls.flatMap(([path, fields]) => (path.endsWith(`/${word}`) ? [fields] : []));
/**
 * A text that is missing gives false and no error, so this can serve as the condition of a filter.
 */
const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
/**
 * The last match is taken, because the overlays are rendered after the screen: a button in a
 * dialog wins over the same word below it. With no match the press throws, so pressing also proves
 * that the text is there.
 */
async function press(text: string, ms = 0) {
  fireEvent.press(screen.getAllByText(text).at(-1) as never);
  await wait(ms);
}
/**
 * Dialogs are drawn by the `OverlayHost`, so without it their buttons couldn't be found. The wait
 * lets the first answers arrive.
 */
async function open(element: ReactElement) {
  render(
    <GestureHandlerRootView>
      {element}
      <OverlayHost />
    </GestureHandlerRootView>,
  );
  await wait();
}

/**
 * The id is part of the name, so 动态1 on screen stands for update 1. Fields in `more` win over the
 * defaults.
 */
const update = (id: number, college_id: number, more: Partial<FeedItem> = {}): FeedItem => ({
  ...{ id, college_id, feeds_type: 1, module_type: 8, name: `动态${id}` },
  ...more,
});
const page = (...list: FeedItem[]) => ({ data: { list } });
/**
 * Ten updates with the ids 1 to 10, all of one school.
 */
const fullPage = (school: number) =>
  page(...Array.from({ length: 10 }, (_, id) => update(id + 1, school)));
/**
 * The survey has no id and is left out.
 */
const feedIds = () => stores.userStore.dynamicDatas.list.filter(isUpdate).map(({ id }) => id);

beforeEach(async () => {
  // The clock is replaced before the stores are created, so that timers they start are fake ones
  // too.
  jest.useFakeTimers();
  server = { followedMajorCollege: { data: { list: [{ cid: 1 }] } } };
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path, fields = {}) => {
      // `server` is read at the time of each request, which is why a test can change an answer
      // between two steps. A word without an entry succeeds with `data: null`, since spreading
      // undefined adds nothing.
      const answer = server[path.split('/').at(-1) ?? ''];
      const given = typeof answer === 'function' ? await answer(fields) : answer;
      return { code: 0, message: '不行', data: null, ...given } as never;
    });
  createStores();
  await wait();
  runInAction(() => {
    stores.userStore.info = { id_guest: 5, token: 'xiaoman' };
  });
  // Spying again on a method that is spied on gives back the same spy, so calls from an earlier
  // test would still count without the clearing.
  jest.spyOn(toast, 'error').mockClear();
});
afterEach(() => jest.useRealTimers());

describe('cards', () => {
  const card = (module_type: number, content: unknown, more?: Partial<FeedItem>) =>
    open(
      <CardBody
        info={update(1, 1, { module_type, content, ...more })}
        postAnalyticsData={() => {}}
      />,
    );
  // Builds one intake with one batch and a label for each round. The table below expects 截止申请
  // without a number for `dates(0, 1)`, but Round1 and Round2 for `dates(0, 1, 2)`.
  const dates = (...rounds: number[]) => [
    {
      year: 2027,
      enroll_time: '秋',
      children: [{ label: '常规批', children: rounds.map((labelRound) => ({ labelRound })) }],
    },
  ];
  // The change is given without a sign: 300 to 280 is a `rise` of 20 with `isRise` false, and the
  // card must show -20.
  const FEE = { previousFee: 300, currentFee: 280, isRise: false, rise: 20 };
  const FILM = { video_length: '00:02:26' };

  // Each row holds the type, the content, further fields of the update, the texts that must show
  // and those that must not.
  test.each<[number, unknown, Partial<FeedItem>, (string | RegExp)[], (string | RegExp)[]]>([
    [1, FILM, {}, ['02:26', '详情'], []],
    [1, { ...FILM, article_kind: 1 }, {}, [], ['02:26', '详情']],
    [3, [{ id_news: 1, gpa: 88 }], { num: 3 }, ['GPA成绩 88'], [/展开/, /语言成绩/]],
    [
      4,
      {
        applicantsNum: '',
        applicantsCompare: '',
        admissionsNum: 7,
        admissionsCompare: 0,
        acceptanceRateNum: 35,
        acceptanceRateCompare: -5,
      },
      {},
      ['/', '相较去年 持平', '35%', '相较去年 -5%'],
      [],
    ],
    [5, FEE, {}, ['相较往期 -20'], []],
    [5, FEE, { country_id: 12 }, ['专业学费信息变更'], ['往期学费']],
    [6, dates(0, 1), {}, ['2027年秋季入学常规批:', '开放申请', '截止申请'], []],
    [6, dates(0, 1, 2), {}, ['Round1截止申请', 'Round2截止申请'], ['截止申请']],
    [7, { name: '雅思', Listening: 6, ListeningIncrease: -0.5 }, {}, ['6', '0.5', '/'], []],
    [7, { name: 'GMAT', total: 700 }, {}, ['700'], ['听力']],
    [7, { name: '雅思' }, { country_id: 12 }, [], ['总分要求']],
    [8, { tip_type: 'other' }, {}, ['申请时间截止提醒'], []],
  ])('type %d with %j', async (type, content, more, shown, missing) => {
    await card(type, content, more);
    // One comparison checks both lists: a missing text of `shown` shortens the result, and a text
    // of `missing` that does show lengthens it.
    expect([...shown, ...missing].filter(shows)).toEqual(shown);
  });

  // These are found by their accessibility labels. The requirement that rises by 1 must not carry
  // the label of the one that falls by 0.5, hence a count of 1.
  test.each<[string, number, unknown, string, number]>([
    ['a lower requirement', 7, { ListeningIncrease: -0.5, readingIncrease: 1 }, '降低0.5', 1],
    ['the pictures of an article', 0, { images: ['one.png', 'two.png'] }, '查看图片', 2],
  ])('%s', async (_what, type, content, label, count) => {
    await card(type, content);
    expect(screen.queryAllByLabelText(label)).toHaveLength(count);
  });

  // A field read from missing content without a fallback would either throw or leave one of these
  // words on screen.
  test('no type needs its content', async () => {
    for (let type = 0; type <= 9; type++) {
      await card(type, null);
      expect(shows(/undefined|null|NaN/)).toBe(false);
    }
  });

  // The emoji takes two UTF-16 units, so a cut after the second unit of 好🎉一二三 would split it. The
  // expected text stops before it.
  test('a cut leaves no half of an emoji', () => {
    expect(cutText([' 第一行', '好🎉一二三', '多余'], 2)).toBe('第一行好... ');
  });

  // The second press of the same label proves that the refusal left the offers folded. Of the two
  // requests one was refused and one succeeded; folding and unfolding again adds no third.
  test('further offers stay folded when they are refused, and are fetched once', async () => {
    server.restNews = REFUSED;
    await card(3, [], { num: 4 });
    await press('展开全部4个offer');
    expect(toast.error).toHaveBeenCalledWith('不行');
    server.restNews = { data: [{ id_news: 4, cname_news: '王同学' }] };
    for (const label of ['展开全部4个offer', '收起', '展开全部4个offer']) await press(label);
    expect(shows('王同学')).toBe(true);
    expect(asked('restNews')).toEqual(Array(2).fill({ start_index: 3, id: 1 }));
  });

  // Test instances are compared by identity: drawing a component again keeps its instance, while
  // mounting it anew gives another. On Android an undrawn chart is replaced during the first wait,
  // a drawn one at its first error.
  test.each([true, false])(
    'a chart is made anew once, on Android, unless it is drawn: %s',
    async (isDrawn) => {
      await card(2, { ranks: { 2026: 5 } });
      const view = () => screen.UNSAFE_getByType(ChartView);
      const report = (type: string) =>
        act(() =>
          screen.UNSAFE_getByType(PlatformWebView).props.onMessage(JSON.stringify({ type })),
        );
      const first = view();
      if (isDrawn) report('chart_ready');
      await wait(1800);
      expect(view() !== first).toBe(IS_ANDROID && !isDrawn);
      report('chart_error');
      const second = view();
      expect(second !== first).toBe(IS_ANDROID);
      // By now the one replacement is used up on Android, so another error must leave the same
      // view in place, even after a long wait.
      report('chart_error');
      await wait(5000);
      expect(view() === second).toBe(true);
    },
  );
});

describe('the feed', () => {
  const handle = createRef<FollowHandle>();
  // The store is filled before the screen opens, so opening adds no request for the feed; the
  // count of reloads further down relies on that.
  async function openFeed() {
    await stores.userStore.getFourFollowList();
    await open(<Follow ref={handle} saveFollowShadowInfo={() => {}} />);
  }

  // Returns a step to be run later. `isFocused` tells whether the screen that unfollowed is still
  // in front; if it isn't, the handover is taken at once.
  const drop = (id: number, isFocused: boolean) => () =>
    leaveUnfollow(subject(id, 1), { isFocused: () => isFocused });
  const dropOne = drop(1, true);
  const dropTwo = drop(2, true);
  const joinOnHomepage = () => stores.userStore.getFourFollowList(true);
  // Two unfollows add up: [1, 2, 3] waits as [2, 3] and then as [3]. A reload is an empty waiting
  // list, which stays empty when it is pruned, so it wins in either order. After the join the
  // fresh feed must not be overwritten by the [2, 3] that was waiting.
  test.each([
    ['two unfollows', [dropOne, dropTwo], [3]],
    ['an unfollow and a follow', [dropOne, leaveReload], [9]],
    ['a follow and an unfollow', [leaveReload, dropOne], [9]],
    ['an unjoin and a join', [dropOne, joinOnHomepage], [9]],
  ])('after %s elsewhere', async (_case, steps, ids) => {
    server.followedFeeds = page(update(1, 1), update(2, 2), update(3, 3));
    await stores.userStore.getFourFollowList();
    // Update 9 is offered after the first load, so it can only reach the feed by a new request.
    server.followedFeeds = page(update(9, 1));
    for (const step of steps) await step();
    takeHandover();
    await wait();
    expect(feedIds()).toEqual(ids);
  });

  // There is no wait before the check: the update must be gone in the same step, before any answer
  // arrives.
  test('an unfollow that is answered after the way back is taken at once', async () => {
    server.followedFeeds = page(update(1, 1), update(2, 2));
    await stores.userStore.getFourFollowList();
    drop(1, false)();
    expect(feedIds()).toEqual([2]);
  });

  // Gives up the subject of the first entry in the feed, through the question and its confirming
  // button.
  async function giveUpFirst() {
    server.followCountMajorByUninv = { data: { count: 2 } };
    // The arrow is measured by the phone.
    const [entry] = screen.UNSAFE_getAllByType((DynamicItem as unknown as { type: never }).type);
    // `onUnfollow` takes no argument, so the entry has to report itself to the page first.
    entry?.props.changeShadow(0, entry.props.data);
    act(() => handle.current?.onUnfollow());
    await wait(100);
    await press('确认移出');
  }

  // All ten updates belong to school 1, so nothing is left after the unfollow, and update 20 can
  // only come from a new request.
  test('an unfollow that empties the first page brings the rest', async () => {
    server.followedFeeds = fullPage(1);
    await openFeed();
    server.followedFeeds = page(update(20, 2));
    await giveUpFirst();
    expect(feedIds()).toEqual([20]);
  });

  // Only update 1 is of school 1 at first. The late page holds 11 of the same school and 12 of
  // another, and just 12 may be added.
  test('a page that was on its way during an unfollow brings no updates back', async () => {
    server.followedFeeds = page(update(1, 1), ...fullPage(2).data.list.slice(1));
    await openFeed();
    const late = Promise.withResolvers<Answer>();
    server.followedFeeds = () => late.promise;
    // Not awaited, since the answer is held back until the unfollow is done; waiting here would
    // never end.
    void stores.userStore.getDynamicList(true, false);
    await giveUpFirst();
    late.resolve(page(update(11, 1), update(12, 2)));
    await wait();
    expect(feedIds()).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 12]);
  });

  // The drag clears the mark that the list is on its way up, so the count stays at the 1 of the
  // opening. The two events that follow make one way up and one more request.
  test('the arrow of the tab reloads once, and not when the student takes hold of the list', async () => {
    server.followedFeeds = page(update(1, 1));
    await openFeed();
    events.emit('homeFollowRefrsh');
    fireEvent(screen.getByText('动态1'), 'scrollBeginDrag', { nativeEvent: {} });
    fireEvent(screen.getByText('动态1'), 'scrollEndDrag', { nativeEvent: {} });
    await wait(2000);
    expect(asked('followedFeeds')).toHaveLength(1);
    events.emit('homeFollowRefrsh');
    events.emit('homeFollowRefrsh');
    await wait(2000);
    expect(asked('followedFeeds')).toHaveLength(2);
  });

  // The count goes from 40 to 41 and back, and the refused first try must not move it. The
  // statuses 1, 1, 0 are the refused join, the accepted one and the leaving.
  test('a recommendation is refused, joined and given up', async () => {
    server.followedMajorCollege = page();
    server.recommendFeeds = page(update(1, 7, { count: 40, same_items: [update(2, 7)] }));
    server.follow = REFUSED;
    await openFeed();
    expect(shows(/相同动态/)).toBe(false);
    await press('加入选校', 1000);
    expect(toast.error).toHaveBeenCalledWith('操作失败！');
    server.follow = {};
    await press('加入选校', 1000);
    expect(shows('41个用户已加入选校清单')).toBe(true);
    await press('已加入', 100);
    await press('狠心移出');
    expect(shows('40个用户已加入选校清单')).toBe(true);
    expect(asked('follow').map((fields) => fields?.status)).toEqual([1, 1, 0]);
    // An empty `datas` with `refresh` set makes the feed load anew when it next takes the
    // handover.
    expect(stores.userStore.isRefresh).toEqual({ refresh: true, datas: [] });
    const school = { related_id: 7, f_university: 7 };
    // The last three reports are the join, the opening of the question and the confirmed leaving.
    // Other fields they carry are not compared.
    expect(jest.mocked(sendAnylysisData).mock.calls.slice(-3).flat()).toMatchObject([
      { ...school, button_id: ClickTypes.Follow, module_name: '关注学校' },
      { ...school, button_id: ClickTypes.WillUnfollow, module_name: '将要取消关注学校' },
      { ...school, button_id: ClickTypes.UnFollow, module_name: '取消关注学校' },
    ]);
  });

  // The survey is placed behind an update, as the feed doesn't open with it. After the refusal the
  // 9 must still be on screen, or the second press would throw.
  test('the survey stays until a score is accepted', async () => {
    await openFeed();
    act(() => stores.userStore.setDynamicList([update(1, 1), { type: 'survey-card' }]));
    server.add = REFUSED;
    await press('8', 500);
    server.add = {};
    await press('9', 500);
    expect(shows(/还满意吗/)).toBe(false);
    expect(stores.userStore.isAlreadyFilled).toBe(true);
  });

  // Both requests get the same page, but the homepage keeps its own rows. Unfolding there must
  // leave `isFold` true in the store of the feed.
  test('a group unfolds on the homepage, and stays folded in the feed', async () => {
    server.followedFeeds = server.detailIndex = page(update(1, 1, { same_items: [update(2, 1)] }));
    await stores.userStore.getFourFollowList();
    await open(
      <FollowDetail route={{ key: '', name: 'followdetail', params: { id: '1', type: '1' } }} />,
    );
    expect(shows('动态2')).toBe(false);
    await press('展开');
    expect(shows('动态2')).toBe(true);
    expect(stores.userStore.dynamicDatas.list).toMatchObject([{ isFold: true }]);
  });
});

test('a homepage without its record has failed', async () => {
  // The request succeeds with code 0, so the missing record alone has to lead to the failure view.
  server.detailIndex = { data: null };
  await open(
    <FollowDetail route={{ key: '', name: 'followdetail', params: { id: '1', type: '1' } }} />,
  );
  expect(shows('加载失败了')).toBe(true);
});

describe('the follow list', () => {
  // The names and the 10 followers appear on screen, so a changed count can be read from the text.
  const row = (id: number, type: number) => ({ id, type, name: `第${id}个`, followNum: 10 });
  const rows = (...data: object[]) => ({ data: { data } });

  // The filters show which of several texts is there: a failure must not look like an empty list.
  // With a total of 0 the recommendations show below the empty view; once the total is 1 the
  // followed row appears, without a tab for its single kind.
  test('refused counts are a failure; counts that rise bring what is followed', async () => {
    server.getFollowNumTotal = REFUSED;
    server.getFollowRecommendList = { data: [row(1, 1)] };
    await open(<FollowList />);
    expect(['加载失败了', '暂无内容'].filter(shows)).toEqual(['加载失败了']);
    server.getFollowNumTotal = { data: { total: 0 } };
    await press('刷新');
    expect(['暂无内容', '第1个'].every(shows)).toBe(true);

    server.getFollowNumTotal = { data: { total: 1, univ_total: 1 } };
    server.getFollowList = rows(row(2, 1));
    // The pull is made by calling the handler of the element that carries `refreshing`.
    act(() => screen.UNSAFE_getAllByProps({ refreshing: false })[0]?.props.onRefresh());
    await wait();
    expect(['第1个', '第2个', '推荐', '学校'].filter(shows)).toEqual(['第2个', '推荐']);
  });

  // The list of all kinds is still on its way when the tab for schools is pressed, so its row 2
  // must not appear there. The two events name the same school as text and as number, and 10 may
  // fall to 9 but not to 8.
  test('a late answer of another kind is dropped; an event moves a count once', async () => {
    const late = Promise.withResolvers<Answer>();
    server.getFollowNumTotal = { data: { total: 2, univ_total: 1, major_total: 1 } };
    server.getFollowList = ({ type }) => (type === 1 ? rows(row(1, 1)) : late.promise);
    await open(<FollowList />);
    await press('学校');
    late.resolve(rows(row(2, 2)));
    await wait();
    act(() => {
      events.emit('followStatusChange', { id: '1', type: '1', isFollow: false });
      events.emit('followStatusChange', { id: 1, type: 1, isFollow: false });
    });
    expect(['第1个', '第2个', '9个用户关注'].filter(shows)).toEqual(['第1个', '9个用户关注']);
  });

  // The server offers row 2 from early on, yet neither an event about a school already listed nor
  // one of kind 7 may fetch it. The third event, about a new school, does.
  test('what is followed elsewhere joins the list', async () => {
    server.getFollowNumTotal = { data: { total: 1, univ_total: 1 } };
    server.getFollowList = rows(row(1, 1));
    await open(<FollowList />);
    server.getFollowList = rows(row(2, 1), row(1, 1));
    act(() => events.emit('followStatusChange', { id: '1', type: '1', isFollow: true }));
    act(() => events.emit('followStatusChange', { id: 2, type: 7, isFollow: true }));
    await wait();
    expect(shows('第2个')).toBe(false);
    act(() => events.emit('followStatusChange', { id: 2, type: 1, isFollow: true }));
    await wait();
    expect(shows('第2个')).toBe(true);
  });

  // The new counts have no schools left, but removing the tab that is open would leave the student
  // on a kind without a tab.
  test('a kind of which nothing is left keeps its tab while it is on show', async () => {
    server.getFollowNumTotal = { data: { total: 2, univ_total: 1, major_total: 1 } };
    server.getFollowList = rows(row(1, 1));
    await open(<FollowList />);
    await press('学校');
    server.getFollowNumTotal = { data: { total: 2, major_total: 2 } };
    server.getFollowList = rows();
    act(() => events.emit('followStatusChange', { id: 3, type: 2, isFollow: true }));
    await wait();
    expect(shows('学校')).toBe(true);
  });

  // After school 1 is given up, the server's programmes no longer include 2. Rows 1 and 2
  // therefore both fall to 9, and row 3 keeps its 10.
  test('a school that is given up takes along the programmes that the server drops', async () => {
    server.getFollowNumTotal = { data: { total: 3, univ_total: 1, major_total: 2 } };
    server.getFollowList = ({ type }) =>
      type === 2 ? rows(row(3, 2)) : rows(row(1, 1), row(2, 2), row(3, 2));
    await open(<FollowList />);
    act(() => events.emit('followStatusChange', { id: 1, type: 1, isFollow: false }));
    await wait();
    expect(screen.getAllByText('9个用户关注')).toHaveLength(2);
    expect(screen.getAllByText('10个用户关注')).toHaveLength(1);
  });

  // The toast must carry the server's own message, and the button must go back to 已关注.
  test('a row that the server keeps says why', async () => {
    server.getFollowNumTotal = { data: { total: 1, major_total: 1 } };
    server.getFollowList = rows(row(1, 2));
    server.follow = REFUSED;
    await open(<FollowList />);
    await press('已关注', 1000);
    await press('狠心移出');
    expect(toast.error).toHaveBeenCalledWith('不行');
    expect(shows('已关注')).toBe(true);
  });
});

describe('favourites', () => {
  const item = (cid: number, type: number) => ({ cid, type, title: `收藏${cid}` });
  // Calls the handler of a swiped row directly. `place` counts the rows from 0; button 0 shares
  // and button 1 removes.
  const swipeAndPress = (place: number, button: number) =>
    act(() =>
      screen.UNSAFE_getAllByType(AppleStyleSwipeableRow)[place]?.props.rightMenu[button].onPress(),
    );

  // The big list and the first load of the group get no answer at all, so the tab must work while
  // a load is pending. The types '', 7, 7 are that first load, the tab and the reload after the
  // removal.
  test('a group loads beside the list, takes a tab during a load, and removes from itself', async () => {
    const never = new Promise<Answer>(() => {});
    server.list = () => never;
    server.getcollectionlists = ({ type }) =>
      type === '' ? never : { data: { list: [item(4, 7)], pages: 1 } };
    await open(
      <>
        <CollectList />
        <CollectDetail route={{ key: '', name: 'collectiondetail', params: { id: '3' } }} />
      </>,
    );
    await press('资讯');
    swipeAndPress(0, 1);
    await press('确定');
    expect(asked('batchdel')).toEqual([{ items: [{ cid: 4, type: 7 }], bookmark: '3' }]);
    expect(asked('getcollectionlists').map((fields) => fields?.type)).toEqual(['', 7, 7]);
    expect(asked('getremarklist')).toHaveLength(1);
  });

  // The question depends on the kind and the count: a school with 2 programmes names them, a
  // school with 0 gets the plain question, and a report ignores the count.
  test.each([
    ['a school with programmes', 1, 2, '个专业，确认移除', '确认移出'],
    ['a school without', 1, 0, '确定要删除这个关注吗？', '确定'],
    ['a report', 10, 2, '确定要删除这个收藏吗？', '确定'],
  ])(
    '%s goes after its question, also on the page below',
    async (_what, type, count, text, yes) => {
      server.list = { data: { data: [item(2, type)] } };
      server.getFollowStatus = { data: { is_follow: 1 } };
      server.followCountMajorByUninv = { data: { count } };
      await open(
        <>
          <DetailFooter cid="2" collectType={type as CollectionType} />
          <CollectList />
        </>,
      );
      expect(shows(/^已(关注|收藏)$/)).toBe(true);
      swipeAndPress(0, 1);
      await wait();
      expect(shows(new RegExp(text))).toBe(true);
      // Opening the question alone must not send the unfollow.
      expect(asked('follow')).toEqual([]);
      // The list can't be fetched from here on, so the row has to disappear without a reload.
      server.list = REFUSED;
      await press(yes);
      expect(asked('follow')).toEqual([{ focus_item_id: 2, type, status: 0 }]);
      expect(['收藏2', /^已(关注|收藏)$/].filter(shows)).toEqual([]);
      expect(asked('followedMajorCollege')).toHaveLength(1);
    },
  );

  // Both requests fail at first. A retry that fetched the rows alone would show 收藏4 but no tab.
  test('another try after a failure brings the tabs too', async () => {
    server.list = server.headList = REFUSED;
    await open(<CollectList />);
    server.list = { data: { data: [item(4, 7)] } };
    server.headList = { data: [7, 3].map((type) => ({ type, type_name: `第${type}类` })) };
    await press('刷新');
    expect(['收藏4', '第7类'].every(shows)).toBe(true);
  });

  // The second share starts while the first is pending and must be ignored, so a single request
  // for item 1 is made. Its refusal must not stop the share, whose title still arrives in the
  // store.
  test('one share at a time, also without the attachments', async () => {
    server.list = { data: { data: [item(1, 1), item(2, 2)] } };
    server.attach = REFUSED;
    await open(<CollectList />);
    swipeAndPress(0, 0);
    swipeAndPress(1, 0);
    await wait(400);
    await wait(6000);
    expect(asked('attach')).toEqual([{ type: 1, id: 1 }]);
    expect(stores.appStore.shareParams).toMatchObject({ shareTitle: '收藏1' });
  });
});
