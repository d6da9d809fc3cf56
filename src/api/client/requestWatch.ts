import type { AxiosResponse } from 'axios';

export type SentRequest = { url: string; body: string; requestId: string; startedAt: number };

/** One of the two is there. */
export type Outcome = { answer?: AxiosResponse<unknown>; error?: unknown };

/** The developer tools listen here while they are on; otherwise there is nobody to tell. */
export const requestWatch: { tell?: (request: SentRequest, outcome: Outcome) => void } = {};
