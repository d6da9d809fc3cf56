/*
 * Checks which callback each way of ending a dialog runs, and when the global modal lock is
 * released. `App` mounts one dialog beside an `OverlayHost`, and `Asking` puts that dialog's layer
 * into the module variable `ask`, through which the helpers open and close it. A test must
 * therefore render before it calls `open`. Stores, mocks and `shownLayers` are reset before each
 * test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { getGlobalModalLockNames } from '#/core/state/modalLocks';
import { onBackKey } from '#/navigation/backKey';
import { OverlayHost } from '../layers/OverlayHost';
import { shownLayers } from '../layers/shownLayers';
import { useLayer } from '../layers/useLayer';
import { ActionSheet } from './ActionSheet';
import { FollowAlert } from './FollowAlert';
import { ModalAlert, type Question } from './ModalAlert';

// Records the handler that a dialog registers, so that `pressBack` can call it, and returns an
// empty function to unsubscribe with.
jest.mock('#/navigation/backKey', () => ({ onBackKey: jest.fn(() => () => {}) }));

const onConfirm = jest.fn();
const onCancel = jest.fn();

type Kind = 'alert' | 'late alert' | 'follow' | 'sheet' | null;
const sheetLog: string[] = [];
let ask: ReturnType<typeof useLayer<Question>>;

function Asking({ kind }: { kind: Kind }) {
  ask = useLayer<Question>();
  if (kind === 'follow') return <FollowAlert layer={ask} />;
  if (kind === 'sheet') {
    return (
      <ActionSheet
        layer={ask}
        action={[{ id: 1, name: '拍照' }]}
        onSelect={({ name }, index) => sheetLog.push(`${index} ${name}`)}
        onCancel={() => sheetLog.push('closed')}
      />
    );
  }
  return <ModalAlert layer={ask} maskClosable={false} hideCallBack={kind === 'late alert'} />;
}

const App = ({ kind }: { kind: Kind }) => (
  <>
    {kind && <Asking kind={kind} />}
    <OverlayHost />
  </>
);

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const open = () => act(() => ask.open({ onConfirm, onCancel }));
const press = (name: string) => () => fireEvent.press(screen.getByRole('button', { name }));
const close = () => act(() => ask.close());
/**
 * Runs the handler registered last, or nothing when none was registered since the mocks were
 * cleared.
 */
const pressBack = () => act(() => void jest.mocked(onBackKey).mock.lastCall?.[0]());
const leave = () => screen.rerender(<App kind={null} />);
/**
 * Confirmations first, then cancellations: `[0, 1]` means cancelled once and never confirmed.
 */
const calls = () => [onConfirm, onCancel].map(({ mock }) => mock.calls.length);

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets recorded calls but keeps implementations, so `onBackKey` still returns its function.
  jest.clearAllMocks();
  createStores();
  shownLayers.clear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['alert', 'modal-alert', '确定', press('确定'), [1, 0]],
  ['alert', 'modal-alert', '取消', press('取消'), [0, 1]],
  ['alert', 'modal-alert', 'the back key', pressBack, [0, 1]],
  ['alert', 'modal-alert', 'close()', close, [0, 0]],
  ['alert', 'modal-alert', 'its screen leaving', leave, [0, 0]],
  ['follow', 'follow-alert', '继续关注', press('继续关注'), [0, 1]],
  ['follow', 'follow-alert', '狠心移出', press('狠心移出'), [1, 0]],
  ['follow', 'follow-alert', 'its screen leaving', leave, [0, 0]],
] as const)('the %s holds %s until it is ended by %s', (kind, lock, _, end, answered) => {
  render(<App kind={kind} />);
  open();
  expect(getGlobalModalLockNames()).toEqual([lock]);
  // No timer advances before the next line, so the lock has to be free at once.
  end();
  expect(getGlobalModalLockNames()).toEqual([]);
  expect(calls()).toEqual(answered);
});

test('the back key leaves the follow dialog up', () => {
  render(<App kind="follow" />);
  open();
  pressBack();
  // Gives a closing that waits for a timer the chance to happen before the dialog is looked for.
  wait(500);
  expect(getGlobalModalLockNames()).toEqual(['follow-alert']);
  expect(screen.getByRole('button', { name: '继续关注' })).toBeOnTheScreen();
});

test('a late answer takes effect when the dialog has gone, and no later closing repeats it', () => {
  render(<App kind="late alert" />);
  open();
  press('确定')();
  expect(calls()).toEqual([0, 0]);
  wait(500);
  expect(calls()).toEqual([1, 0]);

  // Opened again and closed without an answer: the count stays at one, so the first answer was not
  // kept.
  open();
  close();
  wait(500);
  expect(calls()).toEqual([1, 0]);
});

test('an action sheet tells the choice, and then that it has closed', () => {
  render(<App kind="sheet" />);
  open();
  press('拍照')();
  // A choice logs two entries and a cancel only 'closed', which makes three in all.
  open();
  press('取消')();
  expect(sheetLog).toEqual(['0 拍照', 'closed', 'closed']);
});
