/*
 * Checks the replacements for bigints, functions and cycles, and the fallback to `String`.
 */
import { safeStringify } from './safeStringify';

test('writes what JSON refuses', () => {
  function retry() {}
  // The last function comes out of another one, because an arrow written directly as the value
  // would be named `anonymous` after its key.
  const error: Record<string, unknown> = { code: 12n, retry, anonymous: (() => () => {})() };
  error.cause = error;
  expect(safeStringify(error)).toBe(
    '{"code":"12","retry":"[Function retry]","anonymous":"[Function anonymous]","cause":"[Circular]"}',
  );
  expect(safeStringify(undefined)).toBe('undefined');
  const broken = { toJSON: () => JSON.parse('{') };
  expect(safeStringify(broken)).toBe('[object Object]');
});
