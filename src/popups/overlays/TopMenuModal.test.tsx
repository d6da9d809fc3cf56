/*
 * Opens the top menu over fresh stores, presses one entry and follows what comes of it: the
 * address, the recorded clicks and the scheduler's block. Navigation and recording are replaced by
 * doubles, so nothing leaves the menu.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { ClickTypes } from '#/api/analytics';
import { createStores } from '#/app/createStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { TopMenuModal } from './TopMenuModal';

jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));
jest.mock('#/navigation/share/recordPageClick', () => ({ recordPageClick: jest.fn() }));

const PAGE = { page: 7, f_related_id: 15 };
const { More, BackHome, Message, Login } = ClickTypes;

afterEach(() => jest.useRealTimers());

// The messages need a token: with an empty one the entry leads to the login, which carries
// msgcenter as its redirect.
test.each([
  ['首页', '', 'home?tab=0', BackHome],
  ['消息', '', 'login?module_tag=24&redirectUrl=msgcenter', Login],
  ['消息', 'any', 'msgcenter', Message],
])('%s with the token "%s" leads to %s', (entry, token, address, click) => {
  jest.useFakeTimers();
  // The doubles are shared by all rows, and their calls are compared as whole lists.
  jest.clearAllMocks();
  const { appStore, userStore, popupSchedulerStore } = createStores();
  runInAction(() => {
    userStore.info = { id_guest: 1, token };
  });
  render(
    <>
      <TopMenuModal />
      <OverlayHost />
    </>,
  );
  act(() => appStore.openTopMenu(true, PAGE));
  fireEvent.press(screen.getByText(entry));
  expect(jest.mocked(newRouteTo).mock.calls).toEqual([[address]]);
  expect(jest.mocked(recordPageClick).mock.calls).toEqual([
    [PAGE, More],
    [PAGE, click],
  ]);
  // The press has closed the menu, but the block holds until the layer's way out has ended, within
  // the 500 ms that follow.
  expect(popupSchedulerStore.blockers).toEqual(['modal:top-menu']);
  act(() => jest.advanceTimersByTime(500));
  expect(popupSchedulerStore.blockers).toEqual([]);
  expect(appStore.showTopMenu).toBe(false);
});
