/*
 * Holds the pieces that the square's pages show around or instead of their cases: a notice for an
 * empty tab, a head above recommendations, and a hint above the school list. The two notices share
 * one picture and read the stores themselves, so they follow a change there without new props. The
 * head and the hint take fixed heights from the same constants that the page heights are reckoned
 * with.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { type CaseSquareTab, DREAM_SCHOOL, SAME_SCHOOL } from '#/navigation/caseSquareTab';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ArrowLink } from '#/ui/detail/ArrowLink';
import { CircleQuestionMark } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { art } from './art';
import { FOCUS_HEAD, HINT, ROW_GAP } from './heights';
import { openBoardSettings } from './openBoardSettings';

const NO_SCHOOL_LIST = '选校清单暂无学校/专业';

const EmptyPicture = () => (
  <SizedPicture source="harmony/empty_new.png" width={260} height={166.4} />
);

/** Its line goes by the current tab, whichever page it lies on. */
export const SquareEmpty = observer(function SquareEmpty({ tab }: { tab: CaseSquareTab }) {
  // No entry for the tab means that the student hasn't told enough to look for cases; an entry
  // with a count of 0 is still an entry and gets the general line.
  const isUntold = !useUserStore().caseInfo[tab];
  return (
    <View style={styles.empty}>
      <EmptyPicture />
      {isUntold && tab === SAME_SCHOOL ? (
        <Text style={styles.line}>
          暂未填写本科学校，点击“
          <Text role="link" onPress={openBoardSettings} style={[styles.line, BaseStyle.baseColor]}>
            去填写
          </Text>
          ”
        </Text>
      ) : (
        <Text style={styles.line}>
          {isUntold && tab === DREAM_SCHOOL ? NO_SCHOOL_LIST : '暂无相关案例'}
        </Text>
      )}
    </View>
  );
});

/** Above what is recommended for an empty school list. */
export const SquareFocusEmpty = observer(function SquareFocusEmpty() {
  // In review mode the divider that announces recommendations is left out. The head keeps its full
  // height all the same, so the reckoned page height still holds.
  const { isReview } = useAppStore();
  return (
    <View style={styles.focusHead}>
      <EmptyPicture />
      <Text style={[styles.line, styles.closer]}>{NO_SCHOOL_LIST}</Text>
      {!isReview && (
        <View style={styles.divider}>
          <SizedPicture source={art('rec_line_left')} width={64} height={1} />
          <Text style={styles.offer}>为您推荐</Text>
          <SizedPicture source={art('rec_line_right')} width={64} height={1} />
        </View>
      )}
    </View>
  );
});

/**
 * The text is cut at two lines because the height is fixed: 2 * 15 and the padding of 8 make 38 of
 * the 40 in HINT.
 */
export const SchoolListHint = () => (
  <View style={styles.hint}>
    <CircleQuestionMark size={13} color={colors.faint} />
    <Text numberOfLines={2} style={styles.hintText}>
      该板块基于选校清单信息，向您推荐您关注的学校和专业的相关案例
    </Text>
    <Touchable hitSlop={8} onPress={() => newRouteTo('me')} style={styles.change}>
      <ArrowLink label="更改我的选校" />
    </Touchable>
  </View>
);

/**
 * `focusHead` and `hint` must keep the heights from heights.ts, or the reckoned page would no
 * longer match what is drawn. The head's parts take about 166.4 - 10 + 18 + 24 + 20 = 218.4 of its
 * 230, so a taller picture or a further line soon outgrows it. `empty` has no fixed height.
 */
const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    marginTop: ROW_GAP,
    paddingTop: 28,
    paddingBottom: 48,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  line: { fontSize: 13, lineHeight: 18, color: colors.faint },
  focusHead: { height: FOCUS_HEAD, alignItems: 'center' },
  closer: { marginTop: -10 },
  divider: { ...BaseStyle.row, gap: 10, marginTop: 24 },
  offer: { fontSize: 14, lineHeight: 20, color: colors.title },
  hint: { ...BaseStyle.row, gap: 5, height: HINT, paddingTop: 8 },
  hintText: { flex: 1, fontSize: 11, lineHeight: 15, color: colors.faint },
  change: { marginLeft: 16 },
});
