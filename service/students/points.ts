import { levelAt } from '../data/memberRights.ts';
import { Refusal } from '../family.ts';
import { answers } from '../ielts/answers.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { seenOf } from './history.ts';
import { perUser, type User } from './users.ts';

export const pointsOf = perUser(() => ({ balance: 120, today: 0, signedToday: false }));

/** Takes the price from the balance, or answers why it can't. */
export function spend(user: User, price: number): Refusal | undefined {
  const points = pointsOf(user);
  if (points.balance < price) return new Refusal('积分不足');
  points.balance -= price;
}

export const SIGN_IN_POINTS = 5;

/** What earns points once, and where in the app it is done. */
export const TASKS = [
  {
    name: '完善选校偏好',
    points: 20,
    address: 'preferencesetv2',
    isDone: ({ info }: User) => info.preference !== null,
  },
  {
    name: '浏览一所院校',
    points: 5,
    address: 'univ?id=5',
    isDone: (user: User) => seenOf(user, 1).length > 0,
  },
  {
    name: '练习一次雅思口语',
    points: 10,
    address: 'yasi',
    isDone: ({ info }: User) => answers.some(({ author }) => author.token === info.token),
  },
  {
    name: '阅读一篇留学文章',
    points: 5,
    address: 'article?id=3',
    isDone: (user: User) => seenOf(user, 4).length > 0,
  },
];

const paidTasksOf = perUser(() => new Set<string>());

function grant(user: User, amount: number) {
  const points = pointsOf(user);
  points.balance += amount;
  points.today += amount;
}

/** The changes of a student's contribution that tasks have brought, the latest first. */
export const gainsOf = perUser(() => [] as ReturnType<typeof gainFrom>[]);

const gainFrom = (task: string, change_score: number) => ({
  id: `task-${task}`,
  change_reason: task,
  add_time: beijingTime(Date.now()),
  change_type: 1,
  change_score,
});

function contribute(user: User, task: string, amount: number) {
  const { info } = user;
  gainsOf(user).unshift(gainFrom(task, amount));
  info.contribute += amount;
  info.level_id = Math.max(info.level_id, levelAt(info.contribute));
}

/** Pays for the day and for the tasks done since, each once. Answers the names of all paid tasks. */
export function signIn(user: User): string[] {
  if (!pointsOf(user).signedToday) grant(user, SIGN_IN_POINTS);
  pointsOf(user).signedToday = true;
  const paid = paidTasksOf(user);
  for (const { name, points, isDone } of TASKS) {
    if (paid.has(name) || !isDone(user)) continue;
    paid.add(name);
    grant(user, points);
    contribute(user, name, points);
  }
  return [...paid];
}
