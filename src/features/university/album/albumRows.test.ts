/*
 * Checks which items share a row, by their ids: photos 2 and 3 pair up, 0 stays alone because a
 * video follows, and 4 because the row before is full and a video follows.
 */
import { asTexts } from '#test/asTexts';
import { albumRows, EVERYTHING, itemsIn } from './albumRows';

/** Each is written as its type and its source. */
const ITEMS = [11, 12, 11, 21, 23, 12].map((code, id) => ({
  id,
  type: Math.floor(code / 10),
  source: code % 10,
}));

test.each([
  [EVERYTHING, [[0], [1], [2, 3], [4], [5]]],
  [{ type: 1, source: 1 }, [[0, 2]]],
  [{ type: 1, source: 2 }, [[1], [5]]],
])('the rows of %j, also when numbers come as text', (category, rows) => {
  for (const items of [ITEMS, asTexts(ITEMS)]) {
    const drawn = albumRows(itemsIn(items, category));
    expect(drawn.map((row) => row.map(({ item }) => Number(item.id)))).toEqual(rows);
  }
});
