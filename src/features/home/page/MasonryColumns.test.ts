/*
 * Checks the layout arithmetic without drawing anything: keys and heights go in by hand, and the
 * columns are read back through `holding`. Sides are given out lazily when places are first asked
 * for, which is why some tests call `holding` without using its answer.
 */
import { MasonryColumns } from './MasonryColumns';

const keys = (count: number) => Array.from({ length: count }, (_, index) => `card ${index}`);
const ALL = { from: 0, to: Number.POSITIVE_INFINITY };

test('a card goes to the shorter column and stays there', () => {
  const columns = new MasonryColumns(100);
  columns.setKeys(keys(2));
  columns.holding(ALL);
  // Left now ends at 350 and right at 100, so cards 2, 3 and 4 go right, up to 400, and card 5
  // goes left.
  columns.measure('card 0', 350);
  columns.setKeys(keys(6));
  expect(columns.holding(ALL).map(({ cards }) => cards)).toEqual([
    [0, 5],
    [1, 2, 3, 4],
  ]);

  // Left shrinks to 10 + 100 = 110 against 400. Card 6 goes there, but cards 1 to 4 don't move
  // over.
  columns.measure('card 0', 10);
  columns.setKeys(keys(7));
  expect(columns.holding(ALL).map(({ cards }) => cards)).toEqual([
    [0, 5, 6],
    [1, 2, 3, 4],
  ]);
});

test('what is left out keeps its place', () => {
  const columns = new MasonryColumns(100);
  columns.setKeys(keys(100));
  for (const [index, key] of keys(100).entries()) columns.measure(key, 80 + (index % 5) * 20);
  const height = ([...cards]: number[]) =>
    cards.reduce((sum, index) => sum + 80 + (index % 5) * 20, 0);

  const whole = columns.holding(ALL);
  for (const [side, { cards, before, after }] of columns
    .holding(columns.between(1000, 2000))
    .entries()) {
    const all = whole[side]?.cards ?? [];
    const start = all.indexOf(cards[0] ?? -1);
    expect(before).toBe(height(all.slice(0, start)));
    expect(before).toBeLessThanOrEqual(1000);
    expect(before + height(cards)).toBeGreaterThanOrEqual(2000);
    expect(before + height(cards) + after).toBe(height(all));
  }
});

test('another list is laid out anew', () => {
  const columns = new MasonryColumns(100);
  columns.setKeys(['a', 'b', 'c', 'd']);
  // Puts c on the left, as both sides end at 100. In the shorter list it must go right, which
  // shows that the old sides are dropped.
  columns.holding(ALL);
  columns.setKeys(['a', 'c']);
  expect(columns.holding(ALL).map(({ cards }) => cards)).toEqual([[0], [1]]);
});

test('a new list forgets the heights of the cards that have left', () => {
  const columns = new MasonryColumns(300);
  columns.setKeys(['ad', 'a']);
  columns.measure('ad', 200);
  columns.measure('a', 370);
  columns.setKeys(['ad', 'b']);
  expect(['ad', 'a'].map((key) => columns.heightOf(key))).toEqual([200, undefined]);
});
