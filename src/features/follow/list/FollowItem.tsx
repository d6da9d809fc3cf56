/*
 * Draws one row of a follow list: logo, both names, follow button and up to three small tags. A
 * tap on the card posts a record and opens the homepage, while a tap on the button only hands the
 * item back through `onPress`. The row keeps no state of its own, so the button turns when the
 * list passes a new item.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { TouchableCard } from '#/cards/TouchableCard';
import { texts } from '#/cards/texts';
import { PD_14 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { FollowButton } from '#/ui/detail/FollowButton';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { Newspaper, UsersRound } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { colors } from '#/ui/theme';
import { RISE } from '../cards/cardStyles';
import { MarkedText } from '../MarkedText';
import { SubjectLogo } from '../SubjectLogo';
import { messageName } from '../subject';
import { type FollowTarget, UpdateType } from './FollowTarget';

type Props = {
  item: FollowTarget;
  /**
   * Gets the item as it was drawn, so its `isFollow` tells the handler which way to go.
   */
  onPress: (item: FollowTarget) => void;
  postAnalyticsData: PostRecord;
};

/**
 * `memo` skips a row whose item, handler and recorder are the same references as before. An edit
 * must therefore replace the changed row with a new object, as `withFollowState` does; a row
 * changed in place would not be redrawn.
 */
export const FollowItem = memo(function FollowItem({ item, onPress, postAnalyticsData }: Props) {
  // A missing or zero count leaves its tag out, as the comparison gives `false` and not a bare 0.
  // A `recent` of type 1 with count 3 reads 今日更新3 条.
  const { id, type, name, newsNum, followNum, rencentUpdate: recent } = item;
  const open = () => {
    postAnalyticsData({
      button_id: ClickTypes.FollowDetail,
      related_id: id,
      module_name: messageName(type, id),
    });
    // The type has to travel with the id: 12 as a school and 12 as a programme are different
    // subjects.
    newRouteTo(addressTo('followdetail', { id, name, type }));
  };

  return (
    <TouchableCard onPress={open} style={styles.row}>
      <SubjectLogo uri={item.logo} size={56} type={type} />
      <PlainView style={styles.body}>
        <PlainView style={styles.head}>
          <PlainView style={styles.names}>
            <PlainText numberOfLines={1} style={texts.title}>
              {name}
            </PlainText>
            <PlainText numberOfLines={1} style={texts.note}>
              {item.ename}
            </PlainText>
          </PlainView>
          <FollowButton isFollow={item.isFollow} onPress={() => onPress(item)} />
        </PlainView>
        <PlainView style={styles.tags}>
          {Number(newsNum) > 0 && <MarkedText icon={Newspaper} text={`${newsNum}条动态`} />}
          {Number(followNum) > 0 && (
            <MarkedText icon={UsersRound} text={`${followNum}个用户关注`} />
          )}
          {recent?.type != null && (
            <PlainText style={[texts.note, styles.recent]}>
              {UpdateType[recent.type]}更新{recent.count} 条
            </PlainText>
          )}
        </PlainView>
      </PlainView>
    </TouchableCard>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: PD_14,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  body: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, gap: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 2 },
  recent: { color: RISE },
});
