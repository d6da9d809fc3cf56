/*
 * Confirms an exchange with the goods, their number and the points spent, and offers the ways to
 * the records and the mall. Everything comes with the route; nothing is loaded here.
 */
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ScreenProps } from '#/navigation/screenProps';
import { ExchangeSuccess } from '#/ui/page/ExchangeSuccess';
import type { ConfirmInfo, ExchangeOrderInfo } from './records';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    ordersuccess: { confirmInfo?: ConfirmInfo | null; orderInfo?: ExchangeOrderInfo };
  }
}

/**
 * A missing or empty address gives no handler at all, so the web view isn't opened without a page.
 */
const opening = (url?: string | null) =>
  typeof url === 'string' && url ? () => RootNavigation.navigate('webview', { url }) : undefined;

export function OrderSuccess({ route }: ScreenProps<'ordersuccess'>) {
  const { confirmInfo, orderInfo } = route.params;
  return (
    <ExchangeSuccess
      facts={{
        商品名称: orderInfo?.goods_info?.goods_name,
        兑换数量: orderInfo?.goods_info?.goods_number,
        消耗积分: orderInfo?.total_integral,
      }}
      onRecords={opening(confirmInfo?.exchange_log_url)}
      homeName="商城首页"
      onHome={opening(confirmInfo?.shop_index)}
    />
  );
}
