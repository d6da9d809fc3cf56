/*
 * Runs the feedback pop-up against a mocked server and fake timers, from the ten-second stay to
 * the answer and the comment. `answer` decides what the server says next, `sent` lists what it was
 * asked, and `setActive` plays leaving the page and coming back. Layers and modal locks outlive a
 * single test, so they are cleared after each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import {
  clearGlobalModalLocks,
  getGlobalModalLockNames,
  setGlobalModalLock,
} from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { wait } from '#test/steps';
import { Popup } from './Popup';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/ui/page/useGoBack', () => ({ useGoBack: () => () => {} }));

const toasts: string[] = [];
// Subscribed once for the whole run, so the list is emptied before each test instead of being
// replaced.
events.on('toast', ({ text }) => toasts.push(text));

/**
 * Can be swapped within a test. A promise keeps the request open until the test resolves it.
 */
let answer: (fields: Fields) => object | Promise<object>;
const sent = () => jest.mocked(post).mock.calls.map(([, fields]) => fields);

const Page = ({ active }: { active: boolean }) => (
  <>
    <Popup type="case" showPopup active={active} postAnalyticsData={() => {}} />
    <OverlayHost />
  </>
);
let setActive: (active: boolean) => void;

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
/**
 * This answer is on the card, which also stays up behind the comment sheet, so the check covers
 * both.
 */
const isShown = () => screen.queryByText('都不是') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  toasts.length = 0;
  // Status 0 tells the pop-up to ask, and 9 is the id that later answers must carry.
  answer = () => ({ data: { status: 0, id: 9 } });
  // What `answer` gives overrides these defaults: `{ code: 400 }` leaves the data null, and `{}`
  // is a plain success.
  jest.mocked(post).mockImplementation(
    async (_path, fields = {}) =>
      ({
        code: 0,
        message: '',
        data: null,
        ...(await answer(fields)),
      }) as never,
  );
  createStores();
  const { rerender } = render(<Page active />);
  setActive = (active) => rerender(<Page active={active} />);
});
afterEach(() => {
  shownLayers.clear();
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

// Two stays of 9 seconds send nothing, because returning starts the count again. One more second
// completes the second stay and sends the request.
test('each stay counts anew, and an answer for an earlier one is dropped', async () => {
  await wait(9000);
  setActive(false);
  setActive(true);
  await wait(9000);
  expect(sent()).toEqual([]);
  const late = Promise.withResolvers<object>();
  answer = () => late.promise;
  await wait(1000);
  expect(sent()).toEqual([{ type: 1 }]);
  setActive(false);
  setActive(true);
  // The answer says to ask, but its stay is over. The new stay is only a second old at the end, so
  // no card is due from it either.
  late.resolve({ data: { status: 0, id: 9 } });
  await wait(1000);
  expect(isShown()).toBe(false);
});

test('the question waits for a quiet moment, and one answer is enough', async () => {
  setGlobalModalLock('sheet', true);
  await wait(10_000);
  expect(isShown()).toBe(false);
  setGlobalModalLock('sheet', false);
  // The server has already agreed, and only the lock held the card back, so no second stay of ten
  // seconds is needed.
  await wait(500);
  expect(getGlobalModalLockNames()).toEqual([expect.stringMatching(/^case-feedback-popup-\d+$/)]);
  await press('申请点评');
  expect(isShown()).toBe(false);
  expect(toasts).toEqual(['感谢您的反馈']);
  // The first request asks whether to show the question, and the second brings the choice with the
  // id from the first answer.
  expect(sent()).toEqual([{ type: 1 }, { type: 1, feedback: 1, id: 9 }]);
  expect(getGlobalModalLockNames()).toEqual([]);
});

describe('"都不是"', () => {
  beforeEach(async () => {
    await wait(10_000);
    await press('都不是');
  });
  const type = (text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('我们非常重视您的建议'), text);

  test('asks for a comment, which stays until the server has it', async () => {
    await press('确定');
    expect(toasts).toEqual(['请填写您的意见反馈']);
    type('多些失败案例');
    answer = () => ({ code: 400 });
    await press('确定');
    // Twice the sheet's patience. It stays because typing has stopped its timer.
    await wait(20_000);
    answer = () => ({});
    await press('确定');
    expect(sent().at(-1)).toEqual({ type: 1, feedback: 4, id: 9, content: '多些失败案例' });
    // Half a second for the thanks, then time for the sheet to slide away.
    await wait(500);
    await wait(300);
    expect(toasts.at(-1)).toBe('感谢您的反馈');
    expect(isShown()).toBe(false);
    expect(shownLayers).toHaveLength(0);
  });

  // However it ends, no layer or lock may be left, or later pop-ups would stay blocked.
  test.each<[string, () => unknown]>([
    ['nobody touches it for ten seconds', () => wait(10_000)],
    ['the student leaves the page', () => setActive(false)],
    ['all layers are closed', () => act(() => stores.appStore.closeTransientGlobalModals())],
  ])('goes when %s', async (_case, end) => {
    await end();
    await wait(300);
    expect(isShown()).toBe(false);
    expect(shownLayers).toHaveLength(0);
    expect(getGlobalModalLockNames()).toEqual([]);
    expect(stores.popupSchedulerStore.isBlocked).toBe(false);
  });
});
