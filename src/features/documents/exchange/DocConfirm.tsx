import { StyleSheet, View } from 'react-native';
import { useExchange } from '#/account/points/useExchange';
import { api } from '#/api/catalogue';
import { PD_20 } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { isSet } from '#/core/values/isSet';
import { navigateReplace } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { Figure, PayBar, PriceLine } from '#/ui/buttons/PayBar';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { DocCover } from '../DocCover';
import type { DocInfo, DocSummary } from '../records';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    docconfirm: Partial<DocSummary>;
  }
}

/** The last look before points are spent on a document. */
export function DocConfirm({ route }: ScreenProps<'docconfirm'>) {
  const { id = '', title, points, cover } = route.params;
  const { submit, isHeld } = useExchange({
    name: `document ${id}`,
    order: () => api.exchangeDoc(id),
    async isOwned() {
      const { code, data } = await api.getDocDetail<DocInfo>(id);
      return code === 0 && data ? isSet(data.extra?.is_buy) : null;
    },
    onSuccess: () => events.emit('exchangeDoc', { id }),
    leadOn: () => navigateReplace('docsuccess', { id, title, points }),
  });
  const jumpConfirm = () => id && submit();

  const price = (word: string) => (
    <PriceLine>
      共1件，{word}：<Figure>{points}</Figure> 积分
    </PriceLine>
  );
  return (
    <Page title="订单确认">
      <View style={styles.body}>
        <View style={styles.goods}>
          <DocCover uri={cover} />
          <View style={styles.texts}>
            <Text numberOfLines={3} style={styles.title}>
              {title}
            </Text>
            {price('小计')}
          </View>
        </View>
      </View>
      <PayBar label="确认兑换" isDimmed={!id || isHeld} onPress={jumpConfirm}>
        {price('实付')}
      </PayBar>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingTop: spaces.s, backgroundColor: colors.page },
  goods: { flexDirection: 'row', gap: spaces.m, padding: PD_20, backgroundColor: colors.white },
  texts: { flex: 1, alignItems: 'flex-end', justifyContent: 'space-between' },
  title: {
    alignSelf: 'stretch',
    fontSize: 16,
    lineHeight: 23,
    fontWeight: '500',
    color: colors.title,
  },
});
