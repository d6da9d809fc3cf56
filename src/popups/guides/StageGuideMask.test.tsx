/*
 * Mounts the mask beside the overlay host with `post` replaced, and checks when the questions
 * appear, what is sent and what makes them go. `lookUp` and `create` hold the server's replies,
 * and a test swaps them before the step that sends the request. `switchTo(1)` starts the look-up.
 * Showing and going are each checked on the layer, the modal locks and the pop-up scheduler
 * together, since a lock left behind would hold back other pop-ups.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { NO_REPLY } from '#/api/noReply';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { clearGlobalModalLocks, getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { wait } from '#test/steps';
import { StageGuideMask } from './StageGuideMask';

// Jest's Babel transform lifts this above the imports, so the modules under test get the fake as
// well.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const toasts = jest.fn();
// Subscribed once for all tests; `clearAllMocks` empties the record before each.
events.on('toast', ({ text }) => toasts(text));

/**
 * Fields left out are filled in by the `post` mock, so `{}` stands for a success with empty data.
 */
type Answer = { code?: number; message?: string; data?: unknown };
let lookUp: () => Answer | Promise<Answer>;
let create: () => Answer | Promise<Answer>;
/** Role and stage of every answer that was sent. */
const sent = () =>
  jest
    .mocked(post)
    .mock.calls.flatMap(([path, fields]) =>
      path.endsWith('createPortrait') ? [[fields?.role, fields?.stage]] : [],
    );

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};
const change = (fields: Partial<typeof stores.appStore>) =>
  act(async () => runInAction(() => Object.assign(stores.appStore, fields)));
const switchTo = (user_portrait: number) =>
  change({ config: { ...stores.appStore.config, user_portrait } });

const expectGone = async () => {
  await wait(300);
  expect(shownLayers).toHaveLength(0);
  expect(getGlobalModalLockNames()).toEqual([]);
  expect(stores.popupSchedulerStore.isBlocked).toBe(false);
};
const expectShown = () => {
  expect(screen.getByText('跳过')).toBeOnTheScreen();
  expect(getGlobalModalLockNames()).toEqual(['stage-guide-mask']);
  expect(stores.popupSchedulerStore.blockers).toEqual(['modal:stage-guide-mask']);
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await appStorage.clearAll();
  lookUp = () => ({ data: {} });
  create = () => ({});
  jest.mocked(post).mockImplementation(async (path) => {
    const ask = path.endsWith('getPortraitEnum')
      ? lookUp
      : path.endsWith('createPortrait')
        ? create
        : () => ({});
    // The reply is spread last so that it overrides the defaults. `ask` is picked at the time of
    // the call, so a swapped `lookUp` or `create` counts from the next request on.
    return { code: 0, message: '', data: {}, ...(await ask()) } as never;
  });
  createStores();
  // The mask decides nothing while `deviceId` is 'unknown', so an id has to be there before
  // rendering.
  Object.assign(stores.appStore, { deviceId: 'phone-1', androidid: 'a', isAgreement: true });
  render(
    <>
      <StageGuideMask />
      <OverlayHost />
    </>,
  );
});
afterEach(() => {
  shownLayers.clear();
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

// Code 1 is a reply without a known record, so the questions show; NO_REPLY keeps them away. An
// empty `current` has no keys and counts as unknown.
test.each<[string, Answer, boolean]>([
  ['a known device', { data: { current: { role: 1, stage: 2 } } }, false],
  ['an unknown device', { data: { current: {} } }, true],
  ['a refused look-up', { code: 1, data: null }, true],
  ['a record host out of reach', { code: NO_REPLY, data: null }, false],
])('%s', async (_case, answer, shows) => {
  lookUp = () => answer;
  await switchTo(1);
  if (shows) expectShown();
  else await expectGone();
});

test.each<[string, () => Promise<unknown>]>([
  ['when the server has switched it off', () => switchTo(0)],
  ['after three seconds', () => wait(3000)],
])('an answer that comes %s shows nothing', async (_case, pass) => {
  const late = Promise.withResolvers<Answer>();
  lookUp = () => late.promise;
  await switchTo(1);
  // Either the changed setting has made the look-up stale by now, or the wait of 3000 ms has run
  // out and given null. The reply that follows must change nothing.
  await pass();
  late.resolve({});
  await wait();
  await expectGone();
});

test('the answer is sent and kept', async () => {
  await switchTo(1);
  expect(screen.getByRole('button', { name: '开启我的专属首页' })).toBeDisabled();
  await press('我是家长');
  expect(screen.getByText('您的孩子目前的留学阶段是？')).toBeOnTheScreen();
  await press('选校定位');
  await press('开启我的专属首页');
  // Role 2 is the parent, and 3 is the id of the pressed stage.
  expect(sent()).toEqual([[2, 3]]);
  expect((await appStorage.getItem('stageGuideDataV1')).value).toEqual({ role: 2, stage: 3 });
  await expectGone();
});

// The failed answer leaves the questions open for another try. Skipping then hides them while
// `create` is still pending, and its later failure adds no second toast.
test('an answer that fails can be sent again, and "跳过" leads into the app at once', async () => {
  create = () => ({ code: 400, message: 'Network Error' });
  await switchTo(1);
  await press('选校定位');
  await press('开启我的专属首页');
  expectShown();
  expect(toasts.mock.calls).toEqual([['网络连接失败']]);
  const slow = Promise.withResolvers<Answer>();
  create = () => slow.promise;
  await press('跳过');
  await expectGone();
  expect(sent()).toEqual([
    [1, 3],
    [0, 0],
  ]);
  slow.resolve({ code: 400, message: 'Network Error' });
  await wait();
  expect(toasts).toHaveBeenCalledTimes(1);
});

test('it goes when everything over the pages is closed', async () => {
  await switchTo(1);
  act(() => stores.appStore.closeTransientGlobalModals());
  await expectGone();
});
