import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';

/** `State` is a record of the server that an order changes. */
export type Exchange<State, Receipt> = {
  /** Tells it from the student's other ones. */
  name: string;
  state: () => Promise<ApiResponse<State>>;
  /** A figure of the state that grows when the order goes through. */
  count: (state: State) => number | null;
  /** The figure of those who never ordered it, where that is known. */
  none?: number;
  order: () => Promise<ApiResponse<Receipt>>;
};

type Outcome<Receipt> = { refusal: string } | { refusal?: undefined; receipt: Receipt | null };

/** An order may still be at work when its connection breaks. */
const AFTERMATH = 1000;

const BUSY = { refusal: '上一笔兑换正在处理，请稍候' };
const NOT_ORDERED = { refusal: '暂时无法兑换，请稍后重试' };
const UNSURE = { refusal: '暂时无法确认是否兑换成功，请稍后查看兑换记录' };

/** Students with an order on its way, which goes on when they leave its screen. */
const ordering = new Set<unknown>();
/** The figures from before orders that got no answer. */
const unanswered = new Map<string, number>();

/**
 * Orders what costs points. A server that took an order whose answer got lost would take it once more, so it
 * is asked what the student has: before each order, and after a lost answer. Answers null when somebody else
 * is signed in by then.
 */
export async function placeOrder<State, Receipt>(
  exchange: Exchange<State, Receipt>,
): Promise<Outcome<Receipt> | null> {
  const student = stores.userStore.info?.id_guest;
  const isThere = () => stores.userStore.info?.id_guest === student;
  if (ordering.has(student)) return BUSY;
  ordering.add(student);
  try {
    const outcome = await orderOnce(exchange, `${student} ${exchange.name}`, isThere);
    return isThere() ? outcome : null;
  } finally {
    ordering.delete(student);
  }
}

async function orderOnce<State, Receipt>(
  { state, count, none, order }: Exchange<State, Receipt>,
  key: string,
  isThere: () => boolean,
): Promise<Outcome<Receipt> | null> {
  const look = async () => {
    const { code, message, data } = await state();
    if (code !== 0) return { refusal: message };
    return (data && count(data)) ?? NOT_ORDERED;
  };
  const succeed = (receipt: Receipt | null) => {
    // Their figures grew with this one, and tell nothing of the others any more.
    unanswered.clear();
    return { receipt };
  };

  const before = await look();
  if (typeof before === 'object') return unanswered.has(key) ? UNSURE : before;
  if (before > (unanswered.get(key) ?? none ?? before)) return succeed(null);
  // The next student would pay.
  if (!isThere()) return null;

  const { code, message, data } = await order();
  if (code === 0) return succeed(data);
  if (code !== NO_REPLY) return { refusal: message };

  unanswered.set(key, before);
  await clock.sleep(AFTERMATH);
  const after = await look();
  if (typeof after === 'object') return UNSURE;
  return after > before ? succeed(null) : { refusal: message };
}
