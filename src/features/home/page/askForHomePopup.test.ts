/*
 * Checks which single pop-up a view of the home tab asks for, and what leaving does to it. The
 * function open sets the platform, test group, storage and stores, puts stubs in place of the
 * questionnaire store and the scheduler, and then calls askForHomePopup. The decision goes on
 * after that call returns, so the tests settle before they read the ids given to show.
 */
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import * as platform from '#/core/device/platform';
import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import type { NewPopup } from '#/popups/PopupRequest';
import { askForHomePopup } from './askForHomePopup';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
// A plain object stands in for the module, so that replaceProperty can switch IS_ANDROID from case
// to case.
jest.mock('#/core/device/platform', () => ({ __esModule: true, IS_ANDROID: true, IS_IOS: false }));

type View = {
  isIos?: boolean;
  group?: string;
  isStudent?: boolean;
  /** Of the guide's modal, and of its entry. */
  guide?: [modal: number, entry?: number];
  /** The server's pop-up: its type, or an ad's id. */
  popup?: { type: number; ad?: { id: number } };
  /**
   * Ad ids already in storage as seen.
   */
  shown?: number[];
  isLater?: boolean;
  hasQuestionnaire?: boolean;
};

const AD = { type: 2, ad: { id: 7 } };
const GIFT = { type: 6 };

/** Opens the home tab and answers which requests were made. */
async function open(view: View) {
  const { isIos = false, group = 'b', isStudent = false, guide = [], popup, shown } = view;
  jest.replaceProperty(platform, 'IS_ANDROID', !isIos);
  globals.AB_TEST = group;
  await appStorage.clearAll();
  // Storage is filled before the view opens, since the decision reads it as soon as it runs.
  await appStorage.setItem('popupAdList', shown ?? []);
  await appStorage.setItem('showGuideModalStatus', guide[0] ?? 0);
  await appStorage.setItem('showHomeGuideEntryStatus', guide[1] ?? 0);

  const { appStore, userStore } = createStores();
  runInAction(() => {
    if (isStudent) userStore.info = { id_guest: 1, token: 't' };
    appStore.popup = popup ?? null;
  });
  // The stubs go in after createStores, and before askForHomePopup takes its stores.
  stores.wenjuanPopupStore = {
    enabled: true,
    showPopup: Boolean(view.hasQuestionnaire),
    prepareHome: async () => true,
  } as never;
  // Recording the calls is enough: the id in each one names the kind of pop-up and its route.
  const show = jest.fn((_type: string, { id }: NewPopup) => id);
  const dismiss = jest.fn();
  stores.popupSchedulerStore = { show, dismiss } as never;

  const leave = askForHomePopup({ isFirst: !view.isLater, routeKey: 'home-1', key: 'home-1:1' });
  return { leave, asked: () => show.mock.calls.map(([, { id }]) => id), show, dismiss };
}

/**
 * Real time, long enough for the chain of storage reads behind a decision to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

beforeEach(() => jest.mocked(post).mockResolvedValue({ code: 400, message: '', data: null }));

// Each row yields one id at most. With 999999 stored, a guest in group b gets the server's ad in
// place of the pre-login one; with 7 stored too, nothing is left. GIFT has no ad id, so a stored 7
// doesn't hold it back. The guide's modal has an id without the home prefix, because the user
// store asks for it. Later views never fall back to an ad.
test.each<[view: View, asked: string | null]>([
  [{ popup: AD }, 'home:pre-login-ad:home-1'],
  [{ popup: AD, shown: [999999] }, 'home:ad:home-1'],
  [{ popup: AD, shown: [999999, 7] }, null],
  [{ popup: AD, isIos: true }, 'home:ad:home-1'],
  [{ popup: AD, group: 'a' }, 'home:ad:home-1'],
  [{ popup: GIFT, group: 'a', shown: [7] }, 'home:ad:home-1'],
  [{ popup: { type: 1 } }, null],
  [{ popup: { type: 3 }, group: 'a' }, null],
  [{ popup: AD, isStudent: true }, 'home:ad:home-1'],
  [{ popup: AD, isStudent: true, guide: [1] }, 'guide-modal:global'],
  [{ popup: AD, isStudent: true, guide: [2, 1] }, 'home:guide-entry:home-1'],
  [{ popup: AD, isStudent: true, guide: [2, 2] }, 'home:ad:home-1'],
  [{ popup: AD, isStudent: true, hasQuestionnaire: true }, 'home:ad:home-1'],
  [{ popup: AD, isStudent: true, isLater: true, hasQuestionnaire: true }, 'home:wenjuan:home-1'],
  [{ popup: AD, isStudent: true, isLater: true }, null],
  [{ popup: AD, isStudent: true, isLater: true, guide: [2, 1] }, 'home:guide-entry:home-1'],
  [{ popup: AD, isLater: true, hasQuestionnaire: true }, null],
])('%j asks for %s', async (view, expected) => {
  const { asked } = await open(view);
  await settle();
  expect(asked()).toEqual(expected ? [expected] : []);
});

// Here leave runs before settle, so the decision finds the view over when its storage read comes
// back.
test('whoever leaves while the device is still read is asked nothing', async () => {
  const { leave, asked } = await open({ popup: AD });
  leave();
  await settle();
  expect(asked()).toEqual([]);
});

test('leaving takes the request away, and the guide with it', async () => {
  const { leave, show, dismiss } = await open({ isStudent: true, guide: [2, 1] });
  await settle();
  expect(stores.userStore.showHomeGuideEntry).toBe(true);
  leave();
  expect(dismiss).toHaveBeenCalledWith('home:guide-entry:home-1', 'route-change');
  // The stubbed dismiss calls nobody back, so the test runs onDismiss itself, as the scheduler
  // would.
  show.mock.calls[0]?.[1].onDismiss?.('route-change');
  expect(stores.userStore.showHomeGuideEntry).toBe(false);
});
