import { blockPlan, sectionAt } from './pageLayout';

test.each([
  [[1, 2, 3, 4], true, 2, 4],
  [[1, 2], true, 2, undefined],
  [[3], true, 3, undefined],
  [[0, 4], true, 4, undefined],
  [[0, 4], false, undefined, 4],
  [[0], true, undefined, undefined],
  [[0], false, undefined, undefined],
])('sections %j, guesses %j', (types, hasGuesses, guessesAfter, stretched) => {
  expect(blockPlan(types, hasGuesses)).toEqual({ guessesAfter, stretched });
});

test.each([
  [-5, 5000, 1],
  [379, 5000, 1],
  [380, 5000, 2],
  [1900, 5000, 4],
  [1500, 2100, 4],
])('at %i of %i the section %i is being read', (offset, contentHeight, type) => {
  const scroll = { offset, contentHeight, screenHeight: 812, isAndroid: false };
  expect(sectionAt([1, 2, 4], { 1: 10, 2: 500, 4: 2000 }, scroll)).toBe(type);
});
