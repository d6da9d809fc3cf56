import { handleHtml } from './handleHtml';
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

test('HTML becomes plain text, without the blanks that its line breaks leave in Chinese', () => {
  expect(handleHtml('\n<p class="a">哈佛\n大学 建 于</p>  <br/>1636 年, in   Cambridge ')).toBe(
    '哈佛大学建于 1636 年, in Cambridge',
  );
  expect(handleHtml()).toBe('');
});
