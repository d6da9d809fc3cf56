/*
 * Plays the whole way from reading programmes to the sheet, the request, the toast and the
 * question about notifications, with real stores and popup host, and only the server and the push
 * permission replaced. Each test starts from fresh stores on the newmajor page with student 1 and
 * a fake clock. What lies in the app storage outlasts the stores, which the restart test relies on
 * and the cleanup has to undo.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Keyboard } from 'react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { getGlobalModalLockNames, setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { PopupHost } from '#/popups/PopupHost';
import { registerAppPopups } from '#/popups/popupRegistry';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { wait } from '#test/steps';
import { BatchFollowModal } from './BatchFollowModal';
import {
  batchFollowUserKey,
  clearBatchFollowModalLimit,
  getBatchFollowCandidates,
  trackBatchFollowDetailView,
} from './batchFollowCandidates';

jest.mock('#/core/native/getPushIsOpen', () => ({ getPushIsOpen: async () => false }));
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const FOLLOW = 'app/focus/frontend/Index/batchFollow';
const STATUS = 'focus/frontend/Index/getFollowStatus';
const SUBMIT = '批量添加选校（选中项）';
const DAY = 24 * 3_600_000;

/**
 * Read when the request is made, so a test can set it after the sheet has opened.
 */
let answer: { code?: number; message?: string; data?: object };
const followed = jest.fn();
events.on('followStatusChange', ({ id }) => followed(id));
const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));

const userKey = () => batchFollowUserKey(stores.userStore.info);
const isAskedForNotifications = () => stores.pushStore.notificationMission.show;
const candidates = () => getBatchFollowCandidates(userKey()).map(({ id }) => id);
const sheet = () => screen.queryByText('全选');
/**
 * The first wait lets pending promises settle, the second gives the sheet time to come or go. Its
 * 500 ms count towards the later toast.
 */
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
  await wait(500);
};

const signIn = (id_guest: number) =>
  act(() =>
    runInAction(() => {
      stores.userStore.info = { id_guest, token: 'any' };
    }),
  );

/**
 * Name and key together make the page: the same name with another key is a new visit.
 */
function goTo(name: string, key = `${name}-1`) {
  const state = { index: 0, routes: [{ name, key }] };
  setRootNavigation({ current: { getRootState: () => state } as never });
  act(() => stores.popupSchedulerStore.syncRoute({ name, key }));
}

/**
 * The visits are long and loaded enough to count. The millisecond after each gives the next a
 * later time, on which the order of the candidates rests.
 */
const read = async (...ids: number[]) => {
  const visit = { type: 2, isFollow: false, loaded: true, hasInteraction: true, stayedMs: 5000 };
  for (const id of ids) {
    await act(() =>
      trackBatchFollowDetailView({ ...visit, id, name: `专业${id}`, userKey: userKey() }),
    );
    await wait(1);
  }
};

/**
 * Called a second time it stands for a restart: the stores are new, the storage is not.
 */
async function start() {
  createStores();
  registerAppPopups();
  await signIn(1);
  goTo('newmajor');
  render(
    <>
      <BatchFollowModal />
      <PopupHost />
      <OverlayHost />
    </>,
  );
}

beforeEach(async () => {
  jest.useFakeTimers();
  followed.mockClear();
  toasts.length = 0;
  answer = { data: { success_num: 3, fail_num: 0 } };
  // Asked for its status, programme 3 is the one not followed. The answer of the test is laid over
  // a plain success, so it needs to name only what differs.
  jest.mocked(post).mockImplementation(async (path, fields) => {
    const data = path === STATUS ? { is_follow: Number(fields?.focus_item_id !== '3') } : {};
    return { code: 0, message: '', data, ...(path === FOLLOW && answer) } as never;
  });
  await start();
});
afterEach(async () => {
  // Otherwise the next test would find this student already asked.
  await clearBatchFollowModalLimit(userKey());
  jest.useRealTimers();
});

// With fail_num 0 all three count as followed, even though success_num says 2. With one failure
// the status of each decides, which leaves out 3.
test.each<[string, object, string[], string | RegExp]>([
  ['all', { data: { success_num: 2, fail_num: 0 } }, ['3', '2', '1'], /^添加成功/],
  [
    'some',
    { data: { success_num: 2, fail_num: 1 } },
    ['2', '1'],
    '已添加2所，1所添加失败，可稍后重试',
  ],
  ['none', { data: { success_num: 0, fail_num: 3 } }, [], '已添加0所，3所添加失败，可稍后重试'],
  ['an empty answer', { data: {} }, [], '操作失败，请重试'],
  ['a refusal', { code: 1, message: '选校已满' }, [], '选校已满'],
])('the third programme brings the sheet; %s followed', async (_, given, ids, text) => {
  // Reading 1 again adds no programme but moves it up, so it takes the 3 to bring the sheet, and
  // the order sent is 3, 1, 2.
  await read(1, 2);
  expect(sheet()).toBeNull();
  await read(1, 3);
  answer = given;
  await press(SUBMIT);
  expect(jest.mocked(post)).toHaveBeenCalledWith(FOLLOW, {
    items: [3, 1, 2].map((id) => ({ id, type: 2 })),
    status: 1,
  });
  expect(followed.mock.calls.flat().toSorted()).toEqual(ids.toSorted());
  expect(candidates().toSorted()).toEqual(['1', '2', '3'].filter((id) => !ids.includes(id)));

  // Together with the 500 ms in press this reaches the toast's 600. The 1000 after it reach the
  // question.
  await wait(100);
  expect(toasts).toEqual([expect.stringMatching(text)]);
  expect(sheet()).toBeNull();
  expect(isAskedForNotifications()).toBe(false);
  await wait(1000);
  expect(isAskedForNotifications()).toBe(ids.length > 0);
});

test('only what is ticked is followed, of the last ten', async () => {
  await read(1, 2);
  // The lock holds the sheet back while twelve programmes are read. Ten remain, 3 to 12.
  setGlobalModalLock('any', true);
  await read(...Array.from({ length: 10 }, (_, index) => index + 3));
  await wait(5000);
  expect(sheet()).toBeNull();
  // An open keyboard holds the sheet back too, even when the lock has gone.
  const keyboard = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  act(() => setGlobalModalLock('any', false));
  await wait(1000);
  expect(sheet()).toBeNull();
  keyboard.mockRestore();
  await wait(1000);
  expect(screen.getByText('已选 10 个')).toBeOnTheScreen();
  // Everything was ticked, so this clears all, and the submit after it must do nothing.
  await press('全选');
  await press(SUBMIT);
  expect(sheet()).toBeOnTheScreen();
  await press('专业12');
  await press(SUBMIT);
  expect(followed.mock.calls).toEqual([['12']]);
});

test('who waits for the answer may go on meanwhile, and still hears of it', async () => {
  const slow = Promise.withResolvers<never>();
  await read(1, 2, 3);
  // Only the next request hangs. The second press, on the loading text, must not send another.
  jest.mocked(post).mockReturnValueOnce(slow.promise);
  await press(SUBMIT);
  await press('加载中...');
  await press('暂不需要');
  expect(sheet()).toBeNull();
  expect(getGlobalModalLockNames()).toEqual([]);
  slow.resolve({ code: 0, message: '', ...answer } as never);
  // The sheet went long ago, but the toast's 600 ms start only when the answer is there.
  await wait(600);
  expect(toasts).toEqual([expect.stringMatching(/^添加成功/)]);
  expect(followed).toHaveBeenCalledTimes(3);
});

test('a student is asked once in seven days, also after a restart', async () => {
  await read(1, 2, 3);
  await press('暂不需要');
  screen.unmount();
  await start();
  await read(4);
  expect(sheet()).toBeNull();
  // The seven days are counted for each student: the second is asked although the first has just
  // been.
  await signIn(2);
  await read(1, 2, 3);
  expect(sheet()).toBeOnTheScreen();
  await press('暂不需要');
  await signIn(1);
  await wait(7 * DAY);
  await read(5);
  expect(sheet()).toBeOnTheScreen();
  // The cleanup after each test lifts the limit of the current student only, and student 2 has one
  // as well.
  await appStorage.clearAll();
});

test('a request that waits goes with its student or page; one that was cleared away comes again', async () => {
  const { popupSchedulerStore: scheduler, appStore } = stores;
  const waiting = () => scheduler.requests.length;
  // A blocked scheduler keeps the request in its queue, where it can be counted.
  scheduler.setBlocked('any', true);
  await read(1, 2, 3);
  expect(waiting()).toBe(1);
  await signIn(2);
  await wait(500);
  expect(waiting()).toBe(0);

  await signIn(1);
  await read(4);
  expect(waiting()).toBe(1);
  // Another key is enough to drop the request, and at once, whereas the change of student above is
  // given time.
  goTo('newmajor', 'another');
  expect(waiting()).toBe(0);

  act(() => scheduler.setBlocked('any', false));
  await read(5);
  expect(sheet()).toBeOnTheScreen();
  act(() => appStore.closeTransientGlobalModals());
  await wait(500);
  expect(sheet()).toBeNull();
  // The student had not answered when the sheet was cleared away, so having been shown does not
  // hold it back.
  await act(async () => events.emit('batchFollowReady'));
  expect(sheet()).toBeOnTheScreen();
});
