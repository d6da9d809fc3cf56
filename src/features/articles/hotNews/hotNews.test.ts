/*
 * Checks the numbering of issues, the shortening of read counts, and how the paging rules in
 * hotNewsPages behave inside a real PageLoader, with only the network call replaced.
 */
import { post } from '#/api/client/post';
import { PageLoader } from '#/ui/lists/PageLoader';
import { hotNewsPages, issueLines, readCount } from './hotNews';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

// The third item shares its date with the first and joins that group, so b gets the lowest number
// although it was loaded second. A total of 0 falls back to the 3 items at hand.
test.each([
  [37, 'a 37 36 b 35'],
  [0, 'a 3 2 b 1'],
])('with a total of %d the issues read %s', (total, expected) => {
  const items = ['a', 'b', 'a'].map((time, id) => ({ id, time }));
  const lines = issueLines(items, total);
  expect(lines.map(({ date, item, displayOrder }) => (item ? displayOrder : date)).join(' ')).toBe(
    expected,
  );
});

test('only large counts are shortened', () => {
  const counts = [9_999, 10_000].map((reading) =>
    readCount({ id: 1, reading, reading_format: '1万' }),
  );
  expect(counts).toEqual([9_999, '1万']);
});

// The reload and the first call of more bring one row each. The refused reload leaves the page
// count alone too, so the next request is for page 3. Its empty answer ends the list although
// lastPage is 4.
test('a refused pull changes nothing, and an empty page ends the list', async () => {
  const answer = (code: number, data: object[]) =>
    jest
      .mocked(post)
      .mockResolvedValue({ code, message: '', data: { data, total: 37, lastPage: 4 } });
  const list = new PageLoader(hotNewsPages);
  answer(0, [{ id: 1 }]);
  await list.reload();
  await list.more();
  const before = list.snapshot();

  answer(1, []);
  await list.reload();
  expect(list.snapshot()).toEqual(before);

  answer(0, []);
  await list.more();
  expect(post).toHaveBeenLastCalledWith('app/collection/articles', { page: 3, page_size: 10 });
  expect([list.items.length, list.end]).toEqual([2, true]);
});
