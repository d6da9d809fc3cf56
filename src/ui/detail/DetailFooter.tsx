import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/events';
import { IS_DEBUG } from '#/core/globals';
import { stores } from '#/core/stores';
import { useAppStore, useUserStore } from '#/core/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { CollectionType } from './CollectionType';
import { ConsultButtons } from './ConsultButtons';
import { consultActions } from './consultActions';
import { FollowIcon } from './FollowIcon';
import { FollowNotice } from './FollowNotice';
import { FooterBar } from './FooterBar';
import { type BoothAdviser, FooterConsultantAB } from './FooterConsultantAB';
import { FooterIcon } from './FooterIcon';
import { isFollowType } from './followRules';
import { type FooterPage, footerRecord } from './footerRecord';
import { shouldShowOnlineConsult } from './shouldShowOnlineConsult';
import { useFollowButton } from './useFollowButton';
import type { ShownItem } from './useFollowStatus';

declare module '#/core/events' {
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

/** Stands for whoever is on duty. */
const ANY_ADVISER = 16800;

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

  const { call, chat, bookExpert, joinGroup } = consultActions(collectType, record);
  const consult = (
    <ConsultButtons
      mark={IS_DEBUG() ? String(cid) : ''}
      onCall={call}
      onChat={() => chat(chatDataMsg)}
    />
  );
  const isB = useAppStore().abtest.adviser_seek === 'b';

  const barWith = (adviser: BoothAdviser) =>
    adviser.id === ANY_ADVISER || shouldShowOnlineConsult() ? (
      <FooterBar>{consult}</FooterBar>
    ) : (
      <FooterConsultantAB
        data={adviser}
        version={isB ? 'b' : 'a'}
        handleGoAdviser={() => gotoClue(true)}
        handleLeftAction={isB ? bookExpert : call}
        handleGoClue={() => gotoClue(false)}
      />
    );
  const bar = () => (
    <FooterBar>
      {chatInfo?.isShow && (
        <FooterIcon
          icon="orv-app/ai/wchat.png"
          label="留学群"
          onPress={() => joinGroup(chatInfo.country_id)}
        />
      )}
      <FollowIcon type={collectType} isFollowed={isFollowed} onPress={() => likeIt()} />
      {special ? (
        <Touchable onPress={onPress} style={styles.special}>
          <Text style={styles.specialLabel}>{special}</Text>
        </Touchable>
      ) : (
        consult
      )}
    </FooterBar>
  );

  const showList = () => {
    const isFollow = isFollowType(collectType);
    const click = isFollow ? ClickTypes.FollowDetail : ClickTypes.Collection;
    record(click, { module_name: 'footerbar', related_id: cid });
    if (isFollow) events.emit('followRefresh');
    newRouteTo(isFollow ? 'home?tab=1' : 'collection');
  };

  const [adviser] = adviseDatas ?? [];
  const shown = isAbTest ? adviser && barWith(adviser) : bar();
  return (
    <View>
      {shown}
      {shown && <BottomSafeSpacer />}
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
