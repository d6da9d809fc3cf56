import type { ApiResponse } from './types';

/** What came with a success; null after a failure, whose answer may carry anything. */
export const dataOf = <Data>({ code, data }: ApiResponse<Data>) => (code === 0 ? data : null);
