import { Hono } from 'hono';
import type { Fields } from '../family.ts';
import { pathName } from './pathName.ts';
import { testOf } from './testOf.ts';

export type LoggedRequest = {
  test: string;
  path: string;
  headers: Record<string, string>;
  fields: Fields;
  /** What became of it: the HTTP status (0: dropped, absent: still waiting) and the answer's own code. */
  status?: number;
  code?: unknown;
};

const SHOWN = 500;
const KEPT = 5_000;
const requests: LoggedRequest[] = [];

/** Writes a request down. What becomes of it is added to the same record later. */
export function logRequest(request: LoggedRequest) {
  requests.push(request);
  if (requests.length > KEPT) requests.shift();
}

/** `GET /__requests?path=v1/app/config` lists the latest ones, oldest first; without a path, those to all. */
export const requestRoutes = new Hono().get('/', (context) => {
  const path = context.req.query('path');
  const found = requests
    .filter(({ test }) => test === testOf(context))
    .filter((request) => !path || request.path === pathName(path));
  return context.json(found.slice(-SHOWN));
});
