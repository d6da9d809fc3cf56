/*
 * Shows one document with its offer, a list of related ones, and a bar at the foot to pay with
 * points. The document and the user's balance together make the offer, and the sheet and the foot
 * bar share one handler that acts on it. Being an observer, the page works the offer out again
 * when the user or the balance changes.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { PD_20 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ScreenProps } from '#/navigation/screenProps';
import { Figure, PayBar, PriceLine } from '#/ui/buttons/PayBar';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { DocItem } from '../DocItem';
import { DocSheet } from './DocSheet';
import { offerOf } from './offerOf';
import { useDocument } from './useDocument';

/**
 * Adds this route's parameters to the shared table, from which `ScreenProps<'docdetail'>` takes
 * its types.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    docdetail: { id?: Id };
  }
}

export const DocDetail = observer(function DocDetail({ route }: ScreenProps<'docdetail'>) {
  const { id } = route.params;
  useVisit(PageNames.DocDetail, { f_related_id: id });
  const { info, integral, isIntegralKnown } = useUserStore();
  const { doc, related, status, reload, refresh } = useDocument(id);

  const header = <HeaderV2 left title={doc?.title ?? ''} />;
  // Comes after all the hooks, so their order stays the same whether or not the document is there.
  // Until then the page shows the loading status under an empty title.
  if (!doc) return <Page header={header} status={status} onRefresh={refresh} />;

  const balance = isIntegralKnown ? integral : undefined;
  // The balance has three states: null without a user, undefined for a user whose points are not
  // known yet, and otherwise a number. A real balance of 0 is therefore not mistaken for an
  // unknown one.
  const offer = offerOf(doc, info ? balance : null);
  // Only `login` and `earn` are told apart; any other case, a missing offer included, goes on to
  // the confirmation.
  const goto = () => {
    // The confirmation gets these along with the id.
    const { title, points, cover } = doc;
    if (offer?.action === 'login') void stores.onePassStore.login('', reload);
    else if (offer?.action === 'earn') newRouteTo(`${IntegralUrlPrefix()}/mission`);
    else RootNavigation.navigate('docconfirm', { id: doc.id, title, points, cover });
  };

  // Without an offer there is no bar, so a spacer takes over the foot of the page.
  return (
    <Page header={header}>
      <ScrollView>
        <DocSheet doc={doc} offer={offer} onAccept={goto} />
        <Text style={styles.heading}>更多热门文档</Text>
        {related.map((other) => (
          <DocItem
            key={other.id}
            data={other}
            onPress={() => newRouteTo(addressTo('docdetail', { id: other.id }), false)}
          />
        ))}
      </ScrollView>
      {offer ? (
        <PayBar label={offer.footButton} onPress={goto}>
          <PriceLine>
            支付：<Figure>{doc.points ?? 0}</Figure> 积分
          </PriceLine>
          {offer.note && <Text style={styles.note}>{offer.note}</Text>}
        </PayBar>
      ) : (
        <BottomSafeSpacer />
      )}
    </Page>
  );
});

const styles = StyleSheet.create({
  heading: {
    marginTop: PD_20,
    marginLeft: PD_20,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    color: colors.title,
  },
  note: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
