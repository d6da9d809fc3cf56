import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Layer } from './Layer';
import { OverlayHost } from './OverlayHost';

const onHidden = jest.fn();

function App({ isOpen, text = 'first' }: { isOpen: boolean | null; text?: string }) {
  return (
    <>
      {isOpen !== null && (
        <Layer isOpen={isOpen} onHidden={onHidden}>
          <Text>{text}</Text>
        </Layer>
      )}
      <OverlayHost />
    </>
  );
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onHidden.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['closed', false],
  ['removed with its screen', null],
])('a layer that is %s leaves with its last content and says so once', (_, isOpen) => {
  const { rerender } = render(<App isOpen />);
  rerender(<App isOpen text="second" />);
  wait(500);
  rerender(<App isOpen={isOpen} text="gone" />);
  wait(50);
  expect(screen.getByText('second')).toBeOnTheScreen();
  expect(onHidden).not.toHaveBeenCalled();
  wait(500);
  expect(screen.queryByText('second')).toBeNull();
  expect(onHidden).toHaveBeenCalledTimes(1);
});

test('opened again on its way out, it stays', () => {
  const { rerender } = render(<App isOpen />);
  wait(500);
  rerender(<App isOpen={false} />);
  wait(100);
  rerender(<App isOpen text="again" />);
  wait(1000);
  expect(screen.getByText('again')).toBeOnTheScreen();
  expect(onHidden).not.toHaveBeenCalled();
});
