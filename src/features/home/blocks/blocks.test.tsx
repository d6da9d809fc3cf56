/*
 * Runs the home blocks against real stores and storage calls, with a fake clock and with login and
 * analytics replaced by mocks. Each test begins with empty storage and new stores. Creating the
 * stores again within a test, while storage keeps its entries, plays a later start of the app.
 * That is how the tests tell what is remembered from what is merely state.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { wait } from '#test/steps';
import { Advertise } from './Advertise';
import { SignInBubble } from './SignInBubble';
import { StudyAbroadNews } from './StudyAbroadNews';
import { TitleCarousel } from './TitleCarousel';
import { WenjuanBadge } from './WenjuanBadge';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));

/**
 * Stands in for login, so a page that would open shows up as a call with its address.
 */
const opened = jest.fn();

const button = (name: string) => screen.getByRole('button', { name });
/**
 * act() lets the observers render again before the next line looks at the screen.
 */
const change = (run: () => void) => act(() => runInAction(run));
const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });
const topic = (id: number, title_adv = `专题${id}`) => ({
  id,
  title_adv,
  img: `https://content/${id}.png`,
  icon_url: 'https://content/icon.png',
  url: `topic${id}`,
});

// Storage is emptied before the stores are created, and the spy comes last because it has to sit
// on the new onePassStore.
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00+08:00') });
  jest.clearAllMocks();
  await AsyncStorage.clear();
  createStores();
  jest.spyOn(stores.onePassStore, 'login').mockImplementation(opened);
});
afterEach(() => jest.useRealTimers());

describe('the topic ad', () => {
  // Both fields change in one action, so no observer sees the new list with the old flag.
  const show = (ids: number[]) =>
    change(() => {
      stores.homeStore.topicAd = ids.map((id) => topic(id));
      stores.homeStore.hasStartTopicAds = false;
    });
  const stored = async () => (await appStorage.getItem('topicAdIdx')).value;
  // One visit on the given day: it mounts without ads, gets them, and returns the id of the one on
  // screen, or undefined. Storage is left alone, so the next visit builds on this one.
  const openDay = async (day: string, ids: number[]) => {
    jest.setSystemTime(new Date(day));
    createStores();
    const { unmount } = render(<Advertise />);
    await wait();
    show(ids);
    await wait();
    const shown = ids.find((id) => screen.queryByRole('button', { name: `专题${id}` }));
    unmount();
    return shown;
  };

  // Beijing is eight hours ahead of these times: 15:59:59Z is still 1 March there, 16:00:00Z is
  // already the 2nd.
  test('goes on at midnight in Beijing, also past the end and with a shorter list', async () => {
    expect(await openDay('2026-03-01T00:00:00Z', [1, 2, 3])).toBe(1);
    expect(await openDay('2026-03-01T15:59:59Z', [1, 2, 3])).toBe(1);
    expect(await openDay('2026-03-01T16:00:00Z', [1, 2, 3])).toBe(2);
    expect(await openDay('2026-03-03T00:00:00Z', [1, 2, 3])).toBe(3);
    // Still 3 March, but the stored index 2 no longer fits two ads: 2 % 2 = 0, the first. The next
    // days go on from there with 1, then 2 % 2 = 0 again.
    expect(await openDay('2026-03-03T01:00:00Z', [1, 2])).toBe(1);
    expect(await openDay('2026-03-04T00:00:00Z', [1, 2])).toBe(2);
    expect(await openDay('2026-03-05T00:00:00Z', [1, 2])).toBe(1);
  });

  test('leaves the days to the real ads, and shows one that takes another’s place', async () => {
    render(<Advertise />);
    await wait();
    expect(await stored()).toBe(null);

    show([1, 2]);
    await wait();
    expect(await stored()).toEqual({ day: '20260301', idx: 0 });

    // With the entry gone, a second choice would write it anew. That it stays null shows that the
    // new list kept the place already chosen.
    await appStorage.removeItem('topicAdIdx');
    show([5, 2]);
    await wait();
    expect(await stored()).toBe(null);
    fireEvent.press(button('专题5'), at(50, 100));
    expect(opened.mock.calls).toEqual([['topic5']]);
  });

  test('opens nothing when the finger scrolls', async () => {
    render(<Advertise />);
    show([1, 2]);
    await wait();
    // The finger goes down at 50, 100. Ten further down counts as scrolling. Nine on both axes is
    // still a press, though the straight distance is nearly 13, so the axes are measured one by
    // one.
    fireEvent(button('专题1'), 'pressIn', at(50, 100));
    fireEvent(button('专题1'), 'press', at(50, 110));
    expect(opened).not.toHaveBeenCalled();
    fireEvent(button('专题1'), 'press', at(59, 91));
    expect(opened).toHaveBeenCalledTimes(1);
  });
});

test('the news open articles, but not before there are any', () => {
  render(<StudyAbroadNews />);
  // In the order of the tree: the cover, then the first of the ranking. Neither has an id yet, so
  // openArticle returns before it records or opens anything.
  const [featured, ranked] = screen.getAllByRole('button');
  if (featured) fireEvent.press(featured);
  if (ranked) fireEvent.press(ranked);
  expect(sendAnylysisData).not.toHaveBeenCalled();
  expect(opened).not.toHaveBeenCalled();
});

test('the sign-in bubble comes once a day and goes by itself', async () => {
  runInAction(() => {
    stores.userStore.today_tips = '签到领积分';
  });
  const open = async () => {
    render(<SignInBubble />);
    await wait();
    return screen.queryByText('签到领积分') !== null;
  };
  expect(await open()).toBe(true);
  // 500 to grow and 5000 to stay: the bubble is just about to shrink and still mounted. The 600
  // after that are the shrinking, at whose end it is removed.
  await wait(5500);
  screen.getByText('签到领积分');
  await wait(600);
  expect(screen.queryByText('签到领积分')).toBeNull();

  screen.unmount();
  expect(await open()).toBe(false);
  screen.unmount();
  // Another date than the stored one, so the bubble may come again.
  jest.setSystemTime(new Date('2026-03-02T10:00:00+08:00'));
  expect(await open()).toBe(true);
});

test('the questionnaire’s badge goes with its student, and for good when it is closed', async () => {
  const logIn = (id_guest: number | null) =>
    change(() => {
      stores.userStore.info = id_guest === null ? null : { id_guest, token: 'token' };
    });
  const badge = () => screen.queryByLabelText('调查问卷');
  // New stores have lost the flags, so they are set each time. The student logs in after the badge
  // is mounted.
  const open = async () => {
    createStores();
    runInAction(() => {
      stores.homeStore.service_shows = true;
      Object.assign(stores.wenjuanPopupStore, {
        enabled: true,
        showBadge: true,
        formStateUid: '7',
      });
    });
    render(<WenjuanBadge isScrolling={false} />, { wrapper: GestureHandlerRootView });
    logIn(7);
    await wait();
  };
  await open();
  expect(badge()).not.toBeNull();
  logIn(null);
  expect(badge()).toBeNull();
  logIn(8);
  expect(badge()).toBeNull();

  logIn(7);
  fireEvent.press(screen.getByLabelText('关闭调查问卷'));
  expect(badge()).toBeNull();
  // Gives the flag time to reach storage before the next start reads it.
  await wait();
  screen.unmount();
  await open();
  // The store's flags and the student are right again, so only the stored flag can be what hides
  // it.
  expect(badge()).toBeNull();
});

test('the titles stand still while the page scrolls, and go on afterwards', async () => {
  render(<TitleCarousel titles={['第一条', '第二条']} height={40} />);
  // Has to follow the render, as the carousel starts listening when it mounts. The turn due at
  // 3000 is then dropped, not put off: the second title comes with the next one, at 6000.
  events.emit('home_scroll_state', { scrolling: true });
  await wait(3000);
  expect(screen.queryByText('第二条')).toBeNull();
  events.emit('home_scroll_state', { scrolling: false });
  await wait(3000);
  expect(screen.getByText('第二条')).toBeOnTheScreen();
});
