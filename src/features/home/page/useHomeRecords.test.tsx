/*
 * Runs useHomeRecords on fake timers and checks the events that reach sendAnylysisData. Mounting
 * stands for focusing the tab and unmounting for leaving it, so each test opens a page, lets time
 * pass, closes it and reads the log. Reading that log empties it, which keeps the steps of a test
 * apart.
 */
import { renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { usePostAnalysisData } from '#/api/analytics';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { createStores } from '#/app/createStores';
import * as push from '#/core/native/getPushIsOpen';
import { DEVICE_INFO } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { wait } from '#test/steps';
import { useHomeRecords } from './useHomeRecords';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // A plain effect replaces the focus effect, so no navigator is needed. React is required in here
  // because jest lifts the mock above the imports.
  useFocusEffect: (run: () => void) => require('react').useEffect(run, [run]),
}));
jest.mock('#/api/client/post', () => ({ post: async () => ({ code: 400, data: null }) }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/core/native/getPushIsOpen', () => ({ getPushIsOpen: jest.fn() }));

const [HOME, FOLLOW] = [1, 121];
const [PAGE, SCROLL, SCREENSHOT] = [0, 2, 3];

/** What was recorded since the last look. */
function records() {
  const { mock } = jest.mocked(sendAnylysisData);
  // The splice empties the mock's own list, so the next look starts from nothing.
  return mock.calls.splice(0).map(([event]) => event);
}

/** The home tab, on one of its pages. */
async function open(selectId: number) {
  const scroll = { current: { offset: 0, contentHeight: 0 } };
  stores.homeStore.setSelectId(selectId);
  const hook = renderHook(() => useHomeRecords({ scroll, follow: usePostAnalysisData(FOLLOW) }));
  // The offer's timer starts only after storage and the push setting have answered. Both get their
  // turn here, so that later waits count from the opening.
  await wait(0);
  return { ...hook, scroll };
}

beforeEach(async () => {
  // A fixed noon, which keeps the waits of a test within one day.
  jest.useFakeTimers({ now: new Date(2026, 2, 1, 12) });
  await appStorage.clearAll();
  jest.mocked(push.getPushIsOpen).mockResolvedValue(false);
  createStores();
  // The hook looks at the id in both places, and records less while it is unknown.
  DEVICE_INFO.deviceId = 'd1';
  runInAction(() => {
    stores.appStore.deviceId = 'd1';
  });
  // Drops what earlier tests and the setup have left in the log.
  records();
});
afterEach(() => jest.useRealTimers());

test('the recommendations are read for whole seconds, from where they were left', async () => {
  const first = await open(0);
  first.scroll.current = { offset: 640, contentHeight: 9000 };
  await wait(12_700);
  events.emit('screenshot');
  // Two page events come at the opening: one for the known device, one for the reading. The 12.7
  // seconds count as 12. The screenshot still has scroll_top 0, because the place is copied only
  // when a reading closes.
  expect(records()).toMatchObject([
    { type: PAGE, page: HOME },
    { type: PAGE, page: HOME },
    { type: SCREENSHOT, page: HOME, browsing_time: 12, scroll_top: 0 },
  ]);

  // Another student.
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 't' };
  });
  // The new token closes the first reading at 640 and opens a second, which starts at 640 and is
  // closed at once by the unmount.
  first.rerender({});
  first.unmount();
  expect(records()).toMatchObject([
    {
      type: SCROLL,
      page: HOME,
      browsing_time: 12,
      init_y: 0,
      scroll_top: 640,
      content_height: 9000,
    },
    { type: PAGE, page: HOME },
    { type: SCROLL, page: HOME, browsing_time: 0, init_y: 640 },
  ]);
});

test('the updates offer notifications once a day, to those who stay', async () => {
  // Asking empties the log as well, so each answer covers only the time since the last one.
  const offered = () => records().some(({ module_name }) => module_name === '关注引导弹窗');

  const hasty = await open(1);
  // One second short of the reading time; the wait after leaving shows that the timer is gone.
  await wait(5000);
  hasty.unmount();
  await wait(5000);
  expect(offered()).toBe(false);

  const patient = await open(1);
  await wait(6000);
  expect(patient.result.current).toBe(true);
  expect(offered()).toBe(true);
  // The prompt goes by itself after four seconds.
  await wait(4000);
  expect(patient.result.current).toBe(false);
  patient.unmount();

  const again = await open(1);
  await wait(6000);
  again.unmount();
  expect(offered()).toBe(false);

  // Only some twenty hours later, but another date, and the date is what counts.
  jest.setSystemTime(new Date(2026, 2, 2, 8));
  const tomorrow = await open(1);
  await wait(6000);
  tomorrow.unmount();
  expect(offered()).toBe(true);
});

test('nothing is offered to students who get notifications, or have left before that is known', async () => {
  jest.mocked(push.getPushIsOpen).mockResolvedValueOnce(true);
  const told = await open(1);
  await wait(6000);
  expect(told.result.current).toBe(false);
  told.unmount();

  // Keeps the push setting unanswered until the page has been left.
  const answer = Promise.withResolvers<boolean>();
  jest.mocked(push.getPushIsOpen).mockReturnValueOnce(answer.promise);
  const gone = await open(1);
  gone.unmount();
  answer.resolve(false);
  await wait(6000);
  // The day is stored only with an offer, so a key that can't be found shows that none was made.
  expect(await appStorage.getItem('followPushDailyCase')).toMatchObject({ status: 500 });
});
