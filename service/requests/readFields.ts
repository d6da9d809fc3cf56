import type { HonoRequest } from 'hono';
import qs from 'qs';
import type { Fields } from '../family.ts';

/** Its defaults turn lists of more than 20 elements into records and drop what follows the 1,000th pair. */
const LIMITS = { arrayLimit: 10_000, parameterLimit: 100_000 };

/** What a form brings, or the whole text of anything else as `body`. */
export async function readFields(request: HonoRequest): Promise<Fields> {
  const type = request.header('content-type') ?? '';
  if (type.startsWith('multipart/')) return Object.fromEntries(await request.formData());
  const body = await request.text();
  return type.startsWith('application/x-www-form-urlencoded') ? qs.parse(body, LIMITS) : { body };
}
