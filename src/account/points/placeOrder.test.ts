/*
 * Checks that an order whose answer got lost is not placed again unasked. A small server is played
 * by an array of taken orders and a flag for the network, and each order meets a chosen fate. The
 * helper order runs placeOrder once and shortens its outcome to one word or message, and settle
 * moves the faked clock until it is there. Goods cannot be looked up afterwards, but a document
 * can, so the two recover in different ways.
 */
import type { UserInfo } from '#/account/types';
import { startSession } from '#/core/state/inThisSession';
import { type Stores, stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { placeOrder } from './placeOrder';

/**
 * The caller gets this same answer whether or not the order arrived, so it cannot tell "unheard"
 * from "answer lost".
 */
const LOST = { code: 400, message: '网络异常', data: null };
const UNSURE = '暂时无法确认是否兑换成功，请稍后查看兑换记录';

/** What the server has taken. */
let orders: string[];
let isOnline: boolean;

/** What can happen to an order. Each takes a second. */
const FATES = {
  // Orders are pushed before the answer is chosen, so the array counts what was charged and not
  // what was reported.
  taken: (name: string) => {
    orders.push(name);
    return { code: 0, message: '', data: 'receipt' };
  },
  refused: () => ({ code: 1, message: '已下架', data: null }),
  'refused without a word': () => ({ code: 1, message: '', data: null }),
  unheard: () => LOST,
  'answer lost': (name: string) => {
    orders.push(name);
    return LOST;
  },
  'network lost': (name: string) => {
    orders.push(name);
    isOnline = false;
    return LOST;
  },
};
type Fate = keyof typeof FATES;

/**
 * Starts a new session even for the same student. The id is the one field of the user that is
 * filled in.
 */
const signIn = (id_guest: number) => {
  startSession();
  stores.userStore = { info: { id_guest } as UserInfo } as Stores['userStore'];
};

async function order(fate: Fate, name = 'goods', isSure = false, isHere = () => true) {
  // Null means that the server could not be asked, which is not the same as false.
  const isOwned = async () => {
    await clock.sleep(1000);
    return isOnline ? orders.includes(name) : null;
  };
  const exchange = {
    name,
    order: async () => {
      await clock.sleep(1000);
      return FATES[fate](name);
    },
    ...(name === 'document' && { isOwned }),
  };
  const outcome = await placeOrder(exchange, isSure, isHere);
  if (!outcome || outcome === 'open') return outcome;
  // An outcome with neither a refusal nor a receipt means that the student already has it.
  return outcome.refusal ?? outcome.receipt ?? 'owned';
}

/**
 * The order must have been started but not awaited. Asking, ordering and asking again take three
 * seconds, so five are enough.
 */
async function settle<Outcome>(outcome: Promise<Outcome>) {
  await jest.advanceTimersByTimeAsync(5000);
  return outcome;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  orders = [];
  isOnline = true;
  signIn(1);
});

// Each row gives the fates in turn, what the student is told each time, and how many orders were
// taken. In the third row the second fate is not used: the answer is "open", and nothing is sent.
test.each<[string, Fate[], string[], number]>([
  ['goods', ['taken', 'taken'], ['receipt', 'receipt'], 2],
  ['goods', ['refused', 'taken'], ['已下架', 'receipt'], 1],
  ['goods', ['refused without a word', 'taken'], [UNSURE, 'open'], 0],
  ['goods', ['unheard', 'taken', 'taken', 'taken'], [UNSURE, 'open', 'receipt', 'receipt'], 2],
  // Whatever becomes of the second order, the first one is still open.
  ['goods', ['answer lost', 'taken', 'refused', 'taken'], [UNSURE, 'open', '已下架', 'open'], 1],
  ['document', ['answer lost'], ['owned'], 1],
  ['document', ['unheard', 'taken'], [UNSURE, 'receipt'], 1],
  ['document', ['network lost', 'taken', 'taken'], [UNSURE, UNSURE, 'owned'], 1],
])('%s: %j', async (name, fates, outcomes, charges) => {
  const told: unknown[] = [];
  // The attempts share one session and one storage, so each meets what the earlier ones left
  // behind.
  for (const [index, fate] of fates.entries()) {
    // Whoever tries three times finds the network back.
    isOnline ||= index === 2;
    // Who is asked says yes.
    told.push(await settle(order(fate, name, told.at(-1) === 'open')));
  }
  expect(told).toEqual(outcomes);
  expect(orders).toHaveLength(charges);
});

test('who goes back while the server is asked orders nothing', async () => {
  await settle(order('unheard', 'document'));
  // The fate would be "taken", but isHere is false once the server has answered, so the order is
  // not sent.
  expect(await settle(order('taken', 'document', false, () => false))).toBeNull();
  expect(orders).toEqual([]);
});

test('a full device forgets no open order', async () => {
  // A failed write is reported by its status and does not throw. The open order still has to be
  // known to the next attempt.
  jest.spyOn(appStorage, 'setItem').mockResolvedValue({ status: 500, key: '', value: null });
  expect(await settle(order('answer lost', 'last goods'))).toBe(UNSURE);
  expect(await settle(order('taken', 'last goods'))).toBe('open');
  // Once confirmed and answered, the open order is settled, and the next one needs no question.
  expect(await settle(order('taken', 'last goods', true))).toBe('receipt');
  expect(await settle(order('taken', 'last goods'))).toBe('receipt');
  jest.restoreAllMocks();
});

test('one order at a time', async () => {
  const first = order('taken');
  // Awaited without moving the clock, so the refusal has to come at once. The list of orders below
  // shows that the other goods were not taken.
  expect(await order('taken', 'other goods')).toBe('上一笔兑换正在处理，请稍候');
  expect([await settle(first), orders]).toEqual(['receipt', ['goods']]);
});

test('the next student pays for nobody, and who has signed out meanwhile is asked first', async () => {
  // The student changes before the order goes out, so it is dropped: the outcome is null and
  // nothing is charged.
  const unsent = order('taken');
  signIn(2);
  expect([await settle(unsent), orders]).toEqual([null, []]);

  const sent = order('taken');
  // Halfway through its second the order is already under way when the student changes.
  await jest.advanceTimersByTimeAsync(500);
  signIn(1);
  await settle(sent);
  // The open order belongs to student 2, who placed it. Student 1 can order straight away.
  for (const [student, outcome] of [
    [1, 'receipt'],
    [2, 'open'],
  ] as const) {
    signIn(student);
    expect(await settle(order('taken'))).toBe(outcome);
  }
});
