import { Hono } from 'hono';

/** What a test can make of a path: slow, failing, or one fixed answer. */
export type Switch = {
  delay?: number;
  /** An HTTP status instead of an answer; 0 drops the connection. */
  status?: number;
  answer?: unknown;
  /** How often it acts; without it, until it is removed. */
  times?: number;
};

/** Keyed by the API path, "*" for all of them. */
const switches = new Map<string, Switch>();

export function takeSwitch(path: string): Switch | undefined {
  const key = switches.has(path) ? path : '*';
  const found = switches.get(key);
  if (found?.times !== undefined) {
    found.times -= 1;
    if (found.times <= 0) switches.delete(key);
  }
  return found;
}

/** `PUT /__switches/v1/app/config {"status": 500}` sets one, `DELETE /__switches` removes all. */
export const switchRoutes = new Hono()
  .put('/:path{.+}', async (context) => {
    switches.set(context.req.param('path'), await context.req.json<Switch>());
    return context.body(null, 204);
  })
  .delete('/', (context) => {
    switches.clear();
    return context.body(null, 204);
  });
