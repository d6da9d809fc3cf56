import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { UserInfo } from '#/account/types';
import { signState } from '#/account/user/signState';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { RootNavigation } from '#/navigation/RootNavigation';
import { wait } from '#test/steps';
import { DocDetail } from './detail/DocDetail';
import { useDocument } from './detail/useDocument';
import { DocConfirm } from './exchange/DocConfirm';

jest.mock('#/api/client/post');
jest.mock('#/ui/header/HeaderV2', () => ({ HeaderV2: () => null }));
jest.mock('#/ui/page/BottomSafeSpacer', () => ({ BottomSafeSpacer: () => null }));
const mockNavigation = { isFocused: jest.fn(), addListener: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => mockNavigation,
}));

/** 400: its answer gets lost. */
let exchangeCode = 0;
const asked = () => jest.mocked(post).mock.calls.map(([path]) => path);

/** Document 1 takes five seconds, all else one. The answer is that of the moment of the question. */
beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  exchangeCode = 0;
  mockNavigation.isFocused.mockReturnValue(true);
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation((path, { id } = {}) => {
      const is_buy = asked().includes('doc/app/exchange');
      const data = path.endsWith('info') ? { id, points: 30, extra: { is_buy } } : [];
      const code = path.endsWith('exchange') ? exchangeCode : 0;
      return new Promise((resolve) =>
        setTimeout(resolve, id === '1' ? 5000 : 1000, { code, message: '', data }),
      );
    });
});

test("a slow document holds up no other, and turns the student's by the event alone, also while it loads", async () => {
  const { result } = renderHook(() => [useDocument('1'), useDocument('2')]);
  await wait(1000);
  expect(result.current.map(({ status }) => status)).toEqual(['loading', 'success']);
  void post('doc/app/exchange');
  act(() => events.emit('exchangeDoc', { id: 1 }));
  await wait(5000);
  expect(result.current.map(({ doc }) => doc?.extra?.is_buy)).toEqual([true, false]);
});

test('a balance that has not come takes nobody for poor', async () => {
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 'a' } as UserInfo;
  });
  render(<DocDetail route={{ key: 'a', name: 'docdetail', params: { id: 5 } }} />);
  await wait(1000);
  expect(screen.getByText('立即兑换')).toBeTruthy();
  act(() => runInAction(() => Object.assign(stores.userStore, signState({ user: { value: 0 } }))));
  await wait(1000);
  expect(screen.getByText('获取积分')).toBeTruthy();
});

test.each([
  [true, 0],
  [false, 0],
  [true, 400],
])('a double tap exchanges once; still there: %s, code %d', async (stays, code) => {
  exchangeCode = code;
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockClear();
  const heard = jest.fn();
  const stop = events.on('exchangeDoc', heard);
  render(<DocConfirm route={{ key: 'a', name: 'docconfirm', params: { id: 5, points: 30 } }} />);
  fireEvent.press(screen.getByText('确认兑换'));
  fireEvent.press(screen.getByText('确认兑换'));
  mockNavigation.isFocused.mockReturnValue(stays);
  await wait(5000);
  fireEvent.press(screen.getByText('确认兑换'));
  await wait(1000);
  stop();
  expect(asked().filter((path) => path === 'doc/app/exchange')).toHaveLength(1);
  expect(asked().at(-1)).toBe('sign/detail');
  expect(heard.mock.calls).toEqual([[{ id: 5 }]]);
  expect(dispatch).toHaveBeenCalledTimes(Number(stays));
});
