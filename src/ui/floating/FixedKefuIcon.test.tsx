/*
 * Renders two buttons side by side in place of two screens, drags the first and checks that the
 * second takes over its position through the app store. Page scrolling is imitated with the
 * `home_scroll_state` event, and fake timers let the animations finish before positions are read.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { createStores } from '#/app/createStores';
import { WIDTH } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { FixedKefuIcon } from './FixedKefuIcon';

const SCREENS = ['留学咨询', '选校咨询'];

const wait = () => act(() => jest.advanceTimersByTimeAsync(2000));
const scroll = async (scrolling: boolean) => {
  act(() => events.emit('home_scroll_state', { scrolling }));
  await wait();
};

/** The left edge, the distance from the bottom and the opacity of each button. */
const places = () =>
  screen.root
    .findAll(({ type, props }) => typeof type === 'string' && props.jestAnimatedStyle)
    .map(({ props }) => {
      // Relies on the order of the transforms, x before y. The y is negated because moving up from
      // the bottom is negative.
      const { opacity, transform } = props.jestAnimatedStyle.value;
      return [transform[0].translateX, -transform[1].translateY, opacity];
    });
const bothAt = (x: number, y: number, opacity: number) => SCREENS.map(() => [x, y, opacity]);

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  runInAction(() => {
    // Without this the button renders nothing.
    stores.homeStore.service_shows = true;
  });
});
afterEach(() => jest.useRealTimers());

test('left on one screen, it stands there on the others, half hidden while the page scrolls', async () => {
  render(
    <GestureHandlerRootView>
      {SCREENS.map((text) => (
        <FixedKefuIcon key={text} text={text} onClick={() => {}} />
      ))}
    </GestureHandlerRootView>,
  );
  await wait();
  expect(places()).toEqual(bothAt(WIDTH - 70, 160, 1));

  // Only the first button is dragged; the other can learn of it through the store alone.
  const [detector] = screen.UNSAFE_getAllByType(GestureDetector);
  const finger = createGestureController(detector?.props.gesture);
  act(() => {
    finger.begin();
    finger.activate();
    // From x = WIDTH - 70 this leads to 20, and from 160 above the bottom up to 300.
    finger.update({ translationX: 90 - WIDTH, translationY: -140 });
    finger.end();
  });
  await wait();
  // Now that it rests, the other one follows.
  await wait();
  expect(places()).toEqual(bothAt(20, 300, 1));

  await scroll(true);
  // Tucked away, the button moves 45 points past its resting x of 20, at half opacity.
  expect(places()).toEqual(bothAt(-25, 300, 0.5));
  const { customerButtonX, customerButton } = stores.appStore;
  // The store keeps the resting place, not the tucked one, so the button can return to it.
  expect([customerButtonX, customerButton]).toEqual([20, 300]);

  await scroll(false);
  expect(places()).toEqual(bothAt(20, 300, 1));
});
