import type { ApiResponse } from '#/api/types';

/** The number in a server's answer. An answer that fails, or lacks its number, lets the shown one stay. */
export async function readCount<T>(
  request: Promise<ApiResponse<T>>,
  countIn: (data: T) => unknown = (data) => data,
): Promise<number | undefined> {
  const { code, data } = await request;
  const count =
    code === 0 && data != null ? Number.parseInt(String(countIn(data)), 10) : Number.NaN;
  return Number.isNaN(count) ? undefined : count;
}
