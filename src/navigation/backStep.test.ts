/*
 * Checks the back key's decision on both sides of the exit window: 1500 ms after the warning a
 * press leaves, after 2500 it warns again.
 */
import { backStep } from './backStep';

const WARNED = 5000;

test.each([
  ['me', true, WARNED, 'goBack'],
  ['newuniv', true, WARNED, 'goBack'],
  ['newuniv', false, WARNED, 'leave'],
  ['home', false, WARNED + 1500, 'leave'],
  ['home', false, WARNED + 2500, 'warn'],
])('back on %s (can go back: %s) at %i: %s', (route, canGoBack, now, step) => {
  const canExit = (name: string) => name === 'home';
  expect(backStep({ route, canGoBack, now, lastWarning: WARNED }, canExit)).toBe(step);
});
