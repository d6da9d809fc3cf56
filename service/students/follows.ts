import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import { chosenTypes } from './calendarTypes.ts';
import { TEST_ACCOUNTS } from './testAccounts.ts';
import { perUser, type User } from './users.ts';

/** What can be followed, as the app numbers it. It has numbers for further kinds too. */
export const SCHOOL = 1;
export const PROGRAMME = 2;

const nameOf = (type: number, id: number) => `${type}:${id}`;

const CASE = 3;

/** What else the test accounts have collected, as types and ids: more than a page, and of every kind. */
const COLLECTED = [
  ...[480, 481, 482, 483, 484, 485, 486, 487, 488, 489].map((id) => nameOf(7, id)),
  ...['10:31', '10:32', '3:250', '4:1', '5:5', '5:1', '8:1', '10:30', '7:490', '11:5'],
];

/** In the order of following. */
const followsOf = perUser(({ info }) => {
  const account = TEST_ACCOUNTS.find(({ info: { mobile } }) => mobile === info.mobile);
  const names = new Set(account ? COLLECTED : []);
  for (const id of account?.favourites ?? []) add(names, CASE, id);
  for (const id of account?.follows ?? []) add(names, PROGRAMME, id);
  return names;
});

/** A school list holds schools, with programmes under them: following one brings its school. */
function add(names: Set<string>, type: number, id: number) {
  const programme = type === PROGRAMME && PROGRAMMES.find((one) => one.id === id);
  if (programme) names.add(nameOf(SCHOOL, programme.university.id));
  names.add(nameOf(type, id));
}

export const isFollowed = (user: User | undefined, type: number, id: number) =>
  user !== undefined && followsOf(user).has(nameOf(type, id));

/**
 * Dropping a school drops its programmes, and a programme leaves the calendar too. A new follow brings back what
 * was taken out there.
 */
export function setFollowed(user: User, type: number, id: number, isOn: boolean) {
  const names = followsOf(user);
  if (isOn) {
    const types = chosenTypes(user);
    if (type === PROGRAMME && !types.get(id)?.length) {
      types.delete(id);
      types.set(id, undefined);
    }
    return add(names, type, id);
  }
  names.delete(nameOf(type, id));
  if (type === PROGRAMME) chosenTypes(user).delete(id);
  if (type !== SCHOOL) return;
  for (const programme of followedProgrammes(user, id)) {
    setFollowed(user, PROGRAMME, programme.id, false);
  }
}

export const followedProgrammes = (user: User, schoolId: number): Programme[] =>
  PROGRAMMES.filter(
    ({ id, university }) => university.id === schoolId && isFollowed(user, PROGRAMME, id),
  );

/** All that is followed or collected, the newest first. */
export const collectedBy = (user: User) =>
  [...followsOf(user)].reverse().map((name) => {
    const [type = 0, id = 0] = name.split(':').map(Number);
    return { type, id };
  });

/** The newest first. */
export const followedSchools = (user: User): University[] =>
  [...followsOf(user)]
    .reverse()
    .flatMap((name) => UNIVERSITIES.filter(({ id }) => nameOf(SCHOOL, id) === name));
