import { contentUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { type StudyInWords, studying } from './studying.ts';
import { TEST_ACCOUNTS } from './testAccounts.ts';

/**
 * A student's record. The app replaces its own by every one that it gets, so it is always answered whole.
 * Never add `integral`: the app would take it for an award.
 */
export type UserInfo = {
  id_guest: number;
  token: string;
  /** Without the area code. */
  mobile: string;
  nicker: string;
  avatar: string;
  creat_at: string;
  flag_noneed: 0;
  isign: 0 | 1;
  is_clue: 0 | 1;
  wechat: 0 | 1;
  birth?: string;
  sign_date?: string;
  promotion_code?: string;
  article_recommend_score: number;
  contribute: number;
  level_id: number;
  level_validity: string;
  degrees: string;
  forward_degrees: string;
  preference: { college_id: number; college_name: string } | null;
  preference_format?: { data: StudyInWords };
};

export type User = { info: UserInfo; password?: string };

const users = new Map<string, User>();

/** Tokens of deleted accounts, which would otherwise come back to life below. */
const ended = new Set<string>();

export const findUser = (mobile: string) => users.get(mobile);

export const randomAvatar = (name: string | number = Date.now()) =>
  contentUrl(`people/200x200/${name}.png`);

export function deregister({ info }: User) {
  ended.add(info.token);
  users.delete(info.mobile);
}

/** The token holds the number and the time of registration, so that a restarted service knows its students. */
export function register(mobile: string, at = Date.now(), known: Partial<UserInfo> = {}): User {
  const info: UserInfo = {
    id_guest: Number(mobile.slice(-9)),
    token: `local-${mobile}-${at}`,
    mobile,
    nicker: `同学${mobile.slice(-4)}`,
    avatar: randomAvatar(mobile),
    creat_at: beijingTime(at),
    flag_noneed: 0,
    isign: 0,
    is_clue: 0,
    wechat: 0,
    article_recommend_score: 0,
    contribute: 0,
    level_id: 1,
    level_validity: '2027-12-31',
    degrees: '',
    forward_degrees: '',
    preference: null,
    ...known,
  };
  const user = { info };
  users.set(mobile, user);
  return user;
}

for (const { info, password, studies } of TEST_ACCOUNTS) {
  const registered = Date.parse(`${info.creat_at}+08:00`);
  register(info.mobile, registered, { ...info, ...studying(...studies) }).password = password;
}

/** The student whose token a request carries. */
export function userOf(headers: Headers): User | undefined {
  const token = headers.get('Authorization') ?? '';
  const [, mobile, at] = /^local-(\d+)-(\d+)$/.exec(token) ?? [];
  if (!mobile || ended.has(token)) return undefined;
  const user = findUser(mobile) ?? register(mobile, Number(at));
  return user.info.token === token ? user : undefined;
}

/**
 * What a family keeps of each student, made when it is first asked for:
 * `const followsOf = perUser(() => new Set<number>())`, then `followsOf(user).add(5)`.
 */
export function perUser<T>(start: (user: User) => T): (user: User) => T {
  const kept = new WeakMap<User, T>();
  return (user) => {
    const state = kept.get(user) ?? start(user);
    kept.set(user, state);
    return state;
  };
}
