/*
 * Chooses the foot of the ranking detail page: a consultant's bar, a banner with a contact link,
 * or nothing. The consultant comes from a query by the student's id, the contact from the app
 * store's list. The bar leads to the consultant's page or opens the call modal, and the banner
 * opens the contact's address. Both record the press before they act on it.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { CustomerAcquisition } from '#/api/records/app';
import { PD_20, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { ContactButton } from '#/ui/contact/ContactButton';
import { footerRecord } from '#/ui/detail/footerRecord';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { useRanksV2AdviserQuery } from '../queries';
import type { RankAdviser } from '../records';

const PAGE = PageNames.RankV2Detail;
const RANKINGS_CONTACT = 51;

/** The rankings' consultant or, where the student has none, a banner that leads to a contact. */
export const ConsultFooter = observer(function ConsultFooter() {
  const { info } = useUserStore();
  // The default list keeps the destructuring valid before there is data. An empty answer likewise
  // leaves `adviser` undefined.
  const { data: [adviser] = [], isPending } = useRanksV2AdviserQuery(info?.id_guest);
  // The id is made a number so that one sent as text is found too.
  const contact = useAppStore().customerAcquisition.find(
    ({ id }) => Number(id) === RANKINGS_CONTACT,
  );
  // Nothing is drawn while the query is pending; otherwise the banner could appear first and then
  // give way to the consultant. The check stands after the hooks, which must run in the same order
  // at each render.
  if (!showsConsultEntries(info) || isPending) return null;
  if (adviser) return <FooterConsultant data={adviser} />;
  return contact ? <AcquisitionBanner data={contact} /> : null;
});

function FooterConsultant({ data }: { data: RankAdviser }) {
  const { id, ava, name, level, position, talk_number } = data;
  const modal = useRef<CallModalHandle>(null);
  // Page and consultant are bound once here, so the presses below add just their click type and
  // details.
  const record = footerRecord({ pageId: PAGE, f_related_id: id });

  const handleGoAdviser = () => {
    record(ClickTypes.Adviser);
    newRouteTo(addressTo('adviser', { id, t: 1035 }));
  };
  // The arguments of `show` go by position, and `data` has to stay the eighth. The modal's handle
  // is null until it is mounted, in which case the press is recorded but opens nothing.
  const consult = () => {
    record(ClickTypes.GotoClue, { module_name: '排名库详情页打开获客助手' });
    void modal.current?.show(id, '1036', '1079207', '', '', '', '', data);
  };
  // The guard wraps the whole of `consult`, so a press it holds back is neither recorded nor
  // shown.
  const handleGoClue = usePressGuard(consult, 1000, 'run');

  return (
    <View>
      <ShadowTop />
      <View style={styles.bar}>
        <Touchable onPress={handleGoAdviser} style={styles.adviser}>
          <SizedPicture source={ava} width={38} style={styles.avatar} />
          <View style={styles.words}>
            <Text style={styles.name}>{name}</Text>
            <Text numberOfLines={1} style={styles.position}>
              {level}
              {position}
            </Text>
          </View>
        </Touchable>
        <ContactButton position={position} talks={talk_number} onPress={handleGoClue} />
      </View>
      <BottomSafeSpacer />
      <CallModal ref={modal} pageInfo={{ page: PAGE }} />
    </View>
  );
}

/**
 * The picture's height follows the screen's width: on a screen 400 wide it is 74 high.
 */
function AcquisitionBanner({ data: { url, adv_img_url } }: { data: CustomerAcquisition }) {
  // The press is recorded before the address is looked at, so a banner without one still counts
  // and then answers with a toast.
  const open = usePressGuard(() => {
    footerRecord({ pageId: PAGE })(ClickTypes.JoinGropChat, { module_name: '排名库中添加微信' });
    if (url) stores.appStore.openHiddenWebview(url);
    else toast.error('没有获客链接');
  });
  return (
    <Touchable aria-label="添加微信" activeOpacity={0.8} onPress={open}>
      <ShadowTop />
      <SizedPicture source={adv_img_url} width={WIDTH} height={0.185 * WIDTH} />
      <BottomSafeSpacer backgroundColor={colors.page} />
    </Touchable>
  );
}

/**
 * The avatar is 38 wide, and a radius of 19 makes it round. `adviser` and `words` take the room
 * the contact button leaves, which is what lets a long position be cut to one line.
 */
const styles = StyleSheet.create({
  bar: {
    height: 67,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: PD_20,
    backgroundColor: colors.white,
  },
  adviser: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { borderRadius: 19 },
  words: { flex: 1 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  position: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
