import { headerAt } from './headerAt';

test.each([
  [-30, 'rgba(255, 255, 255, 0)', false],
  [0, 'rgba(255, 255, 255, 0)', false],
  [80, 'rgba(0, 0, 255, 1)', true],
  [200, 'rgba(0, 0, 255, 1)', true],
])('scrolled by %i, the header is %s, dark icons: %s', (offset, backgroundColor, isCovered) => {
  expect(headerAt(offset, '#0000FF')).toEqual({ backgroundColor, isCovered });
});
