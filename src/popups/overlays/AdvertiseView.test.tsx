/*
 * Plays a launch with one landing ad against the real stores, and checks the ways the ad can end,
 * where a tap leads, and that an ended ad stays away. `launch` builds fresh stores and mounts the
 * view; the tests then fire the picture's events by hand and move fake time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { newRouteTo } from '#/navigation/newRouteTo';
import { wait } from '#test/steps';
import { AdvertiseView } from './AdvertiseView';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const AD = { id: 9, img: 'https://any.test/a.png', url: 'msgcenter', end_time: '2100-01-01' };

const picture = () => screen.UNSAFE_queryByType(Image)?.props;
const load = () => act(() => picture()?.onLoad());
const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name));
const tapPicture = () => fireEvent.press(screen.getByLabelText('广告'));

async function launch(ad: Partial<typeof AD> = {}) {
  jest.mocked(post).mockImplementation(async (path) => {
    // Other requests get an empty list, so the landing ad is all the server has to offer.
    const data = path === 'v1/app/ads/landing' ? [{ ...AD, ...ad }] : [];
    return { code: 0, message: '', data } as never;
  });
  createStores();
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 'any' };
  });
  await stores.appStore.postInit();
  render(<AdvertiseView />);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(newRouteTo).mockClear();
  await appStorage.clearAll();
});
afterEach(() => jest.useRealTimers());

// The columns are the name of the ending, the time until it, what brings it about, and the address
// opened, or null for none.
test.each<[string, number, () => unknown, string | null]>([
  ['counts down', 5000, load, null],
  ['is skipped', 0, () => [load(), press('跳过 5')], null],
  ['fails', 0, () => act(() => picture()?.onError()), null],
  ['never comes', 8000, () => {}, null],
  ['is followed', 0, () => [load(), tapPicture()], 'msgcenter'],
])(
  'an ad whose picture %s is gone after %i ms and does not come back',
  async (_, ms, end, route) => {
    await launch();
    // "跳过 5" is pressed right after loading, when no second has passed yet.
    end();
    if (ms) {
      // One millisecond before its end the ad and its lock are still there. The picture that never
      // loads is given up at 8000 ms, with no countdown running.
      await wait(ms - 1);
      expect(picture()).toBeDefined();
      expect(getGlobalModalLockNames()).toEqual(['launch-fullscreen-ad']);
      await wait(1);
    }
    expect(picture()).toBeUndefined();
    expect(getGlobalModalLockNames()).toEqual([]);
    expect(jest.mocked(newRouteTo).mock.lastCall?.[0] ?? null).toBe(route);

    screen.unmount();
    // Storage isn't cleared between the two launches, so the second one, with new stores, must
    // find the ad already done with.
    await launch();
    expect(picture()).toBeUndefined();
  },
);

test('an ad without a link stays when it is touched', async () => {
  await launch({ url: '0' });
  load();
  await wait(2000);
  tapPicture();
  expect(newRouteTo).not.toHaveBeenCalled();
  // Two of the five seconds have passed, and the tap has neither closed the ad nor stopped the
  // count.
  expect(screen.getByText('跳过 3')).toBeOnTheScreen();
});
