import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { adaptW, createAdaptiveStyleSheet, HEIGHT } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { CLOSE_GLOBAL_MODAL_EVENT } from '#/core/touchDiagnostics';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronRight, X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Button } from '../Button';
import { GearPosition } from '../GearPosition';
import type { Plan } from '../Plan';
import type { Id, RecommendDetail } from '../records';
import { usePlanButton } from '../usePlanButton';
import { ReasonBody } from './ReasonBody';
import type { ReasonSheet } from './ReasonSheet';

const Head = ({ card, onPress }: { card: RecommendDetail; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.head}>
    <SizedPicture
      source={card.collegg_logo}
      width={adaptW(36)}
      contentFit="contain"
      style={styles.logo}
    />
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.school}>
        {card.univ_name}
      </Text>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.programme}>
          {card.major_name}
        </Text>
        <View style={styles.chip}>
          <Text style={styles.chipText}>详情</Text>
          <ChevronRight size={11} color={colors.white} />
        </View>
      </View>
    </View>
    <GearPosition data={card} />
  </Touchable>
);

type Props = {
  sheet: ReasonSheet;
  plan: Plan;
  /** The screen under it: the conversation or the plan. */
  type: 'list' | 'detail';
};

/** Why a programme was recommended, how its applicants fared, and the way into the plan. */
export const ExplainModal = observer(function ExplainModal({ sheet, plan, type }: Props) {
  const { isOpen, shown, dismiss, hide } = sheet;
  useModalLock('ai-reason', isOpen);
  useEffect(() => (isOpen ? events.on(CLOSE_GLOBAL_MODAL_EVENT, hide) : undefined), [isOpen, hide]);
  useFocusEffect(
    useCallback(() => {
      void sheet.reopen();
      return sheet.hide;
    }, [sheet]),
  );

  const planButton = usePlanButton(plan, () => {
    hide();
    if (type === 'list') newRouteTo(addressTo('aipickdetail', { id: plan.dialogId }));
  });
  if (!shown) return null;

  const { card } = shown;
  const isAdded = plan.has(card.major_id);
  const toDetail = () => {
    hide();
    newRouteTo(addressTo('major', { id: card.major_id }));
    postClick(
      EventTypes.ButtonEvent,
      type === 'list' ? PageNames.AiPickSchoolList : PageNames.AiPickSchoolDetail,
      { module_name: '进入专业详情页' },
      ClickTypes.MajorDetail,
      { related_id: card.major_id },
    );
  };
  const toCase = (id: Id) => {
    hide();
    newRouteTo(addressTo('case', { id }));
  };

  return (
    <>
      <Layer isOpen={isOpen} motion="rise" onBackdrop={dismiss} onBack={dismiss}>
        <Touchable aria-label="关闭" onPress={dismiss} style={styles.close}>
          <X size={28} color={colors.white} />
        </Touchable>
        <View key={card.major_id} style={[styles.sheet, { height: HEIGHT * 0.8 }]}>
          <LinearGradient colors={['#1A56D6', '#4C90FF', colors.page]} style={styles.sky} />
          <Head card={card} onPress={toDetail} />
          <Button
            label={isAdded ? '已加入选校方案' : '加入选校方案'}
            size={14}
            icon={
              isAdded ? (
                <SizedPicture source="orv-app/ai/gou.png" width={12} height={9} />
              ) : (
                <SizedPicture source="orv-app/ai/add.png" width={16} />
              )
            }
            onPress={() => planButton.addToMyChoice(card)}
            style={styles.planButton}
          />
          <ReasonBody shown={shown} onCase={toCase} onRetry={() => void sheet.retry()} />
          <BottomSafeSpacer backgroundColor={colors.page} />
        </View>
      </Layer>
      {planButton.dialogs}
    </>
  );
});

const styles = createAdaptiveStyleSheet({
  close: { alignSelf: 'flex-end', padding: 8 },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.page,
  },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 260 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, paddingTop: 18 },
  logo: { borderRadius: radii.s, backgroundColor: colors.white },
  names: { flex: 1, gap: 2 },
  school: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  programme: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.white },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 6,
    paddingRight: 2,
    borderRadius: 8,
    backgroundColor: '#FFFFFF33',
  },
  chipText: { fontSize: 10, lineHeight: 16, color: colors.white },
  planButton: {
    height: 36,
    marginHorizontal: 14,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: '#FFFFFF26',
  },
});
