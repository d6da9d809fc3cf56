/*
 * Draws one update in one of three ways. In the feed of a student who follows something, it shows
 * the time; for a recommendation it shows how many users joined, and a join button; on the
 * subject's own page the head can't be pressed. The card changes no data itself: it hands the item
 * to `onFollow` or `changeShadow` and records the presses through `post`.
 */
import { useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import type { FeedItem } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { ChevronDown } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { CardBody } from '../cards/CardBody';
import { JoinButton } from '../JoinButton';
import { SubjectLogo } from '../SubjectLogo';
import { messageName, subjectOf } from '../subject';

export type CardHost = {
  /** The feed, or the page of the update's own subject. */
  type: 'list' | 'detail';
  /** The student follows something; else these are recommendations. */
  isPermission: boolean;
  selectId?: number;
  /**
   * Gets the arrow's height in the window, which is where the menu is to open. Without it the card
   * has no arrow.
   */
  changeShadow?: (pageY: number, item: FeedItem) => void;
  onFollow?: (item: FeedItem) => void;
};

type Props = CardHost & { data: FeedItem; post: PostRecord };

/** One update: whom it is about, and what it says. */
export function DynamicCard({
  data,
  type,
  isPermission,
  selectId,
  changeShadow,
  onFollow,
  post,
}: Props) {
  const isFeed = type === 'list';
  const isRecommended = isFeed && !isPermission;
  // Points at the plain view around the icon. Its `collapsable={false}` matters: Android may
  // otherwise flatten a view that draws nothing, and there would be nothing to measure.
  const arrow = useRef<HostInstance>(null);
  const toggle = usePressGuard(() => onFollow?.(data), 1000, 'run');

  const openHomepage = () => {
    const about = subjectOf(data);
    newRouteTo(addressTo('followdetail', about));
    // The address takes the subject, but the record takes the id of the update that was pressed.
    post({
      button_id: ClickTypes.FollowDetail,
      related_id: data.id,
      module_name: messageName(data.feeds_type, about.id),
    });
  };
  const openMenu = () => {
    post({ button_id: ClickTypes.DropArrow, module_name: '下拉箭头', related_id: data.id });
    // Measured at the press and not at layout, since scrolling moves the card. The answer comes in
    // a callback, so the menu opens a little after the record is sent.
    arrow.current?.measureInWindow((_x, y) => changeShadow?.(y, data));
  };

  // Shared by both heads, so that the pressable one and the plain one look the same.
  const who = (
    <>
      <SubjectLogo uri={data.logo} size={36} type={data.feeds_type} />
      <PlainView style={styles.words}>
        <PlainText numberOfLines={2} style={styles.name}>
          {data.name}
        </PlainText>
        <PlainText style={styles.note}>
          {isRecommended ? `${data.count ?? 0}个用户已加入选校清单` : data.create_time}
        </PlainText>
      </PlainView>
    </>
  );
  return (
    <PlainView style={styles.card}>
      <PlainView style={styles.head}>
        {isFeed ? (
          <Touchable activeOpacity={0.7} onPress={openHomepage} style={styles.who}>
            {who}
          </Touchable>
        ) : (
          <PlainView style={styles.who}>{who}</PlainView>
        )}
        {isRecommended && <JoinButton isJoined={isSet(data.is_focus)} onPress={toggle} />}
        {isPermission && changeShadow && (
          <Touchable aria-label="更多操作" onPress={openMenu} style={styles.menu}>
            <View ref={arrow} collapsable={false}>
              <ChevronDown size={18} color={colors.faint} />
            </View>
          </Touchable>
        )}
      </PlainView>
      <CardBody info={data} postAnalyticsData={post} selectId={selectId} />
    </PlainView>
  );
}

/**
 * The padding of `menu` makes a small icon easy to hit: 13 + 18 + 5 is 36 points wide, and 9 + 18
 * + 9 is 36 high. The negative margin lets that area reach past the row's right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingVertical: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, gap: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  note: { fontSize: 11, lineHeight: 16, color: colors.faint },
  menu: { marginRight: -10, paddingVertical: 9, paddingLeft: 13, paddingRight: 5 },
});
