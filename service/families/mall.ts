/*
 * Exchanges points for goods and hands out a reward, keeping each user's orders in memory. The
 * first step of an exchange only prices the order; the second prices it again from the request,
 * checks the address, takes the points and records the order. Claiming the reward writes to the
 * same order list, and that list is also what shows whether it was claimed before. The code
 * therefore relies on `ordersOf` giving the same array for a user at each call.
 */
import { GOODS, REWARD } from '../data/goods.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { pageUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { spend } from '../students/points.ts';
import { isTestAccount } from '../students/testAccounts.ts';
import { perUser } from '../students/users.ts';
import { addressLine } from './addresses.ts';

/**
 * `points` is the total for the whole order, not the price of one piece. `sentTo` is missing when
 * no address applied.
 */
type Order = { name: string; number: number; points: number; at: string; sentTo?: string };

/**
 * These two refusals are created once and shared by all requests, so they mustn't be changed after
 * creation.
 */
const NO_GOODS = new Refusal('商品不存在');
const NO_ADDRESS = new Refusal('请选择收货地址');

/** The newest first, with the rewards that were claimed. */
export const ordersOf = perUser(({ info }): Order[] =>
  isTestAccount(info)
    ? [
        { name: '雅思口语精讲课兑换码', number: 1, points: 20, at: '2026-09-20 21:04:00' },
        {
          name: '校徽书签',
          number: 1,
          points: 0,
          at: '2026-06-02 10:30:00',
          sentTo: '讲座现场领取',
        },
      ]
    : [],
);

/**
 * Looks up the goods and prices them, or gives undefined for unknown goods and for a count that
 * isn't a whole number above 0. A missing count means 1. Three pieces at a price of 20 come to 60
 * points.
 */
function wanted({ goods_id, number = 1 }: Fields) {
  const goods = GOODS.find(({ id }) => id === Number(goods_id));
  const count = Number(number);
  return goods && Number.isInteger(count) && count > 0
    ? { ...goods, number: count, points: goods.price * count }
    : undefined;
}

export const mall: Family = {
  'v1/shop/exchangefirst': forUser(({ fields }) => {
    const order = wanted(fields);
    if (!order) return NO_GOODS;
    const { picture, name, number, isPhysical, points } = order;
    return {
      goods_info: {
        goods_image: picture,
        goods_name: name,
        goods_number: number,
        goods_type: isPhysical ? 1 : 2,
      },
      total_integral: points,
    };
  }),

  'v1/shop/exchangesecond': forUser(({ user, fields }) => {
    const order = wanted(fields);
    if (!order) return NO_GOODS;
    const { name, number, points, isPhysical } = order;
    const sentTo = addressLine(user, fields.address_id);
    // Only physical goods need an address. The check comes before the points are spent, so an
    // order refused here costs nothing.
    if (isPhysical && !sentTo) return NO_ADDRESS;
    // `spend` gives back a refusal when it fails. The order is recorded only after this, so a
    // failed payment leaves no order behind.
    const refusal = spend(user, points);
    if (refusal) return refusal;
    ordersOf(user).unshift({ name, number, points, sentTo, at: beijingTime(Date.now()) });
    return { exchange_log_url: pageUrl('orders'), shop_index: pageUrl('') };
  }),

  'replay/reward/materialReceive': forUser(({ user, fields }) => {
    const name = REWARD.reward_name;
    const sentTo = addressLine(user, fields.address_id);
    // Compared without conversion, so the id has to arrive in the same type as the reward's own.
    if (fields.id !== REWARD.id) return new Refusal('奖品不存在');
    // An order bearing the reward's name is the only record of a claim, so changing that name
    // would let it be claimed again.
    if (ordersOf(user).some((order) => order.name === name)) return new Refusal('您已领取过该奖品');
    if (!sentTo) return NO_ADDRESS;
    ordersOf(user).unshift({ name, number: 1, points: 0, sentTo, at: beijingTime(Date.now()) });
    // Code 0: the one success whose message the app shows.
    return new Refusal('领取成功', 0);
  }),
};
