import type { ApiResponse } from './types';

/** For a page that is nothing without its record: a success that lacks it counts as a refusal. */
export const withData = <Data>(answer: ApiResponse<Data>): ApiResponse<Data> =>
  answer.code === 0 && !answer.data ? { ...answer, code: 1, message: '出错了，请重试' } : answer;
