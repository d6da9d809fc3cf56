import { RingBuffer } from '#/core/values/RingBuffer';

type RequestRecord = {
  at: number;
  url: string;
  /** As it was sent. */
  body: string;
  durationMs: number;
  status?: number;
  answer: unknown;
};

/** What the tools have seen since the app started. */
export const records = {
  requests: new RingBuffer<RequestRecord>(200),
  lines: new RingBuffer<{ at: number; level: string; text: string }>(200),
  routes: new RingBuffer<{ at: number; name: string; params: unknown }>(100),
};
