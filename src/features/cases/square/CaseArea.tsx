/*
 * Draws the sticky tab bar of the case square and, under it, what the model's state allows: the
 * lock, a waiting view or the pages of cases. Presses on tabs and chips change the model first and
 * then bring the page to its pin. The model, the scroll, the guide's targets and the `slides` flag
 * belong to the screen; this component uses them and hands them on to the pages.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserStore } from '#/core/state/useStores';
import { RECOMMEND, SAME_SCHOOL } from '#/navigation/caseSquareTab';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { StickyHeader } from '#/ui/scroll/StickyHeader';
import { CasePages } from './CasePages';
import { type CaseModelEntry, hasWeekRow } from './caseModels';
import { LockedCases } from './LockedCases';
import { looseBarHeight, ModelBar, PINNED_BAR } from './ModelBar';
import { openBoardSettings } from './openBoardSettings';
import { Subfilters } from './Subfilters';
import { Waiting } from './Waiting';

/** Time for the pager to reach a tapped tab. */
const AFTER_TAP = 500;

type Props = ComponentProps<typeof CasePages> & { post: PostRecord };

/** The tabs, and under them the lists or what keeps the student from them. */
export const CaseArea = observer(function CaseArea({ post, ...pages }: Props) {
  const { model, scroll, targets, slides } = pages;
  const { caseInfo } = useUserStore();
  const { tab, hasBoard, isLocked, boardStatus } = model;

  const onModelClick = ({ key, name, click }: CaseModelEntry) => {
    // While locked, a tab leads to the board settings; the tab doesn't change and no click is
    // posted.
    if (isLocked) return openBoardSettings();
    // Must be set before `setTab`, because the pager reads it when the new index reaches it.
    // Pressing the current tab sets false: no change of index would follow to use up a true, and a
    // later jump would slide.
    slides.current = key !== tab;
    model.setTab(key);
    const college = key === SAME_SCHOOL ? caseInfo.sameschool_case?.college_name : '';
    post({ button_id: click, related_id: name, module_name: college ?? '' });
    scroll.later(AFTER_TAP, scroll.scrollToPin);
  };
  const onChip = (key: string) => {
    void model.chooseSubfilter(key);
    scroll.scrollToPin();
  };

  const cases = () => {
    // The lock is asked about before the status, so an answer that arrived well but brought no
    // board still shows the lock.
    if (isLocked) return <LockedCases />;
    if (boardStatus === 'success') return <CasePages {...pages} />;
    return (
      <View style={styles.waiting}>
        <Waiting status={boardStatus} onRefresh={model.load} />
      </View>
    );
  };

  const weekRow = hasWeekRow(caseInfo, hasBoard);
  // The sticky header keeps this height even while the bar in it shrinks to 52. The content below
  // is then drawn higher by the difference: 39 with a week row (52 - 91), 24 without one (52 -
  // 76).
  const barRoom = looseBarHeight(weekRow);
  const sticky = { scrollY: scroll.scrollY, offsetY: scroll.pinAt, endOffsetY: 100_000_000 };
  return (
    <>
      <StickyHeader {...sticky} style={[styles.bar, { height: barRoom }]}>
        <ModelBar
          models={model.models}
          current={tab}
          isPinned={scroll.isPinned}
          hasWeekRow={weekRow}
          guideTarget={targets.tab}
          onPress={onModelClick}
        />
      </StickyHeader>
      {/* Moves up to the pinned bar without making the page shorter, which could let the bar go again. */}
      <View style={{ top: scroll.isPinned ? PINNED_BAR - barRoom : 0 }}>
        {tab === RECOMMEND && hasBoard && caseInfo.subfilter.length > 0 && (
          <StickyHeader {...sticky}>
            <Subfilters chips={caseInfo.subfilter} current={model.subfilter} onPress={onChip} />
          </StickyHeader>
        )}
        <View style={styles.cases}>{cases()}</View>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  bar: { zIndex: 1, pointerEvents: 'box-none' },
  cases: { alignItems: 'center' },
  waiting: { alignSelf: 'stretch', marginHorizontal: 15 },
});
