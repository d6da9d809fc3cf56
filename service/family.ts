import type { User } from './students/users.ts';

export type Fields = Record<string, unknown>;

export type Call = {
  /** The form's fields. All of them are texts, or lists and records of texts; uploads also bring a `File`. */
  fields: Fields;
  headers: Headers;
  /** The signed-in student; nobody for a guest. */
  user?: User;
};

type Handler = (call: Call) => unknown;

/**
 * A group of paths, each written with single slashes. What a handler returns is the answer's `data`,
 * unless it is a `Refusal`.
 */
export type Family = Record<string, Handler>;

/** A refusal: what the app shows as the server's own message. A few bring data all the same. */
export class Refusal {
  readonly code: number;
  readonly message: string;
  readonly data: unknown;
  constructor(message: string, code = 1, data: unknown = {}) {
    this.message = message;
    this.code = code;
    this.data = data;
  }
}

/** The code of a path that nobody answers. */
export const UNANSWERED = 404;

/** An answer that only signed-in students get. */
export const forUser =
  (answer: (call: Call & { user: User }) => unknown): Handler =>
  ({ user, ...call }) =>
    user ? answer({ ...call, user }) : new Refusal('请先登录', 401);

/** All paths in one table. One that is written twice would silently lose an answer. */
export function joinFamilies(families: Family[]): Family {
  const entries = families.flatMap((family) => Object.entries(family));
  const paths = entries.map(([path]) => path);
  const twice = paths.filter((path, index) => paths.indexOf(path) !== index);
  if (twice.length > 0) throw new Error(`Answered twice: ${twice.join(', ')}`);
  return Object.fromEntries(entries);
}
