/*
 * Checks the form's rules through its exported functions: how a score is corrected, which
 * directions a choice of regions offers, and what keeps a form from being sent.
 */
import { directionsFor, problemOf, savedForm, typedScore, withFinalScore } from './preferenceForm';

const IELTS = { value: 2, title: '雅思', range: { min: 5, max: 9 } };
const TOEFL = { value: 3, title: '托福', range: { min: 60, max: 120 } };
/**
 * Neither config nor data: the strings are empty and the language is null, a base for the score
 * cases to spread over.
 */
const EMPTY = savedForm({ data: null });

test.each([
  [IELTS, '6.3', '6.5', '6.5'],
  [IELTS, '10', '9', '9'],
  [IELTS, '6.', '6.', '6'],
  [TOEFL, '11', '11', '60'],
  [TOEFL, '110', '110', '110'],
  [TOEFL, '150', '120', '120'],
  [TOEFL, '8', '8', '8'],
  [TOEFL, '.', '.', ''],
  [TOEFL, 'x', '', ''],
])('score %#: while typing, and once the field is left', (language, text, typed, final) => {
  expect(typedScore(text, language)).toBe(typed);
  // Takes the typed result, not the raw text, as the screen does: "11" stays "11" while typed and
  // ends as "60".
  expect(withFinalScore({ ...EMPTY, language, language_score: typed }).language_score).toBe(final);
});

test.each([
  ['', '全部'],
  ['12', '美国的'],
  ['12,7', '全部'],
  ['9', '全部'],
])('the regions "%s" offer the directions %s', (areas, title) => {
  const apply_direction = {
    all: [{ value: 1, title: '全部' }],
    12: [{ value: 2, title: '美国的' }],
  };
  expect(directionsFor({ apply_direction }, areas)[0]?.title).toBe(title);
});

test('a language alone is no preference, and a saved one needs its score', () => {
  // The saved '3' finds the option whose value is the number 3, since both are compared as
  // strings.
  const form = savedForm({ config: { language: [IELTS, TOEFL] }, data: { language_type: '3' } });
  expect(problemOf(form)).toBe('请选择偏好！');
  expect(problemOf({ ...form, scheme_preference: '1' })).toBe('请填写分数！');
});
