import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { CollectionType } from './CollectionType';
import { ConsultantBar } from './ConsultantBar';
import { ConsultButtons } from './ConsultButtons';
import { consultActions } from './consultActions';
import { FollowIcon } from './FollowIcon';
import { FollowNotice } from './FollowNotice';
import { FooterBar } from './FooterBar';
import type { BoothAdviser } from './FooterConsultantAB';
import { FooterIcon } from './FooterIcon';
import { groupLinkId, isFollowType } from './followRules';
import { type FooterPage, footerRecord } from './footerRecord';
import { openContactLink } from './openContactLink';
import { useFollowButton } from './useFollowButton';
import type { ShownItem } from './useFollowStatus';

declare module '#/core/state/events' {
  interface AppEvents {
    /** The updates of what is followed load anew. */
    followRefresh: undefined;
  }
}

export type DetailFooterHandle = {
  /** The follow button's action, for a button elsewhere on the page. The records name its place. */
  likeIt(position?: string): void;
  /** Only says that the item was added. */
  follow(): void;
};

type Props = ShownItem & {
  ref?: Ref<DetailFooterHandle>;
  /** Without it nothing is recorded. */
  pageData?: FooterPage;
  /** What the chat says first for the student. */
  chatDataMsg?: string;
  /** Offers the study group of the item's country. */
  chatInfo?: { isShow: boolean; country_id?: Id } | null;
  /** The label of one wide button in place of the ways to consult. */
  special?: string;
  onPress?: () => void;
  /** Puts the page's own consultant in front. Without one there is no bar. */
  isAbTest?: boolean;
  adviseDatas?: readonly BoothAdviser[] | null;
  /** Opens that consultant's contact; true if the portrait was pressed. */
  gotoClue?: (isPortrait: boolean) => void;
};

/** The expert forms of schools and programmes. */
const EXPERT_FORMS: Partial<Record<CollectionType, string>> = { 1: '960021', 2: '960022' };

/**
 * The foot of a detail page: follow or collect what it shows, and reach a consultant. Give it the item's id as
 * `key`, since it keeps what it has learnt of the item.
 */
export const DetailFooter = observer(function DetailFooter({
  ref,
  pageData,
  chatDataMsg,
  chatInfo,
  special,
  onPress,
  isAbTest = false,
  adviseDatas,
  gotoClue = () => {},
  ...item
}: Props) {
  const { cid, collectType } = item;
  const record = footerRecord(pageData);
  const { isFollowed, likeIt, notice, setNotice, alert } = useFollowButton(item, record);
  useImperativeHandle(ref, () => ({ likeIt, follow: () => setNotice('added') }));

  const isGuest = !useUserStore().info?.token;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every programme that a guest looks at counts
  useEffect(() => {
    if (isGuest && collectType === CollectionType.专业) stores.pushStore.startMission2();
  }, [isGuest, cid, collectType]);

  const actions = consultActions(record, {
    chatSource: `${CollectionType[collectType]}页面`,
    expertCode: EXPERT_FORMS[collectType],
  });
  const onJoinChat = (countryId?: Id) => {
    if (!openContactLink(groupLinkId(collectType, countryId))) return;
    record(ClickTypes.JoinGropChatBottom, { module_name: '添加企微群聊' });
  };

  const bar = () => (
    <FooterBar>
      {chatInfo?.isShow && (
        <FooterIcon
          icon="orv-app/ai/wchat.png"
          label="留学群"
          onPress={() => onJoinChat(chatInfo.country_id)}
        />
      )}
      <FollowIcon type={collectType} isFollowed={isFollowed} onPress={() => likeIt()} />
      {special ? (
        <Touchable onPress={onPress} style={styles.special}>
          <Text style={styles.specialLabel}>{special}</Text>
        </Touchable>
      ) : (
        <ConsultButtons id={cid} onCall={actions.call} onChat={() => actions.chat(chatDataMsg)} />
      )}
    </FooterBar>
  );

  const showList = () => {
    const isFollow = isFollowType(collectType);
    const click = isFollow ? ClickTypes.FollowDetail : ClickTypes.Collection;
    record(click, { module_name: 'footerbar', related_id: cid });
    if (isFollow) events.emit('followRefresh');
    newRouteTo(isFollow ? addressTo('home', { tab: 1 }) : 'collection');
  };

  const [adviser] = adviseDatas ?? [];
  const shown = isAbTest
    ? adviser && (
        <ConsultantBar
          id={cid}
          adviser={adviser}
          actions={actions}
          greeting={chatDataMsg}
          onConsult={gotoClue}
        />
      )
    : bar();
  return (
    <View>
      {shown}
      <BottomSafeSpacer />
      {notice && (
        <FollowNotice
          kind={notice}
          type={collectType}
          onPress={showList}
          onEnd={() => setNotice(null)}
        />
      )}
      {alert}
    </View>
  );
});

const styles = StyleSheet.create({
  special: {
    flex: 1,
    height: 42,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  specialLabel: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.white },
});
