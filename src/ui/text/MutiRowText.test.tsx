import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { MeasuredText } from './MeasuredText';
import { MutiRowText } from './MutiRowText';

/** A text of one letter to a line, of which two show. */
const folded = (text: string) => <MutiRowText numberOfLines={2}>{text}</MutiRowText>;
const measure = (text: string) =>
  act(() => screen.UNSAFE_getByType(MeasuredText).props.onLines([...text]));

test('another text is folded and measured anew', () => {
  render(folded('一二三'));
  measure('一二三');
  fireEvent.press(screen.getByText('展开'));
  expect(screen.getByText('收起')).toBeTruthy();

  screen.rerender(folded('一'));
  measure('一');
  expect(screen.queryByText(/展开|收起/)).toBeNull();

  screen.rerender(folded('一二三'));
  measure('一二三');
  expect(screen.getByText('展开')).toBeTruthy();
});
