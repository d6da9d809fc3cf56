import type { ApiResponse } from '#/api/types';

/** An answer without its record is a failure: these pages are nothing without their consultant. */
export const withData = <Data>(answer: ApiResponse<Data>): ApiResponse<Data> =>
  answer.code === 0 && !answer.data ? { ...answer, code: 1, message: '出错了，请重试' } : answer;
