import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { RootNavigation } from '#/navigation/RootNavigation';
import { wait } from '#test/steps';
import { useDocument } from './detail/useDocument';
import { DocConfirm } from './exchange/DocConfirm';

jest.mock('#/api/client/post');
jest.mock('#/ui/header/HeaderV2', () => ({ HeaderV2: () => null }));
jest.mock('#/ui/page/BottomSafeSpacer', () => ({ BottomSafeSpacer: () => null }));
const mockNavigation = { isFocused: jest.fn(), addListener: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const asked = () => jest.mocked(post).mock.calls.map(([path]) => path);

/** Document 1 takes five seconds, all else one. The answer is that of the moment of the question. */
beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation((path, { id } = {}) => {
      const is_buy = asked().includes('doc/app/exchange');
      const data = path.endsWith('info') ? { id, extra: { is_buy } } : [];
      return new Promise((resolve) =>
        setTimeout(resolve, id === '1' ? 5000 : 1000, { code: 0, message: '', data }),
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

test.each([true, false])('a double tap exchanges once; still there: %s', async (stays) => {
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockClear();
  const heard = jest.fn();
  const stop = events.on('exchangeDoc', heard);
  render(<DocConfirm route={{ key: 'a', name: 'docconfirm', params: { id: 5, points: 30 } }} />);
  fireEvent.press(screen.getByText('确认兑换'));
  fireEvent.press(screen.getByText('确认兑换'));
  mockNavigation.isFocused.mockReturnValue(stays);
  await wait(1000);
  stop();
  expect(asked()).toEqual(['doc/app/exchange', 'sign/detail']);
  expect(heard.mock.calls).toEqual([[{ id: 5 }]]);
  expect(dispatch).toHaveBeenCalledTimes(Number(stays));
});
