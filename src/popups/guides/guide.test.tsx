/*
 * Plays the guide through the stores and the two hosts, with the server call and the navigation
 * replaced by mocks. Before each test a student signs in on the home tab while the answer about
 * the school is held back, so that a test can act before, during or after the guide's coming. What
 * counts in the end are the two statuses in storage, the flags in the user store and what is left
 * on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { clearGlobalModalLocks, setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { press, wait } from '#test/steps';
import { PopupHost } from '../PopupHost';
import { registerAppPopups } from '../popupRegistry';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const HOME = { key: 'home-1', name: 'home' };
const ME = { key: 'me-1', name: 'me' };

/**
 * Made anew for each test. Calling it lets the held request go on, and an empty name stands for a
 * student whose school isn't known.
 */
let answerSchool: (name: string) => Promise<void>;

const goTo = (route: typeof HOME) => act(() => stores.popupSchedulerStore.syncRoute(route));
const block = (blocked: boolean) => act(() => setGlobalModalLock('sheet', blocked));

const stored = async (key: string) => (await appStorage.getItem(key)).value;
const statuses = async () => [
  await stored('showGuideModalStatus'),
  await stored('showHomeGuideEntryStatus'),
];

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  // The check of the school waits for this promise, so the moment of its answer is the test's
  // choice and not a matter of timing.
  const school = Promise.withResolvers<object>();
  answerSchool = async (buniv_name) => {
    school.resolve({ buniv_name });
    await wait();
  };
  jest.mocked(post).mockImplementation(async (path) => {
    // The guide is of the kind 'case', which is why the route and the entry looked for below are
    // those of the cases.
    const data = path.endsWith('gpacheck')
      ? await school.promise
      : path.endsWith('newerPop/check')
        ? { show_pop: 1, guide_type: 'case' }
        : {};
    return { code: 0, message: '', data } as never;
  });
  createStores();
  registerAppPopups();
  stores.appStore.initialized = 'complete';
  stores.popupSchedulerStore.syncRoute(HOME);
  render(
    <>
      <PopupHost />
      <OverlayHost />
    </>,
  );
  await act(() => stores.userStore.updateUser({ id_guest: 1, token: 'a' }));
  await wait();
});
// Layers and locks live outside the stores, and some cases end with the 'sheet' lock still set.
// Without this the next test would start blocked.
afterEach(() => {
  shownLayers.clear();
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

/** The home tab goes on from the two statuses: 1 is still to come, 2 has been seen. */
test.each<[string, () => void | Promise<void>, [number, number]]>([
  [
    'taken down before the school is known',
    async () => {
      // The lock comes before the answer, so the guide hasn't been seen and both statuses stay at
      // 1.
      block(true);
      await answerSchool('');
    },
    [1, 1],
  ],
  [
    'closed elsewhere',
    async () => {
      // The guide may still show on the other tab. Closing it there counts it as seen, but the
      // entry stays at 1, as it belongs to the home tab.
      goTo(ME);
      await answerSchool('');
      press('关闭');
    },
    [2, 1],
  ],
  [
    'followed',
    async () => {
      await answerSchool('');
      const button = screen.getByRole('button', { name: '让我看看' });
      // Both presses fall into one act, before the screen is drawn again, and must still open the
      // route once.
      act(() => {
        fireEvent.press(button);
        fireEvent.press(button);
      });
      expect(jest.mocked(newRouteTo).mock.calls).toEqual([['pathar://square?tab=sameschool_case']]);
    },
    [2, 1],
  ],
  [
    'blocked while it shows',
    async () => {
      await answerSchool('');
      block(true);
    },
    [2, 1],
  ],
  [
    'closed with all others',
    async () => {
      await answerSchool('');
      act(() => stores.appStore.closeTransientGlobalModals());
    },
    [2, 1],
  ],
  [
    'closed, but the student leaves before the entry has its turn',
    async () => {
      await answerSchool('');
      // The message gets in line before the guide is closed, so the entry has to wait and the
      // student is gone before its turn.
      act(() => {
        stores.appStore.pushMessage({ type: 'TEXT' });
      });
      press('关闭');
      goTo(ME);
    },
    [2, 1],
  ],
])('%s', async (_case, end, expected) => {
  await end();
  // Gives a late pop-up the time to come up before its absence is checked.
  await wait(600);
  expect(await statuses()).toEqual(expected);
  expect(stores.userStore).toMatchObject({ showGuideModal: false, showHomeGuideEntry: false });
  expect(screen.queryByText('让我看看')).toBeNull();
  expect(screen.queryByText('我知道了')).toBeNull();
});

describe('closed on the home tab, it leads to its entry there', () => {
  beforeEach(async () => {
    await answerSchool('武汉大学');
    expect(screen.getByText(/武汉大学/)).toBeOnTheScreen();
    press('关闭');
    await wait();
    // The entry has status 2 as soon as it shows, before the student does anything with it.
    expect(await statuses()).toEqual([2, 2]);
  });

  test.each<[string, () => void, number]>([
    ['我知道了', () => press('我知道了'), 0],
    ['the entry itself', () => press('同校录取案例'), 1],
    ['all are closed', () => act(() => stores.appStore.closeTransientGlobalModals()), 0],
  ])('which goes by: %s', async (_case, end, opened) => {
    // Leaves out earlier calls, so that the count is of what this ending opens.
    jest.mocked(newRouteTo).mockClear();
    end();
    await wait(600);
    expect(newRouteTo).toHaveBeenCalledTimes(opened);
    expect(stores.userStore.showHomeGuideEntry).toBe(false);
    expect(stores.popupSchedulerStore.activePopup).toBeNull();
    expect(shownLayers).toHaveLength(0);
  });
});

test('a school that is known too late is left out', async () => {
  // Nothing has answered for a second, and the guide has come without the school by then.
  await wait(1000);
  const text = () => screen.getByText(/^发现你来自/);
  expect(text()).toBeOnTheScreen();
  await answerSchool('武汉大学');
  // The late name must not change a text that the student may already be reading.
  expect(text()).not.toHaveTextContent(/武汉大学/);
});

test('on a page that the student came to read it waits, and comes afresh', async () => {
  await answerSchool('');
  // Leaving for a detail page takes the guide down without an answer, so it is due again on the
  // home tab.
  goTo({ key: 'case-1', name: 'newcase', params: { id: 5 } } as typeof HOME);
  await wait(600);
  expect(screen.queryByText('让我看看')).toBeNull();
  goTo(HOME);
  await wait();
  expect(screen.getByText('让我看看')).toBeOnTheScreen();
});
