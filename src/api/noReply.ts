import type { ApiResponse } from './types';

/** The client's own code for a request that got no reply. It may have reached the server all the same. */
export const NO_REPLY = 400;

/** Whether the server may have done it all the same. Without its words an answer may be anybody's. */
export const isUnanswered = ({ code, message }: ApiResponse) =>
  code === NO_REPLY || (code !== 0 && !message);
