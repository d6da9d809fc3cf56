/*
 * Shows what an order is of and what it costs, and sends it when the student confirms.
 * useOrderInfo brings the goods, useChosenAddress the address, and useExchange runs the request,
 * with the question and the way onward given to it as callbacks. The order can't go out until the
 * goods are known and, for physical ones, the addresses too.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useExchange } from '#/account/points/useExchange';
import { api } from '#/api/catalogue';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { NO_REPLY } from '#/api/noReply';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ScreenProps } from '#/navigation/screenProps';
import { Figure, PayBar, PriceLine } from '#/ui/buttons/PayBar';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { colors } from '#/ui/theme';
import { AddressRow } from './AddressRow';
import { GoodsBlock } from './GoodsBlock';
import type { ConfirmInfo } from './records';
import { useChosenAddress } from './useChosenAddress';
import { type Order, useOrderInfo } from './useOrderInfo';

/**
 * Adds this screen's parameters to the shared RouteParams, which is what types
 * ScreenProps<'comfirm'>.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** The mall's web pages spell it so. */
    comfirm: Order;
  }
}

/** The last look before points are spent on goods. Nothing of one order outlives it. */
export const ExchangeConfirm = ({ route }: ScreenProps<'comfirm'>) => {
  const { goods_id, number } = route.params;
  // Another id or number makes another key, '1 2' for goods 1 and number 2, and so a fresh
  // component. Just these two fields go on into the request.
  return <Confirmation key={`${goods_id} ${number}`} order={{ goods_id, number }} />;
};

/**
 * Must be an observer: useChosenAddress reads the store's list while drawing, and an address
 * deleted there has to disappear here.
 */
const Confirmation = observer(function Confirmation({ order }: { order: Order }) {
  const { data: orderInfo, status, reload } = useOrderInfo(order);
  const goods = orderInfo?.goods_info;
  // Number takes '1' as well as 1. A missing type gives NaN, which counts as not physical.
  const isPhysical = Number(goods?.goods_type) === 1;
  const shipping = useChosenAddress('loaded');
  const isReady = goods && (!isPhysical || shipping.isKnown);
  const address_id = shipping.address?.id;

  const question = useLayer<Question>();
  const { submit, isHeld } = useExchange({
    name: `goods ${order.goods_id}`,
    // A success without data leaves nothing to show on the next page. It is passed on as NO_REPLY,
    // so that another try asks the student first.
    async order() {
      const answer = await api.getExchangesecond<ConfirmInfo>(
        isPhysical ? { ...order, address_id } : order,
      );
      const isEmpty = answer.code === 0 && !answer.data;
      return isEmpty ? { ...answer, code: NO_REPLY } : answer;
    },
    ask: (onConfirm) =>
      question.open({ onConfirm, onCancel: () => newRouteTo(`${IntegralUrlPrefix()}/`) }),
    leadOn: (confirmInfo) => RootNavigation.navigate('ordersuccess', { confirmInfo, orderInfo }),
  });
  // An address that is known to be missing gets a message; one that is still loading gets nothing,
  // since isReady is false until then.
  const jumpConfirm = () => {
    if (!isReady) return;
    if (isPhysical && !address_id) toast.info('请选择收货地址!');
    else submit();
  };

  // The same line stands beside the goods and in the pay bar.
  const price = goods && (
    <PriceLine>
      共<Figure>{goods.goods_number}</Figure>件，小计：<Figure>{orderInfo.total_integral}</Figure>{' '}
      积分
    </PriceLine>
  );
  return (
    <Page title="订单确认">
      <View style={styles.body}>
        {status === 'error' && (
          <LoadingView loadingStatus="error" failureTop={160} onRefresh={reload} />
        )}
        {goods && (
          <GoodsBlock picture={goods.goods_image} name={goods.goods_name} nameLines={3}>
            {price}
          </GoodsBlock>
        )}
        {isPhysical && shipping.isKnown && <AddressRow {...shipping} />}
      </View>
      <PayBar label="确认兑换" isDimmed={!isReady || isHeld} onPress={jumpConfirm}>
        {price}
      </PayBar>
      <ModalAlert
        layer={question}
        content="上次兑换可能已成功，请先查看兑换记录"
        ok="仍要兑换"
        cancel="查看记录"
        // The second half of a double tap lands there.
        maskClosable={false}
      />
    </Page>
  );
});

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: colors.page } });
