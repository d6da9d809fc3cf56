import { act, render, screen } from '@testing-library/react-native';
import { AppleStyleSwipeableRow } from './AppleStyleSwipeableRow';
import { useOneOpenRow } from './useOneOpenRow';

const mockClose = jest.fn();

// Like the real one, it makes a new handle at every render.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => {
  // Jest lifts this call above the imports, so the factory requires React itself.
  const { createElement, useImperativeHandle } = require('react');
  return ({ ref, ...props }: { ref: object; children: string }) => {
    useImperativeHandle(ref, () => ({ close: () => mockClose(props.children) }));
    return createElement('Swipeable', { ...props, testID: props.children, children: null });
  };
});

function Rows() {
  const onSwipe = useOneOpenRow();
  return ['first', 'second'].map((name) => (
    <AppleStyleSwipeableRow key={name} rightMenu={[]} onSwipeableWillOpen={onSwipe}>
      {name}
    </AppleStyleSwipeableRow>
  ));
}

function swipe(name: string) {
  act(() => screen.getByTestId(name).props.onSwipeableWillOpen());
  act(() => screen.getByTestId(name).props.onSwipeableOpen());
}

test('a row that opens closes the other one, and never itself', () => {
  render(<Rows />);
  // The repeated swipe shows that a row isn't closed by its own second opening, though its inner
  // handle is new after a render.
  swipe('first');
  swipe('first');
  swipe('second');
  expect(mockClose.mock.calls).toEqual([['first']]);
});
