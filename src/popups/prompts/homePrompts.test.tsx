/*
 * Shows home pop-ups through the real scheduler, host and layers, with the server, the back key
 * and navigation mocked. `ask` puts a pop-up forward and `load` plays the arrival of its picture,
 * without which an ad doesn't appear. The tests then end it in different ways and check that it
 * closes once and leaves no layer behind. The questionnaire's tests also follow what its store
 * reports to the server.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { runInAction } from 'mobx';
import { Linking } from 'react-native';
import { post } from '#/api/client/post';
import type { AppPopup } from '#/api/records/app';
import { createStores } from '#/app/createStores';
import {
  clearGlobalModalLocks,
  getGlobalModalLockNames,
  setGlobalModalLock,
} from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { onBackKey } from '#/navigation/backKey';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { press, wait } from '#test/steps';
import { PopupHost } from '../PopupHost';
import { registerAppPopups } from '../popupRegistry';
import { HOME_PRE_LOGIN_AD_ID } from './ad/popupAd';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
// Gives back an empty unsubscribe function. The handlers themselves stay in the mock's calls,
// where `pressBack` finds the latest.
jest.mock('#/navigation/backKey', () => ({ onBackKey: jest.fn(() => () => {}) }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

/**
 * The server's type numbers as `readPopup` tells them apart: 2 is an ad, 6 a gift and 1 an update.
 */
const AD: AppPopup = { type: 2, ad: [{ id: 7, img: 'https://x/ad.png', url: 'univ?id=7' }] };
const GIFT: AppPopup = { type: 6, id: 4, image: 'https://x/gift.png' };
const UPDATE: AppPopup = { type: 1, image: 'https://x/new.png', url: 'https://x/app' };

const login = jest.fn();
const onClose = jest.fn();

/**
 * The type doubles as the id, and the shared `onClose` counts how often a pop-up was closed.
 */
const ask = (type: string, payload?: object) =>
  act(() => {
    stores.popupSchedulerStore.show(type, {
      id: type,
      scope: { type: 'global' },
      payload: { ...payload },
      onClose,
    });
  });
/**
 * Before the pop-up shows, this is the hidden picture of the loader. It is undefined while no
 * picture is mounted.
 */
const picture = () => screen.UNSAFE_queryAllByType(Image)[0]?.props;
const load = (width = 100, height = 200) =>
  act(() => picture()?.onLoad({ source: { width, height } }));
const pressBack = () => act(() => void jest.mocked(onBackKey).mock.lastCall?.[0]());
/**
 * Null as long as nothing was stored, since the storage is emptied before each test.
 */
const seenAds = async () => (await appStorage.getItem('popupAdList')).value;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await appStorage.clearAll();
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: { form_id: 12 } });
  createStores();
  registerAppPopups();
  stores.onePassStore.login = login;
  stores.appStore.initialized = 'complete';
  render(
    <>
      <PopupHost />
      <OverlayHost />
    </>,
  );
});
afterEach(() => {
  shownLayers.clear();
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

describe('an ad', () => {
  // The ways in which a picture can fall through; 8000 is the loader's own limit. An ad that was
  // never seen must not be remembered, or it would be lost for later.
  test.each<[string, AppPopup, () => unknown]>([
    ['fails', AD, () => act(() => picture()?.onError())],
    ['takes too long', AD, () => wait(8000)],
    ['is missing', { type: 2, ad: [] }, () => {}],
    ['has no size, and is a gift', GIFT, () => load(0, 0)],
  ])('never shows when its picture %s', async (_case, popup, end) => {
    ask('home-ad', { popup });
    await end();
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(shownLayers).toHaveLength(0);
    expect(await seenAds()).toBeNull();
  });

  test('waits for a quiet moment, is remembered once seen, and closes once', async () => {
    setGlobalModalLock('sheet', true, { blockScheduler: false });
    ask('home-ad', { popup: AD });
    // Longer than the loader's limit, yet the ad isn't given up: while the lock is held no picture
    // is mounted, and the limit hasn't begun to run.
    await wait(9000);
    expect(picture()).toBeUndefined();
    setGlobalModalLock('sheet', false);
    // The loader looks for the lock every 100 ms, so one round is enough.
    await wait(100);
    load();
    await wait();
    expect(await seenAds()).toEqual([7]);

    const button = screen.getByRole('button', { name: '关闭' });
    // Both presses fall into one `act`, so the second one comes before the view could be redrawn
    // without the button.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await wait(300);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(shownLayers).toHaveLength(0);
  });

  // The server may send `ad` as a list or as a single object, and the two cases cover both. Either
  // address goes through `login`.
  test.each<[string, AppPopup, string[]]>([
    ['查看详情', AD, ['univ?id=7']],
    [
      '登录',
      { ...AD, ad: { id: HOME_PRE_LOGIN_AD_ID, img: 'https://x/a.png', url: 'login' } },
      [''],
    ],
  ])('"%s" opens its address', async (name, popup, addresses) => {
    ask('home-ad', { popup });
    load();
    press(name);
    await wait(300);
    expect(login.mock.calls).toEqual([addresses]);
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});

test('the back key closes an ad', async () => {
  ask('home-ad', { popup: AD });
  load();
  pressBack();
  await wait(300);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(shownLayers).toHaveLength(0);
});

test('who must update sees nothing else, also after the link was opened', async () => {
  // Even a link that can't be opened must not bring the pop-up down.
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no browser'));
  setGlobalModalLock('sheet', true);
  // `is_compel` makes the update forced. Its picture loads despite the lock set above, and neither
  // a close button nor the back key gets rid of it.
  ask('app-update', { popup: { ...UPDATE, is_compel: 1 } });
  load();
  expect(screen.queryByRole('button', { name: '关闭' })).toBeNull();
  press('立即更新');
  pressBack();
  await wait(600);
  expect(open.mock.calls).toEqual([['https://x/app']]);
  expect(screen.getByRole('button', { name: '立即更新' })).toBeOnTheScreen();
});

describe('the questionnaire', () => {
  beforeEach(() => {
    // Sets the outcome of a preparation directly. All three are needed: without `showPopup` or a
    // prepared key the store counts no exposure.
    runInAction(() =>
      Object.assign(stores.wenjuanPopupStore, {
        enabled: true,
        showPopup: true,
        preparedHomeKey: 'home:1',
      }),
    );
    // Without an id the store sends no events at all.
    stores.userStore.info = { id_guest: 1, token: 'a' };
    ask('home-questionnaire');
    expect(getGlobalModalLockNames()).toEqual(['home-questionnaire-modal']);
  });
  // Requests for the form state carry no action and are left out, so only exposures and closings
  // remain.
  const counted = () =>
    jest.mocked(post).mock.calls.flatMap(([, fields]) => (fields?.action ? [fields.action] : []));

  // What the student does is reported as 'close'; an end from outside leaves the exposure alone.
  // The 12 in the address is the `form_id` of the mocked answer.
  test.each<[string, () => void, string[], string[]]>([
    [
      'joined',
      () => press('去填写'),
      ['exposure', 'close'],
      [expect.stringMatching(/\/customForm\?id=12&wenjuan=1$/)],
    ],
    ['put off', () => press('以后再说'), ['exposure', 'close'], []],
    ['left with the back key', pressBack, ['exposure', 'close'], []],
    [
      'switched off by the server',
      () => act(() => stores.wenjuanPopupStore.setEnabled(false)),
      ['exposure'],
      [],
    ],
    [
      'closed with all others',
      () => act(() => stores.appStore.closeTransientGlobalModals()),
      ['exposure'],
      [],
    ],
  ])('%s', async (_case, end, events, opened) => {
    // Lets the exposure go out before the pop-up ends, which fixes the order of the events.
    await wait();
    end();
    await wait(300);
    expect(counted()).toEqual(events);
    expect(jest.mocked(newRouteTo).mock.calls.flat()).toEqual(opened);
    // The store has to agree with the scheduler that the pop-up is gone, whichever side ended it.
    expect(stores.wenjuanPopupStore.showPopup).toBe(false);
    expect(stores.popupSchedulerStore.activePopup).toBeNull();
    expect(getGlobalModalLockNames()).toEqual([]);
    expect(shownLayers).toHaveLength(0);
  });
});
