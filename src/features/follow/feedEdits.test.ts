/*
 * Checks how the feed is pruned, using feeds written as short texts: `read` builds the entries,
 * the tested function edits them, and `write` turns the result back into text.
 */
import type { FeedEntry, FeedItem } from '#/account/types';
import { computeDynamicDatas, isUpdate, withoutUpdate } from './feedEdits';
import { subject } from './subject';

/** "12" is about programme 2 of school 1, "10" about that school. "a+b" is a group, "?" the survey. */
function read(text: string): FeedEntry[] {
  // Taking a string apart gives its characters, so "12" becomes id 12, school 1, programme 2 and
  // kind 2.
  const item = ([school, programme]: string): FeedItem => ({
    id: Number(`${school}${programme}`),
    feeds_type: programme === '0' ? 1 : 2,
    college_id: Number(school),
    major_id: Number(programme),
    module_type: 0,
  });
  return text.split(' ').map((word) => {
    const [head = '', ...members] = word.split('+');
    return word === '?'
      ? { type: 'survey-card' }
      : { ...item(head), same_items: members.map(item) };
  });
}

const write = (list: FeedEntry[]) =>
  list
    .map((entry) =>
      isUpdate(entry)
        ? [entry, ...(entry.same_items ?? [])].map(({ id }) => id).join('+') +
          (entry.isFold ? ' folded' : '')
        : '?',
    )
    .join(' ');

// In the third row the head 11 and the member 12 go, 23 becomes the head and the group is folded.
// Ids come as text and as numbers, for both must match.
test.each([
  ['10 12 20 12', 1, '1', '20'],
  ['10 11 12', 2, 1, '10 12'],
  ['11+23+12+24', 1, 1, '23+24 folded'],
  ['10+11+12', 2, '1', '10+12'],
  ['11+12 20', 1, 1, '20'],
  ['10 ? 20', 1, 1, '20'],
  ['20 10 ? 30', 1, 1, '20 ? 30'],
])('%s without kind %d, id %s', (before, type, id, after) => {
  const list = read(before);
  expect(write(computeDynamicDatas(list, subject(id, type)))).toBe(after);
  // The list that was passed in must not change.
  expect(write(list)).toBe(before);
});

test.each([
  [10, '? 20'],
  [11, '10+12 ? 20'],
  [99, '10+11+12 ? 20'],
])('a dislike of %d', (id, after) => {
  expect(write(withoutUpdate(read('10+11+12 ? 20'), id))).toBe(after);
});
