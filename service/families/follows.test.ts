/*
 * Checks the feed of followed items and its tie to the counts and favourites, by calling the
 * handlers directly. The first test only reads an existing account, while the second registers its
 * own user and follows one school from start to end.
 */
import type { Fields } from '../family.ts';
import type { Update } from '../feeds/updates.ts';
import { findUser, register, type User } from '../students/users.ts';
import { families } from './index.ts';

const ask = <T>(user: User | undefined, path: string, fields: Fields = {}) =>
  families[path]?.({ fields, headers: new Headers(), user }) as T;

const feedOf = (user?: User) =>
  ask<{ list: Update[] }>(user, 'focus/frontend/home/followedFeeds', { per_page: '20' }).list;

test("two pages of the client's feed hold every kind of card, a group and further offers", () => {
  const user = findUser('13800000002');
  const feed = feedOf(user);
  expect(new Set(feed.map(({ module_type }) => module_type)).size).toBe(9);
  expect(feed.some(({ same_items }) => same_items.length > 0)).toBe(true);
  // Card type 3 is a group of `num` items, and the path for the rest skips the first three: a
  // group of 5 must give 2 more. If no such card is found, `num` is 0 and the expected length of
  // -3 can't be met.
  const { id, num = 0 } = feed.find(({ module_type }) => module_type === 3) ?? {};
  expect(ask(user, 'focus/frontend/home/restNews', { id, start_index: '3' })).toHaveLength(num - 3);
});

test('a follow shows in counts, feed and favourites until it is taken out of the group', () => {
  const user = register('13700000021');
  // Three views of the same follows: the follow total, the favourites total and the length of the
  // feed. They are read anew on each call.
  const seen = () => [
    ask<{ total: number }>(user, 'focus/frontend/Index/getFollowNumTotal').total,
    ask<{ total: number }>(user, 'v3/collect/list').total,
    feedOf(user).length,
  ];
  ask(user, 'focus/frontend/Index/follow', { focus_item_id: '1', type: '1', status: '1' });
  expect(seen()).toEqual([1, 1, 20]);

  const [first, second] = feedOf(user);
  ask(user, 'focus/frontend/home/dislike', { id: String(first?.id) });
  // A disliked update must be gone from the next read, with the one behind it moved up to first
  // place.
  expect(feedOf(user)[0]?.id).toBe(second?.id);

  // The removal goes through the favourites path, yet the follow total and the feed must drop to 0
  // as well.
  ask(user, 'v2/collection/batchdel', { items: [{ cid: '1', type: '1' }], bookmark: '1' });
  expect(seen()).toEqual([0, 0, 0]);
});
