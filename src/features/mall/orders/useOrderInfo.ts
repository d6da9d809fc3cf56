import { useEffect } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { toast } from '#/core/toast';
import { useLoadedOnce } from '#/ui/page/useLoadedOnce';
import type { ExchangeOrderInfo } from './records';

export type Order = { goods_id?: Id; number?: Id };

/** The server also describes goods that it won't hand over, so the code says nothing. */
async function loadInfo(order: Order) {
  const answer = await api.getExchangefirst<ExchangeOrderInfo>(order);
  return { ...answer, code: answer.data?.goods_info ? 0 : 1 };
}

/** What an order is of and what it costs. */
export function useOrderInfo(order: Order) {
  const info = useLoadedOnce(order.goods_id, () => loadInfo(order), { spinsAgain: true });
  const isLoading = info.status === 'loading';
  useEffect(() => {
    if (!isLoading) return;
    toast.loading('加载中...');
    return toast.hide;
  }, [isLoading]);
  return info;
}
