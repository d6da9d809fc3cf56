import { setTimeout as sleep } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import type { Call, Fields } from '../family.ts';
import { userOf } from '../students/users.ts';
import { pathName } from './pathName.ts';
import { readFields } from './readFields.ts';
import { type LoggedRequest, logRequest } from './requestLog.ts';
import { takeSwitch } from './switches.ts';
import { testOf } from './testOf.ts';

/** Files are named only: the log would keep them all. */
const withoutFiles = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      value instanceof File ? { name: value.name, type: value.type, size: value.size } : value,
    ]),
  );

/**
 * What every post to the service goes through, whatever its host: it is logged, a test's switch may slow it
 * down, break it or answer it, and otherwise `answer` gives the body.
 */
export const receive =
  (answer: (path: string, call: Call) => unknown, name?: string) =>
  async (context: Context<{ Bindings: HttpBindings }>) => {
    const path = name ?? pathName(context.req.path);
    const headers = context.req.raw.headers;
    const fields = await readFields(context.req);
    const logged: LoggedRequest = {
      test: testOf(context),
      path,
      headers: context.req.header(),
      fields: withoutFiles(fields),
    };
    logRequest(logged);

    const change = takeSwitch(logged.test, path);
    if (change.delay) await sleep(change.delay);
    const { status = 200 } = change;
    logged.status = status;
    if (status === 0) {
      context.env.outgoing.destroy();
      return new Response();
    }
    if (!('answer' in change) && status !== 200) return new Response(null, { status });
    const body =
      'answer' in change ? change.answer : answer(path, { fields, headers, user: userOf(headers) });
    if (typeof body === 'string') return new Response(body, { status });
    if (typeof body === 'object' && body && 'code' in body) logged.code = body.code;
    return Response.json(body, { status });
  };
