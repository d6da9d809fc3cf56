import { dice } from '../data/dice.ts';
import type { Target } from '../feeds/news.ts';
import { timesOf } from '../feeds/updates.ts';
import { isFollowed, PROGRAMME, SCHOOL } from '../students/follows.ts';
import type { User } from '../students/users.ts';

/** Today, yesterday, a week and a month, in days. The app numbers them from 1. */
const PERIODS = [1, 2, 7, 30];

export const followersOf = (type: number, id: number, user?: User) =>
  dice(`followers ${id} ${type}`).between(260, 4_200) + Number(isFollowed(user, type, id));

/** A school or programme as a student's lists and its own page of updates show it. */
export function followRow(target: Target, user?: User) {
  const { university, programme } = target;
  const { id, ename } = programme ?? university;
  const type = programme ? PROGRAMME : SCHOOL;
  const times = timesOf(target);
  const rencentUpdate = PERIODS.map((days, index) => ({
    type: index + 1,
    count: times.filter((time) => Date.now() - time < days * 86_400_000).length,
  })).find(({ count }) => count > 0);
  return {
    id,
    type,
    name: university.name + (programme?.cname ?? ''),
    ename,
    logo: university.logo,
    newsNum: times.length,
    followNum: followersOf(type, id, user),
    rencentUpdate,
  };
}
