import { Hono } from 'hono';
import { pathName } from './pathName.ts';
import { testOf } from './testOf.ts';

/** What a test can make of a path: slow, failing, or one fixed answer. */
export type Switch = {
  /** Milliseconds before anything else happens. */
  delay?: number;
  /** An HTTP status instead of an answer. 0 drops the connection; a browser may then ask once more by itself. */
  status?: number;
  /** The whole body, envelope included. A text is sent as it is. */
  answer?: unknown;
  /** How often it acts; without it, until it is removed. */
  times?: number;
};

/** By test, then by path; "*" stands for all paths. */
const switches = new Map<string, Map<string, Switch>>();

export function takeSwitch(test: string, path: string): Switch {
  const own = switches.get(test);
  const key = own?.has(path) ? path : '*';
  const found = own?.get(key) ?? {};
  if (found.times !== undefined) {
    found.times -= 1;
    if (found.times <= 0) own?.delete(key);
  }
  return found;
}

/** `PUT /__switches/v1/app/config {"status": 500}` sets one, `DELETE /__switches` removes all. */
export const switchRoutes = new Hono()
  .put('/:path{.+}', async (context) => {
    const own = switches.get(testOf(context)) ?? new Map<string, Switch>();
    own.set(pathName(context.req.param('path')), await context.req.json<Switch>());
    switches.set(testOf(context), own);
    return context.body(null, 204);
  })
  .delete('/', (context) => {
    switches.delete(testOf(context));
    return context.body(null, 204);
  });
