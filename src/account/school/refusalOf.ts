import type { ApiResponse } from '#/api/types';

/** Why the server makes no reports for a school or a major, in words for the student; "" when it does. */
export const refusalOf = ({ code, message }: Pick<ApiResponse, 'code' | 'message'>) =>
  code === 0 ? '' : message || '暂时无法选择，请稍后重试';
