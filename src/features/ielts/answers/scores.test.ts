/*
 * Checks label and gauge picture side by side for numbers, numeric strings, bands off the half
 * steps or above 9.5, and absent scores.
 */
import { bandPicture, scoreText } from './scores';

test.each([
  [6.5, '6.5', 'progress6.5.png'],
  ['7.0', '7.0', 'progress7.png'],
  [0, '0.0', 'progress0.png'],
  [6.3, '6.3', undefined],
  [10, '10.0', undefined],
  [null, '', undefined],
  ['', '', undefined],
])('the score %p reads "%s" beside %s', (score, text, picture) => {
  expect([scoreText(score), bandPicture(score)]).toEqual([text, picture]);
});
