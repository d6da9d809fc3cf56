/*
 * Runs `RatingModal` on drawn screens with fake time, real stores and a mocked `post`, and checks
 * what the user sees, what is reported and whether locks and blockers are released. `IS_IOS`
 * decides how the helpers see and press the question: through the mocked `Alert.alert` or through
 * the card. Each test starts with the flag already raised, so its waits count from the first
 * drawing of the page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Keyboard, Linking } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { AppStoreModule } from '#/core/native/modules';
import {
  clearGlobalModalLocks,
  getGlobalModalLockNames,
  setGlobalModalLock,
} from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { shownLayers } from '#/ui/layers/shownLayers';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { RatingModal } from './RatingModal';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

/**
 * Names of the clicks that are expected to reach `record`.
 */
const { RatingModalShow, RatingModalGood, RatingModalFeedBack, RatingModalClose } = ClickTypes;
const record = jest.fn();
const Detail = () => <RatingModal postAnalyticsData={record} />;

/** On iPhones the system asks. */
const isShown = () =>
  IS_IOS
    ? jest.mocked(Alert.alert).mock.calls.length > 0
    : screen.queryByText('不好，提意见') !== null;
/**
 * Inside `act`, so that state changes and promises set off by the press are settled before the
 * test goes on.
 */
const press = (text: string) =>
  act(async () => {
    if (IS_IOS) {
      // The third argument of the latest alert holds its buttons.
      const buttons = jest.mocked(Alert.alert).mock.lastCall?.[2];
      buttons?.find((button) => button.text === text)?.onPress?.();
    } else fireEvent.press(screen.getByRole('button', { name: text }));
  });
const clicks = () => record.mock.calls.map(([{ button_id }]) => button_id);
/**
 * The statuses sent to the feedback path, in order; posts to other paths are left out.
 */
const reported = () =>
  jest
    .mocked(post)
    .mock.calls.flatMap(([path, fields]) => (path.endsWith('feedBackCli') ? [fields?.status] : []));
/**
 * A lock or blocker left behind would keep other pop-ups from showing.
 */
const expectFree = () => {
  expect(getGlobalModalLockNames()).toEqual([]);
  expect(stores.popupSchedulerStore.blockers).toEqual([]);
};

// The stores must be new before the flag is raised, and the flag up before the screens are drawn.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(Alert, 'alert').mockReset();
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: {} });
  createStores();
  stores.userStore.setRatingModalVisible(true);
  drawScreens({ detail: Detail, other: () => null, another: Detail });
});
// Layers and locks live outside the stores, so they would leak into the next test.
afterEach(() => {
  shownLayers.clear();
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

// Answer, click, status for the server, and number of pages opened. Android's card has no third
// button, so its cross stands for "later".
test.each([
  ['挺好！鼓励一下', RatingModalGood, 1, 0],
  ['不好，提意见', RatingModalFeedBack, 2, 1],
  [IS_IOS ? '下次再说' : '关闭', RatingModalClose, 3, 0],
])('"%s" is told once', async (answer, click, status, pages) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  // Exactly the component's `DELAY`; nothing covers the page, so the question comes up at once.
  await wait(1000);
  expect(getGlobalModalLockNames()).toEqual(['rating-modal']);
  await press(answer);
  // Gives the card time to leave the screen, which is what lifts the blocker on Android.
  await wait(300);
  expect(clicks()).toEqual([RatingModalShow, click]);
  expect(reported()).toEqual([status]);
  expect(newRouteTo).toHaveBeenCalledTimes(pages);
  expect(openURL).toHaveBeenCalledTimes(status === 1 ? 1 : 0);
  expect(stores.userStore.RatingModalVisible).toBe(false);
  expect(shownLayers).toHaveLength(0);
  expectFree();
});

test.each<[string, () => void]>([
  ['withdrawn', () => stores.userStore.setRatingModalVisible(false)],
  ['left', () => navigation.navigate('other')],
])('a page that is %s within the first second does not ask', async (_case, end) => {
  // Still 100 ms short of the delay; the 2000 ms afterwards would show a timer that wasn't
  // cancelled.
  await wait(900);
  act(end);
  await wait(2000);
  expect(isShown()).toBe(false);
  expectFree();
});

test.each<[string, (isBusy: boolean) => void]>([
  ['a sheet that was opened meanwhile', (isOpen) => setGlobalModalLock('sheet', isOpen)],
  ['what is being typed', (isUp) => jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isUp)],
])('%s comes first', async (_case, setBusy) => {
  act(() => setBusy(true));
  // The delay ends at 1000 ms, then the page is looked at again every 500 ms without success.
  await wait(3000);
  expect(isShown()).toBe(false);
  act(() => setBusy(false));
  // One `IDLE_CHECK`, enough for the next look to find the page free.
  await wait(500);
  expect(isShown()).toBe(true);
});

// Both pages read the same flag, so focus must decide. Closing all lowers the flag without passing
// through an answer, hence no status.
test('of two pages only the one in front asks, and all closing ends it untold', async () => {
  act(() => navigation.navigate('another'));
  await wait(1000);
  expect(clicks()).toEqual([RatingModalShow]);
  act(() => stores.appStore.closeTransientGlobalModals());
  await wait(300);
  expect(shownLayers).toHaveLength(0);
  expect(reported()).toEqual([]);
  expectFree();
});

// `hasStore` is what `canOpenURL` answers and picks the Android link. iPhones expect the review
// link in both rows.
test.each([
  ['in any store of the phone', true, /^market:.*com\.patharapp$/],
  ['on the web', false, /^https?:.*com\.patharapp$/],
])('when the module fails, the app is found %s', async (_case, hasStore, onAndroid) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasStore);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  jest
    .spyOn(AppStoreModule, IS_IOS ? 'requestReview' : 'openAppStore')
    .mockRejectedValue(new Error());
  await wait(1000);
  await press('挺好！鼓励一下');
  expect(openURL.mock.calls).toEqual([
    [expect.stringMatching(IS_IOS ? /\/id\d+\?action=write-review$/ : onAndroid)],
  ]);
});
