import type { ApiResponse } from '#/api/types';

/** The server writes some codes as text. */
export function withNumericCode<T>(answer: ApiResponse<T>): ApiResponse<T> {
  const code: unknown = answer.code;
  const isText = typeof code === 'string' && /^-?\d+$/.test(code);
  return isText ? { ...answer, code: Number(code) } : answer;
}
