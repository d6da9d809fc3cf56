/*
 * Mounts the card twice, as two stacked detail pages would, and drives both through their refs on
 * fake timers. The tests read three things: which adviser's name is visible, which modal locks are
 * held, and which callbacks have run. Time matters throughout, since a card may wait for a lock,
 * then needs time to come up and time to go.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import {
  clearGlobalModalLocks,
  getGlobalModalLockNames,
  setGlobalModalLock,
} from '#/core/state/modalLocks';
import { CLOSE_GLOBAL_MODAL_EVENT } from '#/core/touchDiagnostics';
import { MarketingSlideUp, type MarketingSlideUpHandle } from './MarketingSlideUp';

const first = createRef<MarketingSlideUpHandle>();
const second = createRef<MarketingSlideUpHandle>();
/**
 * Shared by the whole file, as is gotoClue, so their counts have to be cleared before each test.
 */
const onOpened = jest.fn();
const gotoClue = jest.fn();

/** Two detail pages, one over the other. */
const App = ({ active }: { active: 'first' | 'second' | 'neither' }) =>
  [first, second].map((ref, index) => (
    <MarketingSlideUp
      key={index === 0 ? 'first' : 'second'}
      ref={ref}
      type="major"
      datas={{ adviser: { name: index === 0 ? '许知夏' : '陆景行' } }}
      gotoClue={gotoClue}
      active={active === (index === 0 ? 'first' : 'second')}
    />
  ));

/**
 * Advancing inside act lets the state changes made by timers reach the screen before the next
 * expectation.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const open = (card = first) => act(() => card.current?.open(onOpened));
/** Cards in sight: the others are hidden from everybody. */
const shown = () =>
  ['许知夏', '陆景行'].filter((name) => screen.queryByText(name, { includeHiddenElements: false }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  createStores();
  render(<App active="first" />);
});
afterEach(() => {
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

test('it comes up once nothing lies over the page, and asks for the consultant when it has gone', () => {
  // The request is made while a lock is held and must outlast it: nothing shows for 2000 ms, then
  // the card comes without a second call.
  setGlobalModalLock('sheet', true);
  open();
  wait(2000);
  expect(shown()).toEqual([]);
  setGlobalModalLock('sheet', false);
  wait(500);
  expect(shown()).toEqual(['许知夏']);
  expect(getGlobalModalLockNames()).toEqual([
    expect.stringMatching(/^consultant-marketing-popup-\d+$/),
  ]);
  // In sight is not yet opened: the card is visible and holds its lock at 500 ms, but the callback
  // has not run until 800 ms at the latest.
  expect(onOpened).not.toHaveBeenCalled();
  wait(300);
  expect(onOpened).toHaveBeenCalledTimes(1);

  const consult = screen.getByRole('button', { name: '咨询' });
  // Two quick presses must lead to one call, and only after the full 300 ms of leaving: none at
  // 299.
  fireEvent.press(consult);
  fireEvent.press(consult);
  wait(299);
  expect(gotoClue).not.toHaveBeenCalled();
  wait(1);
  expect(gotoClue).toHaveBeenCalledTimes(1);
  expect(getGlobalModalLockNames()).toEqual([]);
});

test.each<[string, () => void]>([
  ['another page comes over it', () => screen.rerender(<App active="second" />)],
  ['the page is closed', () => screen.unmount()],
  ['the app clears the screen', () => act(() => events.emit(CLOSE_GLOBAL_MODAL_EVENT))],
])('it never stays, and is not counted as shown, when %s', (_, leave) => {
  open();
  // Early enough that the opening has not been reported. The 1000 ms afterwards would give a card
  // that stayed ample time to report it.
  wait(200);
  leave();
  wait(1000);
  expect(getGlobalModalLockNames()).toEqual([]);
  expect(onOpened).not.toHaveBeenCalled();
});

test('of two pages only the one on show brings up its card', () => {
  setGlobalModalLock('sheet', true);
  // The first card is asked twice, once before its page is covered and once after. Neither request
  // may survive, though the same lock holds back the second card's too.
  open(first);
  screen.rerender(<App active="second" />);
  open(first);
  open(second);
  setGlobalModalLock('sheet', false);
  wait(1000);
  expect(shown()).toEqual(['陆景行']);
});
