/** Named values in the order in which they are put in: the request's sign depends on it. */
export type Fields = Record<string, unknown>;

/**
 * Every answer of the server. `code` 0 is success, `NO_REPLY` a failure on the way; any other code is the
 * server's refusal, and `message` says why in words for the student.
 */
export type ApiResponse<T = unknown> = { code: number; message: string; data: T | null };
