/*
 * Checks which text the footer shows for a loading, an ended and an empty list.
 */
import { render, screen } from '@testing-library/react-native';
import { LoadMoreFooter } from './LoadMoreFooter';

// A missing `length` still draws the foot; only 0 hides it.
test.each([
  [{ length: 0, isEnd: true }, null],
  [{ isEnd: true }, '没有更多数据了'],
  [{ length: 5, isEnd: true, endText: '到底了' }, '到底了'],
  [{ length: 5 }, '正在加载中...'],
])('the foot of a list with %j', (list, text) => {
  render(<LoadMoreFooter {...list} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});
