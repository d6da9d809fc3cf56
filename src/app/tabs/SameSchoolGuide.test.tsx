import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { NO_BOARD } from '#/account/user/board';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { press, wait } from '#test/steps';
import { createStores } from '../createStores';
import { SameSchoolGuide } from './SameSchoolGuide';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/ui/badges/badgeAnimation', () => ({ badgeAnimation: () => () => null }));
jest.mock('#/features/cases', () =>
  jest.requireActual('#/features/cases/guide/CaseSquareSameSchoolGuideMask'),
);

const FRAME = { x: 15, y: 60, width: 109, height: 36, radius: 4 };

const records = () =>
  jest.mocked(sendAnylysisData).mock.calls.map(([{ module_name }]) => module_name?.slice(6));
const tell = (what: 'Tab' | 'Target', frame = FRAME) =>
  act(() => events.emit(`caseSquareSameSchoolGuide${what}Layout`, frame));
const getReady = () => act(() => events.emit('caseSquareSameSchoolGuideReady'));
const giveGuide = (type: string) =>
  act(() =>
    runInAction(() => {
      stores.userStore.guideType = type;
    }),
  );

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await appStorage.clearAll();
  createStores();
  Object.assign(stores.userStore, {
    info: { id_guest: 1, token: 'token' },
    mydashboard: { ...NO_BOARD, college_name: '南京大学' },
    guideType: 'case',
  });
  render(<SameSchoolGuide />);
});
afterEach(() => jest.useRealTimers());

test('each step waits for its frame; the card opens once the guide is noted as shown', async () => {
  const written = jest.spyOn(appStorage, 'setItem');
  const pressed = jest.fn(() => written.mock.lastCall);
  const stop = events.on('caseSquareSameSchoolGuideTargetPress', pressed);
  tell('Tab');
  await wait(500);
  expect(screen.toJSON()).toBeNull();

  getReady();
  await wait(100);
  press('我知道了');
  tell('Target', { ...FRAME, height: 0 });
  expect(screen.toJSON()).toBeNull();
  tell('Target');
  press('查看详情');
  await wait(0);
  stop();
  expect(records()).toEqual(['第1步展示', '第1步我知道了', '第2步展示', '第2步点击卡片']);
  expect(pressed.mock.results.map(({ value }) => value)).toEqual([
    ['caseSquareSameSchoolGuideShown', 1],
  ]);
});

test('a guide that was interrupted starts again, one that was closed does not', async () => {
  const interrupt = async () => {
    giveGuide('major');
    await wait(700);
    giveGuide('case');
    await wait(100);
  };
  getReady();
  tell('Tab');
  tell('Target');
  await wait(90);
  expect(records()).toEqual([]);
  await interrupt();
  press('我知道了');
  await interrupt();
  press('关闭引导');
  await interrupt();
  expect(records()).toEqual(['第1步展示', '第1步我知道了', '第2步展示', '第1步展示', '第1步关闭']);
  expect(screen.toJSON()).toBeNull();
});
