/*
 * Checks how an answer builds up on screen. With fake timers, a live answer must show its pieces
 * in reading order, one at a time, and report its end exactly once. A replayed answer must be
 * whole from the first render and never report.
 */
import { act, render, screen } from '@testing-library/react-native';
import { stores } from '#/core/state/stores';
import { Plan } from '../Plan';
import type { DialogMessage } from '../records';
import { PlanResults } from './PlanResults';

// A replay with cards and no verdict would show this part, which the tests don't look at.
jest.mock('./Satisfaction', () => ({ Satisfaction: () => null }));

/**
 * The markup in the first thought and the null between the cards are there on purpose: neither may
 * show up as a piece.
 */
const ANSWER: DialogMessage = {
  id: 50,
  think_process: ['看<s>背景</s>', '再选'],
  recommend_reason: '推荐如下',
  recommend_detail: [
    { major_id: 1, univ_name: '甲大学' },
    null,
    { major_id: 2, univ_name: '乙大学' },
  ],
  is_show_teacher: 1,
};
/**
 * In reading order, since the cases cut it by index: two thoughts, the reason, two cards, the
 * consultant.
 */
const PIECES = ['看背景', '再选', '推荐如下', '甲大学', '乙大学', '去添加'];

const onShowDesc = jest.fn();
const actions = { plan: new Plan(7), onJoinPlan() {}, onPressSuggest() {} };
const bubble = (answer: DialogMessage, isLive: boolean) => (
  <PlanResults answer={answer} isLive={isLive} hasHint actions={actions} onShowDesc={onShowDesc} />
);
/**
 * Keeps the order of PIECES, so a gap shows up as a mismatch with the expected prefix.
 */
const standing = () => PIECES.filter((piece) => screen.queryByText(piece));

beforeEach(() => {
  jest.useFakeTimers();
  onShowDesc.mockClear();
  Object.assign(stores, { userStore: { info: null }, appStore: { abtest: {} } });
});

// Each case gives a change to the answer, the user's flag and the pieces left. Flag 1 drops the
// consultant, and so does an answer without cards, although its flag is 0.
test.each<[Partial<DialogMessage>, number, string[]]>([
  [{}, 0, PIECES],
  [{}, 1, PIECES.slice(0, -1)],
  [{ think_process: [null, ''], recommend_reason: null }, 0, PIECES.slice(3)],
  [{ think_process: [null, '再选'] }, 0, PIECES.slice(1)],
  [{ recommend_detail: null }, 0, PIECES.slice(0, 3)],
])(
  'with %j and flag_noneed %i the pieces come one by one, and one end',
  (change, flag_noneed, pieces) => {
    Object.assign(stores.userStore, { info: { token: 't', flag_noneed } });
    render(bubble({ ...ANSWER, ...change }, true));
    // Collects the different numbers of pieces seen. If two came at once, one number would be
    // missing and the size would fall short.
    const counts = new Set<number>();
    // Stops at the report, or after 200 steps of 5 ms, one second in all.
    for (let step = 0; step < 200 && onShowDesc.mock.calls.length === 0; step += 1) {
      const now = standing();
      expect(now).toEqual(pieces.slice(0, now.length));
      if (now.length > 0) counts.add(now.length);
      act(() => jest.advanceTimersByTime(5));
    }
    // One more second, in which a second report would be caught.
    act(() => jest.advanceTimersByTime(1_000));
    expect([counts.size, onShowDesc.mock.calls.length]).toEqual([pieces.length, 1]);
  },
);

test('a replay stands whole at once and reports nothing', () => {
  render(bubble(ANSWER, false));
  expect(standing()).toEqual(PIECES);
  // The tagged part of a thought is set in bold.
  expect(screen.getByText('背景')).toHaveStyle({ fontWeight: '700' });
  act(() => jest.advanceTimersByTime(5_000));
  expect(onShowDesc).not.toHaveBeenCalled();
});
