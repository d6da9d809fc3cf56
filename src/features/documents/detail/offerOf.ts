import { isSet } from '#/core/values/isSet';
import type { DocInfo } from '../records';

export type Offer = {
  action: 'login' | 'exchange' | 'earn';
  button: string;
  /** Under the price in the foot. */
  note?: string;
  footButton: string;
};

const NOT_SIGNED_IN = '您尚未登录，请先登录';

/**
 * What a student can do to get a document; nothing once it is theirs.
 * @param balance null for a guest, undefined while the server hasn't told it
 */
export function offerOf(
  { points, extra }: DocInfo,
  balance: number | string | null | undefined,
): Offer | null {
  if (balance === null) {
    return { action: 'login', button: NOT_SIGNED_IN, note: NOT_SIGNED_IN, footButton: '立即登录' };
  }
  if (isSet(extra?.is_buy)) return null;
  const price = Number(points ?? 0);
  const lack = price - Number(balance ?? price);
  return lack <= 0
    ? {
        action: 'exchange',
        button: `${price}积分，立即兑换`,
        note: balance === undefined ? undefined : `余额：${balance}积分`,
        footButton: '立即兑换',
      }
    : {
        action: 'earn',
        button: '余额不足，获取更多积分',
        note: `余额不足，还差${lack}积分`,
        footButton: '获取积分',
      };
}
