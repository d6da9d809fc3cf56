/*
 * Renders the tick panels, presses them by their visible texts and compares what reaches
 * onConfirm. Most tests go through confirmAfter, and one panel is often confirmed several times,
 * so each step starts from the ticks the step before left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SelectRank } from './SelectRank';
import { TickList } from './TickList';
import { TwoColumns } from './TwoColumns';

const options = (...keys: number[]) => keys.map((key) => ({ key, name: `前${key}` }));
const GROUPS = [
  { key: 'qs', name: 'QS', child: options(10, 50, 100) },
  { key: 'us', name: 'US', child: options(20, 30) },
];

const onConfirm = jest.fn();
/** Taps, then confirms: what the screen is handed. */
function confirmAfter(...texts: string[]) {
  // getByText throws unless exactly one element matches, so every text pressed must stand on the
  // screen once at that moment.
  for (const text of texts) fireEvent.press(screen.getByText(text));
  fireEvent.press(screen.getByText(/^查看/));
  return onConfirm.mock.lastCall?.[0];
}

test.each([
  ['list', '10,50,100'],
  ['picking', '100,10,50'],
] as const)('ticks come in the order "%s"', (order, ids) => {
  // The ids start as "100,10", against the order of the options, so that adding 50 tells the two
  // orders apart: sorted by the list, or appended at the end.
  render(
    <TickList options={options(10, 50, 100)} ids="100,10" order={order} onConfirm={onConfirm} />,
  );
  expect(confirmAfter('前50')).toBe(ids);
  expect(confirmAfter('不限')).toBe('');
});

test('the count is that of the newest question, and stays when that is refused', async () => {
  const answers: ((count?: number) => void)[] = [];
  const queryCount = () => new Promise<number | undefined>((resolve) => answers.push(resolve));
  const counter = { count: 40, typeName: '报告', queryCount };
  render(<TickList options={options(10, 50)} ids="" counter={counter} onConfirm={onConfirm} />);
  expect(screen.getByText('查看（40个报告）')).toBeTruthy();

  fireEvent.press(screen.getByText('前10'));
  // Question 0 is asked on mount and question 1 by the tap on 前10. The older one is answered last,
  // and its 41 must not replace the 7.
  await act(async () => answers[1]?.(7));
  await act(async () => answers[0]?.(41));
  fireEvent.press(screen.getByText('前50'));
  await act(async () => answers[2]?.(undefined));
  expect(screen.getByText('查看（7个报告）')).toBeTruthy();
});

test('a ranking is labelled by its own ranges, and by nothing after 重置', () => {
  // No group has place 7, so the first one is shown.
  render(<SelectRank rankList={GROUPS} ids="50" index={7} coutry={12} onConfirm={onConfirm} />);
  expect(confirmAfter()).toEqual({ index: 0, key: 'qs', ids: '50', label: 'QS 前50' });
  expect(confirmAfter('前10')).toMatchObject({ ids: '10,50', label: 'QS(2)' });
  expect(confirmAfter('US', 'QS')).toMatchObject({ ids: '', label: 'QS' });
  // 重置 moves to the second group, and 不限 ticks nothing, so the choice still counts as reset and
  // has no label. Ticking 前30 ends that.
  expect(confirmAfter('重置', '不限')).toEqual({ index: 1, key: 'us', ids: '', label: null });
  expect(confirmAfter('前30')).toMatchObject({ label: 'US 前30' });

  screen.rerender(<SelectRank rankList={[]} ids="" onConfirm={onConfirm} />);
  expect(confirmAfter()).toMatchObject({ index: 0, ids: '', label: null });
});

test('the left 不限 offers the options of all groups', () => {
  render(
    <TwoColumns groups={GROUPS} withAll index={1} ids="20" offset={30} onConfirm={onConfirm} />,
  );
  expect(confirmAfter()).toMatchObject({ index: 1, ids: '20', offset: 30 });
  // US is already shown, yet a tap on it still drops the tick and the kept scroll offset.
  expect(confirmAfter('US')).toMatchObject({ index: 1, ids: '', offset: 0 });
  // Without a resetIndex, 重置 falls back to the left 不限. Both groups' options are then on offer, so
  // 30 and 10 can be ticked together and come back in row order.
  expect(confirmAfter('重置', '前30', '前10')).toMatchObject({
    index: null,
    ids: '10,30',
    offset: 0,
  });
});
