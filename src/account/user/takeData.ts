import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';

/** Hands on what the server answers to this session. A refusal changes nothing. */
export async function takeData<T>(
  request: Promise<ApiResponse<T>>,
  take: (data: T | null) => void,
): Promise<void> {
  const takeNow = inThisSession(take);
  const { code, data } = await request;
  if (code === 0) takeNow(data);
}
