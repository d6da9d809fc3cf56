/*
 * Holds a request open by hand to check that a second submit is dropped until the first has
 * settled.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSubmit } from './useSubmit';

jest.mock('../page/useGoBack', () => ({ useGoBack: () => jest.fn() }));

test('a form is sent once while its request runs, and can be sent again after', async () => {
  // Replaced by the `resolve` of each request as it is sent.
  let answer = () => {};
  const send = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const { result } = renderHook(() => useSubmit(send));
  // `void` keeps `act` from waiting for a request that is still unanswered.
  const submit = () => act(async () => void result.current.submit());

  await submit();
  await submit();
  expect(send).toHaveBeenCalledTimes(1);
  expect(result.current.isSending).toBe(true);

  await act(async () => answer());
  expect(result.current.isSending).toBe(false);
  await submit();
  expect(send).toHaveBeenCalledTimes(2);
});
