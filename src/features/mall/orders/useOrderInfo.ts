import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { useIndicator } from '#/ui/loading/useIndicator';
import { useAnswer } from '#/ui/page/useAnswer';
import type { ExchangeOrderInfo } from './records';

export type Order = { goods_id?: Id; number?: Id };

/** The server also describes goods that it won't hand over, so the code says nothing. */
async function loadInfo(order: Order) {
  const answer = await api.getExchangefirst<ExchangeOrderInfo>(order);
  return { ...answer, code: answer.data?.goods_info ? 0 : 1 };
}

/** What an order is of and what it costs. */
export function useOrderInfo(order: Order) {
  const info = useAnswer(order.goods_id, () => loadInfo(order), { spinsAgain: true });
  useIndicator(info.status === 'loading', '加载中...');
  return info;
}
