/*
 * Drives the contact component inside a navigator and an overlay host, with the request, the
 * analytics and the phone call mocked. A typical test queues an answer, calls `show` through the
 * ref, moves the fake clock, and then looks at the link in `webviewUrl`, the shown layers and the
 * locks still held. Layers, locks and mocks outlive a single test, so the hooks clear them.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { createRef } from 'react';
import { ClickTypes, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { callHotline } from '#/core/device/callHotline';
import { events } from '#/core/state/events';
import { clearGlobalModalLocks, getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { press } from '#test/steps';
import { OverlayHost } from '../layers/OverlayHost';
import { shownLayers } from '../layers/shownLayers';
import { CallModal, type CallModalHandle } from './CallModal';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/core/device/callHotline', () => ({ callHotline: jest.fn() }));

const LINK = 'https://contact.example/12';
const PARTNER = {
  id: 7,
  name: '陆景行',
  partner_id: '12',
  partner_name: '许知夏',
  partner_custom_acquisition_url: LINK,
};
/**
 * Differs from `PARTNER` only in its id, which now equals `partner_id`, one as a number and the
 * other as a text. The tests expect its link to open at once, where `PARTNER` first gets a card.
 */
const OWN = { ...PARTNER, id: 12 };
const NO_LINK = { ...PARTNER, partner_custom_acquisition_url: '' };
const CONSULTANT = { name: '许知夏', level: '首席', position: '咨询顾问老师' };
/**
 * The same adviser as a list with codes gives it: the position is a number and its words are in
 * `position_text`. It has to be treated like `CONSULTANT`.
 */
const CODED = { ...CONSULTANT, position: 2, position_text: CONSULTANT.position };

const { ConsultantPop, ConsultantPopAdd, ConsultantPopClose, CloseConsultantPopup } = ClickTypes;

type Answer = { code: number; message?: string; data?: object };

const contact = createRef<CallModalHandle>();
const toast = jest.fn();
let stopToasts: () => void;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

/**
 * Without `isMounted` only the contact component goes. The overlay host stays, so a layer opened
 * too late would still show up.
 */
const App = ({ isMounted = true }) => (
  <>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="detail">{() => isMounted && <CallModal ref={contact} />}</Stack.Screen>
        <Stack.Screen name="another">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
    <OverlayHost />
  </>
);

/**
 * Runs the timers and lets promises settle between them, so that mocked answers arrive and closing
 * layers finish.
 */
const wait = (ms = 300) => act(() => jest.advanceTimersByTimeAsync(ms));
const show = (...tap: Parameters<CallModalHandle['show']>) =>
  act(() => void contact.current?.show(...tap));
/**
 * Each queued answer serves one request, in the order in which they were queued.
 */
const answerWith = ({ code, message = '', data = {} }: Answer) =>
  jest.mocked(post).mockResolvedValueOnce({ code, message, data });
const setGroup = (group: string) =>
  runInAction(() => {
    stores.appStore.abtest.custom_acquisition = group;
  });
const loaded = () => stores.appStore.webviewUrl;
const clicks = () => jest.mocked(sendAnylysisData).mock.calls.map(([{ button_id }]) => button_id);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Clearing forgets only the calls. The reset also drops a queued answer that was never used,
  // which the next test would otherwise receive.
  jest.mocked(post).mockReset();
  shownLayers.clear();
  createStores();
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 'token' };
    stores.appStore.webviewUrl = '';
  });
  stopToasts = events.on('toast', ({ text }) => toast(text));
  render(<App />);
});
afterEach(() => {
  stopToasts();
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

test('guests log in, and nothing is asked for them', () => {
  runInAction(() => {
    stores.userStore.info = null;
  });
  const login = jest.spyOn(stores.onePassStore, 'login').mockResolvedValue();
  show(12);
  expect(login).toHaveBeenCalledWith();
  expect(post).not.toHaveBeenCalled();
});

// Each row names only what should happen. The defaults demand that no link, layer or toast appears
// besides.
test.each<[string, Answer, { link?: string; text?: string | RegExp; toasts?: string[] }]>([
  ['the consultant', { code: 0, data: OWN }, { link: LINK }],
  ['a partner', { code: 0, data: PARTNER }, { text: '联系我' }],
  ['nobody', { code: 0, data: NO_LINK }, {}],
  ['the assigned consultant', { code: 1, data: PARTNER }, { text: /^已为您分配/ }],
  ['a refusal', { code: 400, message: '网络异常' }, { toasts: ['网络异常'] }],
])('a tap leads to %s', async (_, answer, { link = '', text, toasts = [] }) => {
  answerWith(answer);
  show(12, 1002, '', '', '', 'major', 0);
  await wait();
  // Arguments given as empty texts must leave no value in the body.
  expect(jest.mocked(post).mock.calls[0]?.[1]).toEqual({
    t: 1002,
    adviser_id: 12,
    source: 1,
    click_scene: 'major',
  });
  expect(loaded()).toBe(link);
  expect(shownLayers).toHaveLength(text ? 1 : 0);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(toast.mock.calls.flat()).toEqual(toasts);
});

test.each([
  [0, '联系我', []],
  [0, '关闭', []],
  [1, '400-000-0000', []],
  [1, '关闭', [CloseConsultantPopup]],
])('the card of code %i goes with "%s"', async (code, button, records) => {
  answerWith({ code, data: PARTNER });
  show(7);
  await wait();
  press(button);
  // Looked at before the clock moves: the press alone doesn't free the lock, which goes only once
  // the closing has run.
  expect(getGlobalModalLockNames()).toEqual([expect.stringMatching(/^adviser-call-modal-\d+$/)]);
  await wait();
  expect(getGlobalModalLockNames()).toEqual([]);
  expect(loaded()).toBe(button === '联系我' ? LINK : '');
  expect(callHotline).toHaveBeenCalledTimes(button.startsWith('400') ? 1 : 0);
  // Only closing the card of code 1 is recorded; that of code 0 closes without a record.
  expect(clicks()).toEqual(records);
});

describe('in group "b" an invitation comes first', () => {
  beforeEach(() => setGroup('b'));

  test.each([
    ['before the request, for a consulting adviser', CONSULTANT, PARTNER, '添加我的微信立即咨询'],
    ['also for one from a list with codes', CODED, PARTNER, '首席咨询顾问老师'],
    ['for a partner', undefined, PARTNER, /^我是/],
    ['for anybody else', { ...CONSULTANT, position: 3 }, OWN, '添加我的微信立即咨询'],
  ])('%s', async (_, record, data, text) => {
    answerWith({ code: 0, data });
    // The last argument is the adviser's record, as far as the caller already has it.
    show(7, '', '', '', '', '', '', record);
    await wait();
    // A record of a consulting adviser is enough for the invitation, so nothing has been requested
    // yet. The other two rows need the answer first.
    expect(post).toHaveBeenCalledTimes(record === CONSULTANT || record === CODED ? 0 : 1);
    expect(screen.getByText(text)).toBeOnTheScreen();
    press('点击前往添加');
    // The press itself opens nothing. The link follows after the wait, in which the first two rows
    // also make their only request.
    expect(loaded()).toBe('');
    await wait();
    expect(loaded()).toBe(LINK);
    expect(post).toHaveBeenCalledTimes(1);
    expect(clicks()).toEqual([ConsultantPop, ConsultantPopAdd]);
    expect(getGlobalModalLockNames()).toEqual([]);
  });

  test('and may be declined', async () => {
    show(12, '', '', '', '', '', '', CONSULTANT);
    press('关闭');
    await wait();
    expect(post).not.toHaveBeenCalled();
    expect(clicks()).toEqual([ConsultantPop, ConsultantPopClose]);
  });
});

describe('nothing late acts', () => {
  const hide = () => act(() => contact.current?.hide());
  const leave = () => screen.rerender(<App isMounted={false} />);

  test('of two taps the second counts', async () => {
    const slow = Promise.withResolvers<never>();
    // The first tap gets the open promise and the second the queued answer. The first is then
    // resolved with a partner, whose card would appear if the older tap still counted.
    jest.mocked(post).mockReturnValueOnce(slow.promise);
    answerWith({ code: 0, data: OWN });
    show(7);
    show(12);
    slow.resolve({ code: 0, message: '', data: PARTNER } as never);
    await wait();
    expect(loaded()).toBe(LINK);
    expect(shownLayers).toHaveLength(0);
  });

  test('under another screen', async () => {
    answerWith({ code: 0, data: OWN });
    show(12);
    // The lock is held from the tap on, while the answer is still out. Leaving the screen must
    // free it at once, not when the answer comes.
    expect(getGlobalModalLockNames()).toEqual(['adviser-call-waiting']);
    act(() => navigation.navigate('another'));
    expect(getGlobalModalLockNames()).toEqual([]);
    await wait();
    expect(loaded()).toBe('');
  });

  // Two rounds for each way to end: first while a request is under way, then after the invitation
  // was accepted but before its closing has run.
  test.each([
    ['hide', hide],
    ['leaving', leave],
  ])('after %s', async (_, end) => {
    answerWith({ code: 0, data: PARTNER });
    show(7);
    end();
    await wait();
    expect(shownLayers).toHaveLength(0);

    // Brings the component back for the second round where the first one has unmounted it.
    screen.rerender(<App />);
    setGroup('b');
    show(12, '', '', '', '', '', '', CONSULTANT);
    press('点击前往添加');
    end();
    await wait();
    // The one call is that of the first round, so the accepted invitation never got as far as its
    // request.
    expect(post).toHaveBeenCalledTimes(1);
    expect(getGlobalModalLockNames()).toEqual([]);
  });
});
