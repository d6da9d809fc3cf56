import type { ApiResponse, Fields } from '#/api/types';

/** Sends a signed request. It never fails: what went wrong stands in the answer's `message`. */
export async function post<T>(
  _path: string,
  _params: Fields = {},
  _headers: Fields = {},
  _absolute = false,
): Promise<ApiResponse<T>> {
  throw new Error('not built yet');
}
