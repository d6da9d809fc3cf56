/*
 * Checks what a mounted picture keeps when its props change, and what it draws after an error, by
 * reading the props that reach the library's view.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { CacheImage } from './CacheImage';

const FALLBACK = expect.stringContaining('/rank21/univ-default.png');
const A = { uri: 'https://x/a.png' };
const B = { uri: 'https://x/b.png' };

const drawn = () => screen.UNSAFE_getByType(Image).props;
const fail = () => act(() => drawn().onError());

test('it keeps its first address and style; without one it follows', () => {
  const { rerender } = render(<CacheImage source={A} style={{ width: 1 }} />);
  // The address is the same, so the component skips the update and width 1 stays.
  rerender(<CacheImage source={A} style={{ width: 2 }} />);
  expect(drawn()).toMatchObject({ source: A, style: { width: 1 } });
  // A new address does cause a render, but the one kept in state since the mount wins.
  rerender(<CacheImage source={B} />);
  expect(drawn().source).toMatchObject(A);

  render(<CacheImage />).rerender(<CacheImage source={B} />);
  expect(drawn().source).toMatchObject(B);
});

test('the default picture takes the place of an address that fails, not of a file of the app', () => {
  const onError = jest.fn();
  render(<CacheImage source={7} onError={onError} />);
  // A number has no address, so the handler returns before it changes the state or tells the
  // caller.
  fail();
  expect(drawn().source).toBe(7);
  expect(onError).not.toHaveBeenCalled();

  render(<CacheImage source={A} onError={onError} />);
  fail();
  expect(drawn().source).toMatchObject({ uri: FALLBACK });
  expect(onError).toHaveBeenCalledTimes(1);
});
