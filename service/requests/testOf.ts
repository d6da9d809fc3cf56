import type { Context } from 'hono';

/**
 * Browser tests run side by side. One that names itself in the header "x-test" has a request log and
 * switches of its own.
 */
export const testOf = (context: Context) => context.req.header('x-test') ?? '';
