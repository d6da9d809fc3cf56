import { ARTICLES } from '../data/articles.ts';
import { daysAgo } from '../data/calendar.ts';
import { CASES } from '../data/cases.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { TEST_ACCOUNTS } from './testAccounts.ts';
import { perUser, type User } from './users.ts';

/** Universities are type 1, programmes 2, cases 3, articles 4. */
type Seen = { type: number; id: number; at: number };

const idsOf = (records: { id: number }[]) => records.map(({ id }) => id);

/** What each student has looked at, the latest first. Whoever follows something has seen it. */
const historyOf = perUser(({ info }): Seen[] => {
  const account = TEST_ACCOUNTS.find(({ info: { mobile } }) => mobile === info.mobile);
  if (!account) return [];
  const followed = PROGRAMMES.filter(({ id }) => account.follows.includes(id));
  // They have looked around for long: more than fits on a page.
  const idsByType = [
    idsOf([...followed.map(({ university }) => university), ...UNIVERSITIES.slice(0, 26)]),
    idsOf([...followed, ...PROGRAMMES.filter(({ id }) => id % 21 === 1)]),
    [...account.favourites, ...idsOf(CASES.slice(20, 46))],
    idsOf(ARTICLES.filter(({ caseId }) => !caseId).slice(20, 46)),
  ];
  return idsByType.flatMap((ids, index) =>
    [...new Set(ids)].map((id, place) => ({ type: index + 1, id, at: daysAgo(place / 6) })),
  );
});

export const seenOf = (user: User, type: number) =>
  historyOf(user).filter((seen) => seen.type === type);

export const seenIds = (user: User, type: number) => idsOf(seenOf(user, type));

export function forgetSeen(user: User, isMeant: (seen: Seen) => boolean) {
  const history = historyOf(user);
  history.splice(0, history.length, ...history.filter((seen) => !isMeant(seen)));
}

export function recordSeen(user: User, type: number, id: number) {
  forgetSeen(user, (seen) => seen.type === type && seen.id === id);
  historyOf(user).unshift({ type, id, at: Date.now() });
}
