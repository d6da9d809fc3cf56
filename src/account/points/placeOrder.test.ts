import type { UserInfo } from '#/account/types';
import type { ApiResponse } from '#/api/types';
import { type Stores, stores } from '#/core/state/stores';
import { placeOrder } from './placeOrder';

const LOST = { code: 400, message: '网络异常', data: null };
const UNSURE = '暂时无法确认是否兑换成功，请稍后查看兑换记录';
const answer = <Data>(data: Data): ApiResponse<Data> => ({ code: 0, message: '', data });

const PRICE = 20;
let balance: number;
let isOnline: boolean;
const pay = () => {
  balance -= PRICE;
};

/** What can happen to an order. */
const FATES = {
  async taken() {
    pay();
    return answer('receipt');
  },
  async refused() {
    return { code: 1, message: '已下架', data: null };
  },
  async unheard() {
    return LOST;
  },
  async 'taken, the answer lost'() {
    pay();
    return LOST;
  },
  async 'taken late, the answer lost'() {
    setTimeout(pay, 5000);
    return LOST;
  },
  async 'taken, the network gone'() {
    pay();
    isOnline = false;
    return LOST;
  },
};
type Fate = keyof typeof FATES;

const signIn = (id_guest: number) => {
  stores.userStore = { info: { id_guest } as UserInfo } as Stores['userStore'];
};

function order(fate: Fate, name = 'bag') {
  return placeOrder({
    name,
    state: async () => (isOnline ? answer({ balance }) : LOST),
    count: (state) => -state.balance,
    order: FATES[fate],
  }).then((outcome) => outcome && (outcome.refusal ?? outcome.receipt ?? 'success'));
}

beforeEach(() => {
  jest.useFakeTimers();
  balance = 100;
  isOnline = true;
  signIn(1);
});

test.each<[Fate[], (string | null)[], number]>([
  [['taken', 'taken'], ['receipt', 'receipt'], 2],
  [['refused', 'taken'], ['已下架', 'receipt'], 1],
  [['unheard', 'unheard', 'taken'], ['网络异常', '网络异常', 'receipt'], 1],
  [['taken, the answer lost', 'taken'], ['success', 'receipt'], 2],
  [['taken late, the answer lost', 'taken'], ['网络异常', 'success'], 1],
  [['taken, the network gone', 'taken', 'taken'], [UNSURE, UNSURE, 'success'], 1],
])('orders that are %j', async (fates, outcomes, paid) => {
  const told = [];
  for (const [index, fate] of fates.entries()) {
    // Whoever tries three times finds the network back.
    isOnline ||= index === 2;
    const outcome = order(fate);
    await jest.advanceTimersByTimeAsync(10_000);
    told.push(await outcome);
  }
  expect(told).toEqual(outcomes);
  expect(balance).toBe(100 - paid * PRICE);
});

test('nothing is ordered while the balance is unknown, or another order on its way', async () => {
  isOnline = false;
  expect(await order('taken')).toBe('网络异常');
  isOnline = true;
  const first = order('taken');
  expect(await order('taken', 'pen')).toBe('上一笔兑换正在处理，请稍候');
  expect([await first, balance]).toEqual(['receipt', 80]);
});

test('the next student neither pays nor hears of it', async () => {
  const outcome = order('taken');
  signIn(2);
  expect([await outcome, balance]).toEqual([null, 100]);
});
