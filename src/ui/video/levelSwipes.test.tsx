/*
 * Feeds made-up touches to the handlers and reads the levels from the native calls and the toasts.
 * Levels outlive a touch and begin at 0, so the order of the swipes matters.
 */
import type { GestureResponderEvent } from 'react-native';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { SystemSettingModule } from '#/core/native/modules';
import { events } from '#/core/state/events';
import { levelSwipes } from './levelSwipes';

const touch = (pageX: number, pageY: number) =>
  ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;

test('a swipe changes its level by the way it has come; at a bound the way back counts from there', () => {
  const brightness = jest.spyOn(SystemSettingModule, 'setAppBrightness');
  const volume = jest.spyOn(SystemSettingModule, 'setVolume');
  const toasts: string[] = [];
  const stop = events.on('toast', ({ text }) => toasts.push(text));
  const { onTouchStart, onTouchMove } = levelSwipes(400);
  const swipe = (x: number, ...ys: number[]) => {
    onTouchStart(touch(x, 0));
    for (const y of ys) onTouchMove(touch(x, y));
  };

  // The steps of 10 and 9 lie within the slack and set nothing; the bound at 1 restarts the count,
  // so one HEIGHT back gives 0.9.
  swipe(10, -10, -HEIGHT, -10 * HEIGHT, -10 * HEIGHT + 9, -9 * HEIGHT);
  expect(brightness.mock.calls.flat()).toEqual([0.1, 1, 0.9]);
  // Each move adds the whole way since the touch began: 200 / 400 / 20 = 0.025, twice.
  swipe(WIDTH / 2, -200, -200);
  expect(volume.mock.calls.map(([level]) => level)).toEqual([0.025, 0.05]);
  expect(toasts).toEqual(['亮度 10%', '亮度 100%', '亮度 90%', '音量 3%', '音量 5%']);
  stop();
});
