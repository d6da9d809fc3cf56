/*
 * Checks how sections become rows and which positions the index gets. Here B fills places 0 and 1,
 * so N starts at 2.
 */
import { letterPositions, schoolRows } from './schoolRows';

test('sections stand by their letters, without the empty ones, and the nameless one last', () => {
  const rows = schoolRows({ '': [{ id: 1 }], N: [{ id: 2 }], C: [], B: [{ id: 3 }, { id: 4 }] });
  expect(rows.map(({ id }) => id)).toEqual([3, 4, 2, 1]);
  expect(letterPositions(rows)).toEqual([
    { letter: 'B', position: 0 },
    { letter: 'N', position: 2 },
  ]);
  // An array is not a set of lettered sections.
  expect(schoolRows([[{ id: 1 }]])).toEqual([]);
});
