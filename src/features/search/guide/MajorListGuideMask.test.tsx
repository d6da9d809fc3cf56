/*
 * Tests the guide over the programme list in both variants, and the places of its spots. Fake
 * timers drive the steps, and the mocked analytics call gives the sequence of what was shown and
 * pressed. Storage is real enough to be read back, since the guide notes there that it has been
 * shown.
 */
import { render, screen } from '@testing-library/react-native';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { createStores } from '#/app/createStores';
import { globals } from '#/core/settings/globals';
import { appStorage } from '#/core/storage/appStorage';
import { press, wait } from '#test/steps';
import { getSteps } from './guideSteps';
import { MajorListGuideMask } from './MajorListGuideMask';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/ui/badges/badgeAnimation', () => ({ badgeAnimation: () => () => null }));
// Fixed sizes, with `adaptW` returning its argument, so that the coordinates expected below don't
// depend on a device.
jest.mock('#/core/device/layout', () => ({
  ...jest.requireActual('#/core/device/layout'),
  WIDTH: 375,
  HEIGHT_STATUSBAR: 20,
  HEIGHT_HEADER: 64,
  adaptW: (size: number) => size,
}));

const CENTRE = { x: 120, y: 42 };
const flag = async () => (await appStorage.getItem('majorListStepGuideShown')).value;
/**
 * Drops the first six characters of each module name, which leaves the step and the action.
 */
const records = () =>
  jest.mocked(sendAnylysisData).mock.calls.map(([{ module_name }]) => module_name?.slice(6));
const guide = (enabled: boolean, onTargetPress?: () => void) => (
  <MajorListGuideMask
    enabled={enabled}
    cardHeight={0}
    step1Center={CENTRE}
    onTargetPress={onTargetPress}
  />
);

// Storage is emptied so that a guide finished in one test doesn't keep the next one from showing.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  createStores();
  await appStorage.clearAll();
});
afterEach(() => jest.useRealTimers());

test('the long guide goes through five steps, and is noted before the card opens', async () => {
  globals.AB_TEST = 'a';
  let noted: unknown;
  const written = jest.spyOn(appStorage, 'setItem');
  // Takes the last write to storage at the moment the card is pressed. If the flag were written
  // after the callback, `noted` would not hold it.
  render(guide(true, () => (noted = written.mock.lastCall)));
  await wait(100);
  press('下一步');
  await wait(2000);
  // Two waits for two steps: the second and the third go on by themselves, as the records below
  // show.
  await wait(2000);
  press('下一步');
  press('完成');
  press('查看详情');
  await wait(0);
  expect(records().join(' ')).toBe(
    '第1步展示 第1步下一步 第2步展示 第2步自动下一步 第3步展示 第3步自动下一步 第4步展示 第4步下一步 第5步展示 第5步点击卡片',
  );
  expect(noted).toEqual(['majorListStepGuideShown', 1]);
  expect(screen.toJSON()).toBeNull();
});

test('the short guide keeps its step while it is disabled, and shows once', async () => {
  globals.AB_TEST = 'b';
  const show = async (enabled: boolean, ms: number) => {
    screen.rerender(guide(enabled));
    await wait(ms);
  };
  render(guide(true));
  // Disabled before the first step has appeared, so nothing may be recorded.
  await wait(90);
  await show(false, 500);
  expect(records()).toEqual([]);

  await show(true, 100);
  press('下一步');
  // Hidden in the middle of the guide. When it is enabled again the button of the second step is
  // there, and the first step is not recorded anew.
  await show(false, 600);
  expect(screen.toJSON()).toBeNull();
  await show(true, 0);
  press('开始探索');
  await wait(0);
  expect(await flag()).toBe(1);
  await show(false, 0);
  // Finished once, the guide stays away even after a long wait, and the list of records doesn't
  // grow.
  await show(true, 500);
  expect(screen.toJSON()).toBeNull();
  expect(records()).toEqual(['第1步展示', '第1步下一步', '第2步展示', '完成']);
});

// Each row holds the number of titles, their measured places and the left edges expected for the
// second to fourth steps. Going from 4 to 5 titles moves the middle spot from 125 to 90.5. In the
// last row the measured second title moves it to 102.5, while the unmeasured first one keeps its
// reckoned 7.
test.each([
  [4, [], [7, 125, 299.5]],
  [5, [], [7, 90.5, 299.5]],
  [4, [undefined, { x: 100, y: 64, width: 60, height: 46 }], [7, 102.5, 299.5]],
])('the spots on %i titles, measured as %j', (count, measured, lefts) => {
  // The first step is left out, so `steps[2]` is the fourth of the guide. The card height is 0
  // here, and the last spot is still expected to be 159 high.
  const [, ...steps] = getSteps(count, 0, measured, CENTRE);
  expect(steps.map(({ target }) => target.x)).toEqual([...lefts, 11.5]);
  expect(steps.map(({ target }) => target.height)).toEqual([36, 36, 36, 159]);
  expect(steps[2]?.tip.box.left).toBe(77.5);
});
