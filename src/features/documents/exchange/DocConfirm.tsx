import { StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { PD_20 } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { Figure, PayBar, PriceLine } from '#/ui/buttons/PayBar';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { Page } from '#/ui/page/Page';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { DocCover } from '../DocCover';
import type { DocSummary } from '../records';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    docconfirm: Partial<DocSummary>;
  }
}

/** The last look before points are spent on a document. */
export function DocConfirm({ route }: ScreenProps<'docconfirm'>) {
  const { id, title, points, cover } = route.params;
  const whenOnTop = useWhenOnTop();

  const { submit: jumpConfirm } = useSubmit(async () => {
    if (!id) return;
    const { code, message } = await api.exchangeDoc(id);
    if (code !== 0) return toast.error(message);
    void stores.userStore.updateUserIntegral();
    toast.info('兑换成功', 1000);
    events.emit('exchangeDoc', { id });
    whenOnTop(() => navigateReplace('docsuccess', { id, title, points }));
  });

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
      <PayBar label="确认兑换" isDimmed={!id} onPress={() => void jumpConfirm()}>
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
