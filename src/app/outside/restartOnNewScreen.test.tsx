import { reloadAppAsync } from 'expo';
import { runInAction } from 'mobx';
import { Dimensions } from 'react-native';
import { placeOrder } from '#/account/points/placeOrder';
import type { ApiResponse } from '#/api/types';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { restartOnNewScreen } from './restartOnNewScreen';

jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  reloadAppAsync: jest.fn(async () => {}),
}));

type Size = [width: number, height: number];

const FOLDED: Size = [384, 832];
const OPEN: Size = [700, 820];

const measure = ([width, height]: Size) => ({ width, height, scale: 2, fontScale: 1 });

function show(screen: Size, window = screen) {
  Dimensions.set({ screen: measure(screen), window: measure(window) });
  return jest.advanceTimersByTimeAsync(0);
}

function openScreen(name: string) {
  const container = { getRootState: () => ({ routes: [{ name: 'tab' }, { name }] }) };
  setRootNavigation({ current: container as never });
  stores.popupSchedulerStore.syncRoute({ key: name, name });
}

const setRecording = (isRecording: boolean) =>
  runInAction(() => Object.assign(stores.audioStore.recordInfo, { isRecording }));

const showLeadForm = (isShown: boolean) => stores.appStore.openClueForm(isShown);

let answerOrder = () => {};
const order = () => {
  const answer = new Promise<ApiResponse<null>>((resolve) => {
    answerOrder = () => resolve({ code: 0, data: null, message: '' });
  });
  return placeOrder({ name: 'book', order: () => answer }, false, () => true);
};

beforeAll(() => {
  Dimensions.set({ screen: measure(OPEN), window: measure(OPEN) });
  restartOnNewScreen();
});
beforeEach(async () => {
  jest.useFakeTimers();
  createStores();
  openScreen('home');
  await show(OPEN);
  jest.mocked(reloadAppAsync).mockClear();
});
afterEach(() => jest.useRealTimers());

test('a phone that is folded starts anew, one that is turned or shows two apps does not', async () => {
  await show([820, 700]);
  await show(OPEN, [350, 820]);
  expect(reloadAppAsync).not.toHaveBeenCalled();
  await show(FOLDED);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['a recording', () => setRecording(true), () => setRecording(false)],
  ['a half-filled form', () => openScreen('clue'), () => openScreen('me')],
  ['a form over a tab', () => showLeadForm(true), () => showLeadForm(false)],
  ['an order', () => void order(), () => answerOrder()],
])('%s ends first, and its outcome can be read', async (_, begin, end) => {
  begin();
  await show(FOLDED);
  await jest.advanceTimersByTimeAsync(60_000);
  end();
  await jest.advanceTimersByTimeAsync(4000);
  expect(reloadAppAsync).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(3000);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});

test('an article goes where it would be cut off, and stays on a larger screen', async () => {
  openScreen('article');
  await show([800, 900]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reloadAppAsync).not.toHaveBeenCalled();
  await show(FOLDED);
  await jest.advanceTimersByTimeAsync(6000);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});

test('folded and opened again during an exam, it goes on as it is', async () => {
  openScreen('mockstart');
  await show(FOLDED);
  await show(OPEN);
  openScreen('home');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reloadAppAsync).not.toHaveBeenCalled();
});
