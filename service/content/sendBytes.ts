import type { Context } from 'hono';

/** The whole, or the range that was asked for: without ranges a player can't seek. */
export function sendBytes(context: Context, bytes: Uint8Array<ArrayBuffer>, type: string) {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header('Range') ?? '') ?? [];
  if (!from) return context.body(bytes, 200, headers);

  const first = Number(from);
  const last = Math.min(to ? Number(to) : Number.POSITIVE_INFINITY, bytes.length - 1);
  if (first > last) return context.body(null, 416, { 'Content-Range': `bytes */${bytes.length}` });
  return context.body(bytes.subarray(first, last + 1), 206, {
    ...headers,
    'Content-Range': `bytes ${first}-${last}/${bytes.length}`,
  });
}
