import { PROGRAMMES } from './data/programmes.ts';
import { TEST_ACCOUNTS } from './testAccounts.ts';
import { perUser, type User } from './users.ts';

/** Universities are type 1, programmes 2, cases 3. */
type Seen = { type: number; id: number };

/** What each student has looked at, the latest first. Whoever follows something has seen it. */
const historyOf = perUser(({ info }): Seen[] => {
  const account = TEST_ACCOUNTS.find(({ info: { mobile } }) => mobile === info.mobile);
  const followed = PROGRAMMES.filter(({ id }) => account?.follows.includes(id));
  return [
    ...followed.flatMap(({ id, university }) => [
      { type: 2, id },
      { type: 1, id: university.id },
    ]),
    ...(account?.favourites ?? []).map((id) => ({ type: 3, id })),
  ];
});

export const seenIds = (user: User, type: number) => [
  ...new Set(
    historyOf(user)
      .filter((seen) => seen.type === type)
      .map(({ id }) => id),
  ),
];

export const recordSeen = (user: User, type: number, id: number) =>
  historyOf(user).unshift({ type, id });
