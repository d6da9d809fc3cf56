import { AxiosError, isAxiosError } from 'axios';
import { errorText } from '#/core/text/errorText';

const SLOW = '网络似乎不太稳定，请稍后重试';
const OFFLINE = '当前网络连接异常，请检查网络后重试';

export const isTimeout = (error: unknown) =>
  isAxiosError(error) && error.code === AxiosError.ETIMEDOUT;

/** Sent, but never answered. The code tells nothing: each system has its own for each way to fail. */
const isNetworkFailure = (error: unknown) =>
  isAxiosError(error) && error.request !== undefined && !error.response;

/** What a student reads when a request failed on the way. */
export function getErrorMessage(error: unknown): string {
  const text = errorText(error);
  if (isTimeout(error)) return SLOW;
  if (isNetworkFailure(error) || text.includes('Network Error')) return OFFLINE;
  return text.includes('timeout') ? SLOW : text;
}
