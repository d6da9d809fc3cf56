/*
 * Lays out the scrolling part of the plan page: the synopsis card, the two tabs and the content of
 * the open one. One scroll state, made here, goes to the scroller, to the fixed top and to the
 * comparison table, so they all follow the same sideways position. The open tab lives in the page
 * store, and a switch passes through showTab, which also resets the scroll and posts an event. A
 * plan without entries shows an invitation in place of tabs and content.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { FixedLeftView } from '#/cards/compare/scrolling/FixedLeftView';
import { TableScroller } from '#/cards/compare/scrolling/TableScroller';
import { useReadTableScroll } from '#/cards/compare/scrolling/useReadTableScroll';
import { createAdaptiveStyleSheet, WIDTH } from '#/core/device/layout';
import { TextTabs } from '#/ui/lists/TextTabs';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Button } from '../Button';
import type { ChoiceItem, Id } from '../records';
import type { VisitRecords } from '../useVisitRecords';
import { MajorCompare } from './MajorCompare';
import { COMPARE_TAB, LIST_TAB, type PlanPage, type Tab } from './PlanPage';
import { SchemeList } from './SchemeList';
import { SynopsisCard } from './SynopsisCard';

/**
 * Stands in for the tabs while the plan has no entries. popTo goes back to the conversation
 * already in the stack and drops the screens above it, where a push would pile up a second copy.
 */
function EmptyPlan({ dialogId }: { dialogId: Id }) {
  const navigation = useNavigation();
  const toConversation = () =>
    navigation.dispatch(StackActions.popTo('aipicklist', { id: dialogId }));
  return (
    <View style={styles.empty}>
      <SizedPicture source="orv-app/ai/plan_empty.png" width={WIDTH} height={WIDTH * 1.475} />
      <View style={styles.invitation}>
        <Text style={styles.emptyText}>暂无选校方案，返回加入选校方案</Text>
        <Text style={styles.emptyText}>即可进行专业对比</Text>
        <Button label="开始选校" onPress={toConversation} style={styles.start} />
      </View>
    </View>
  );
}

type Props = { page: PlanPage; records: VisitRecords; onHandleCard: (entry: ChoiceItem) => void };

/** What scrolls: the synopsis and the tabs, which keep their place sideways, and the open tab. */
export const PlanBody = observer(function PlanBody({ page, records, onHandleCard }: Props) {
  const { postAnalyticsData } = records;
  const scroll = useReadTableScroll(records);
  // Resets the scroll along with the tab because both tabs share one scroll state; without it the
  // list would open at the offset the table was left at.
  const showTab = (tab: Tab) => {
    page.showTab(tab);
    scroll.toStart();
    postAnalyticsData({
      button_id: ClickTypes.ToggleTab,
      related_id: tab.id,
      module_name: tab.label,
    });
  };

  // Emptiness is read from the loaded list, not from the synopsis. The chosen tab stays in the
  // store while the plan is empty, so the same tab is open again once an entry arrives.
  const { plan, synopsis, tab } = page;
  const isEmpty = plan.myChoiceList.length === 0;
  return (
    <TableScroller scroll={scroll}>
      <FixedLeftView scrollX={scroll.x} style={styles.top}>
        <SynopsisCard synopsis={synopsis} entries={plan.myChoiceList.length} />
        {!isEmpty && (
          <TextTabs
            names={[LIST_TAB.label, COMPARE_TAB.label]}
            current={tab === LIST_TAB ? 0 : 1}
            onPress={(index) => showTab(index === 0 ? LIST_TAB : COMPARE_TAB)}
            look={styles}
          />
        )}
      </FixedLeftView>
      {isEmpty && <EmptyPlan dialogId={plan.dialogId} />}
      {!isEmpty && tab === LIST_TAB && <SchemeList page={page} onHandleCard={onHandleCard} />}
      {!isEmpty && tab === COMPARE_TAB && (
        <MajorCompare page={page} scroll={scroll} post={postAnalyticsData} />
      )}
    </TableScroller>
  );
});

/**
 * The whole sheet is also handed to TextTabs as its look, so names such as currentTab and
 * currentName matter even though no element here uses them. Two tabs of 48% leave a gap of 4%
 * between them.
 */
const styles = createAdaptiveStyleSheet({
  top: { width: 375, paddingTop: 6, paddingHorizontal: 15 },
  tabs: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 12 },
  tab: {
    width: '48%',
    height: 38,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  currentTab: { backgroundColor: colors.brand },
  name: { fontSize: 15, lineHeight: 21, color: colors.title },
  currentName: { fontWeight: '700', color: colors.white },
  empty: { marginTop: 30 },
  invitation: { position: 'absolute', left: 0, right: 0, bottom: 110, alignItems: 'center' },
  emptyText: { fontSize: 14, lineHeight: 22, color: colors.faint },
  start: { width: 160, marginTop: 18 },
});
