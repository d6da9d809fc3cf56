import { numberFormat } from './numberFormat';

test.each([
  [undefined, '0'],
  ['', '0'],
  [0, '0'],
  [999, '999'],
  [1234567, '1,234,567'],
  ['12345.678', '12,345.678'],
  ['1000 2000 a3000', '1,000 2,000 a3000'],
])('%p is written as %s', (value, text) => {
  expect(numberFormat(value)).toBe(text);
});
