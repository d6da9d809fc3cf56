import { editPhone, showCap } from './phoneNumber';

test.each([
  // area code, before, what the field reports; what it holds then
  ['86', '138', '1380', '138 0'],
  ['86', '138 0013', '138 00138', '138 0013 8'],
  ['86', '138 0013 8000', '138 0013 80001', '138 0013 8000'],
  ['86', '', ' 138\t0013 8000 ', '138 0013 8000'],
  // As phones and browsers fill it in, also over the same number.
  ['86', '', '+86 138-0013-8000', '138 0013 8000'],
  ['86', '138 0013 8000', '13800138000', '138 0013 8000'],
  ['1', '', '+1 (415) 555-0132', '4155550132'],
  // Backspace over a space takes the digit before it.
  ['86', '138 0', '1380', '130'],
  ['86', '138 0013 8', '138 00138', '138 0018'],
  ['86', '138 0013 8', '1380013 8', '130 0138'],
  // A digit in the middle, or all of them.
  ['86', '138 0013', '138 013', '138 013'],
  ['86', '138 0013', '', ''],
  ['852', '', '9123 4567 8901 2', '9123456789012'],
  ['852', '', '1'.repeat(31), '1'.repeat(30)],
])('+%s: "%s" to "%s"', (areaCode, before, next, held) => {
  expect(editPhone(next, before, areaCode)).toBe(held);
});

test.each([
  ['86', '138 0013 800', false],
  ['86', '138 0013 8000', true],
  ['86', '+86 138-0013-8000', true],
  ['852', '12345', false],
  ['852', '123456', true],
])('+%s %s is complete: %p', (areaCode, phone, isComplete) => {
  expect(showCap(phone, areaCode)).toBe(isComplete);
});
