/*
 * Shows a recommended programme with its chance, a way to learn more and a button that puts it
 * into the plan. The plan is shared, so the button's look follows it wherever the change was made.
 * What a tap on the card does depends on an experiment: it opens the programme's page or hands the
 * card to the caller.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { BaseStyle } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronRight, Plus } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { GearPosition } from '../GearPosition';
import type { Plan } from '../Plan';
import type { RecommendDetail } from '../records';
import { SchoolLine } from '../SchoolLine';
import { BubbleWithTimeout } from './BubbleWithTimeout';

/**
 * Passed down unchanged from the answer, so all its cards work on the same plan.
 */
export type CardActions = {
  plan: Plan;
  /**
   * Gets the spot of the tap in page coordinates along with the card. It is also called for a
   * programme already in the plan; the button has no guard of its own.
   */
  onJoinPlan: (card: RecommendDetail, tap: { pageX: number; pageY: number }) => void;
  onPressSuggest: (card: RecommendDetail) => void;
};

type Props = { card: RecommendDetail; hasHint: boolean; actions: CardActions };

/**
 * As an observer it redraws when the plan's list changes, which turns the plus into a tick without
 * new props.
 */
export const RecommendCard = observer(function RecommendCard({ card, hasHint, actions }: Props) {
  // Picks both the link's words and what a tap does, so the two always agree.
  const leadsToPage = useAppStore().abtest.ai_choose_univ === 'b';
  // Ids are compared as text, so 12 and '12' are the same programme. The entry that stands in for
  // the server's after adding counts too.
  const inPlan = actions.plan.has(card.major_id);

  // The click is reported here only when the tap leads to the page; otherwise the caller gets the
  // card and nothing is posted here.
  const open = () => {
    if (!leadsToPage) return actions.onPressSuggest(card);
    postClick(
      EventTypes.ButtonEvent,
      PageNames.AiPickSchoolList,
      { module_name: '进入专业详情页' },
      ClickTypes.MajorDetail,
      { related_id: card.major_id },
    );
    newRouteTo(addressTo('major', { id: card.major_id }));
  };

  // The plan button lies on the card and not in it: screen readers reach no button inside another.
  return (
    <View style={styles.card}>
      <Pressable role="button" onPress={open} style={styles.face}>
        <View style={BaseStyle.row}>
          <View style={styles.names}>
            <SchoolLine name={card.univ_name} qs={card.qs} />
            <Text style={[BaseStyle.f12, styles.programme]}>{card.major_name}</Text>
          </View>
          <GearPosition data={card} />
        </View>
        <View style={styles.more}>
          <Text style={styles.blue}>{leadsToPage ? '查看详情' : '推荐理由'}</Text>
          <ChevronRight size={13} color={colors.brand} />
        </View>
      </Pressable>
      <View style={styles.corner}>
        <Touchable
          hitSlop={8}
          onPress={({ nativeEvent }) => actions.onJoinPlan(card, nativeEvent)}
          style={[styles.join, inPlan && styles.joined]}
        >
          {inPlan ? (
            <SizedPicture source="orv-app/ai/gou.png" width={12} height={9} />
          ) : (
            <Plus size={13} strokeWidth={2.5} color={colors.brand} />
          )}
          <Text style={[styles.blue, inPlan && styles.grey]}>
            {inPlan ? '已加入选校方案' : '加入选校方案'}
          </Text>
        </Touchable>
        {hasHint && <BubbleWithTimeout />}
      </View>
    </View>
  );
});

/**
 * The plan button lies over the face's last row, and the numbers have to match: both are 28 high
 * and both end 10 above the card's bottom, so button and link share one line. The corner is only
 * as wide as the button, which puts the hint bubble, placed at 100% from the left, right beside
 * it.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, borderRadius: radii.m, backgroundColor: colors.page },
  face: { gap: 8, padding: 10 },
  names: { flex: 1, gap: 2, paddingRight: 8 },
  programme: { color: colors.text },
  more: { height: 28, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  blue: { fontSize: 12, lineHeight: 17, color: colors.brand },
  grey: { color: colors.faint },
  corner: { position: 'absolute', left: 10, bottom: 10 },
  join: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  joined: { borderColor: '#EBEDF2', backgroundColor: '#EBEDF2' },
});
