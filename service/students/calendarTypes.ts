import { EVENT_TYPES, programmesOf } from '../data/events.ts';
import { TEST_ACCOUNTS } from './testAccounts.ts';
import { perUser } from './users.ts';

export const PROGRAMME_TYPES = EVENT_TYPES.slice(0, 5);
export const ALL_TYPES = PROGRAMME_TYPES.map(({ id }) => id);
const CLIENT = '13800000002';
const CLIENT_SCHOOLS = [1, 4, 6, 7, 18, 19, 20, 25, 26, 30, 38, 47];

/**
 * For each programme the types of dates that were chosen in the calendar, in the order of following.
 * Without a choice a followed programme has them all; an empty one keeps it out of the calendar.
 */
export const chosenTypes = perUser(({ info: { mobile } }) => {
  const follows = TEST_ACCOUNTS.find(({ info }) => info.mobile === mobile)?.follows ?? [];
  const schools = mobile === CLIENT ? CLIENT_SCHOOLS : [];
  const programmes = schools.flatMap((id, index) => programmesOf(id).slice(0, index % 4 ? 1 : 2));
  return new Map<number, number[] | undefined>([
    ...follows.map((id) => [id, undefined] as const),
    ...programmes.map(({ id }, index) => [id, index % 3 === 1 ? [1, 2] : ALL_TYPES] as const),
  ]);
});
