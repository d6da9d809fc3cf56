/*
 * Checks that no two names in a table share an id: the later one would take over the way back.
 */
import { ClickTypes, EventTypes, PageNames } from '.';

test.each([
  ['events', EventTypes, 10],
  ['clicks', ClickTypes, 383],
  ['pages', PageNames, 204],
])('%s: every name has an id of its own, and every id leads back to its name', (_, table, size) => {
  // The way back has names as values; they aren't counted.
  const ids = Object.entries(table).filter(([, value]) => typeof value === 'number');
  expect(ids).toHaveLength(size);
  for (const [name, id] of ids) expect(table[id as number]).toBe(name);
});
