import { fitLines } from './fitLines';

const UNKNOWN = { isCut: false, isMeasured: false };
const CUT = { isCut: true, isMeasured: true };
const FITS = { isCut: false, isMeasured: true };

const text = '一二三四五六七八九十';

test.each([
  ['fewer lines than shown', CUT, ['一二三四五', '六七八九十'], FITS],
  [
    'the last line is not the end',
    UNKNOWN,
    ['一二三', '四五六', '七八…'],
    { isCut: true, isMeasured: false },
  ],
  ['the last line holds the rest', UNKNOWN, ['一二', '三四', '五六七八九十'], CUT],
  ['full to the last line', CUT, ['一二三四', '五六七八', '九十'], FITS],
  ['the first report names the hidden lines', UNKNOWN, ['一二三', '四五六', '七八九', '十'], CUT],
  ['expanded', CUT, ['一二三', '四五六', '七八九', '十'], CUT],
  ['more lines after it was found to fit', FITS, ['一二三', '四五六', '七八九', '十'], FITS],
])('three lines are shown: %s', (_, before, lines, after) => {
  expect(fitLines(before, { text, lines, limit: 3 })).toEqual(after);
});

test('a text that only grows may keep its button where it fills the lines', () => {
  const full = { text, lines: ['一二三四五', '六七八九十'], limit: 2, keepWhenFull: true };
  expect(fitLines(CUT, full)).toEqual(CUT);
  expect(fitLines(UNKNOWN, full)).toEqual(FITS);
});
