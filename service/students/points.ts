import { Refusal } from '../family.ts';
import { perUser, type User } from './users.ts';

export const pointsOf = perUser(() => ({ balance: 120, today: 0, signedToday: false }));

/** Takes the price from the balance, or answers why it can't. */
export function spend(user: User, price: number): Refusal | undefined {
  const points = pointsOf(user);
  if (points.balance < price) return new Refusal('积分不足');
  points.balance -= price;
}

export const SIGN_IN_POINTS = 5;

/** Counts once. */
export function signIn(user: User) {
  const points = pointsOf(user);
  if (points.signedToday) return;
  points.signedToday = true;
  points.balance += SIGN_IN_POINTS;
  points.today += SIGN_IN_POINTS;
}
