/*
 * Lists a university's programmes, with a search field, a filter panel, chips for earlier choices
 * and a consultant's footer. The full list is loaded once, and the rows shown come from it through
 * the chosen classes and the settled keyword. Once classes are chosen, a second, paged list of
 * similar programmes comes from the server. Choices change in two ways, by confirming the panel or
 * by tapping a chip, and both go through useClassFilter; confirming also starts the lists afresh.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import { PD_14 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { matchingRows } from '#/filters/count/countRows';
import { SelectClassV2 } from '#/filters/panels/majors/SelectClassV2';
import { AnimatedDropDown } from '#/filters/titles/AnimatedDropDown';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { Search } from '#/ui/icons';
import { usePagedList } from '#/ui/lists/usePagedList';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useDebounce } from '#/ui/scroll/useDebounce';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { ConsultFooter } from './ConsultFooter';
import { hasChoice, similarClasses, titleOf } from './classChoice';
import { SchoolMajorHistoryChips } from './SchoolMajorHistoryChips';
import { SchoolMajorListBody } from './SchoolMajorListBody';
import { useClassFilter } from './useClassFilter';

/**
 * Merges this screen's parameters into the shared RouteParams, which is what types `route.params`
 * below.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    schoolmajorlist: {
      id?: string;
      name?: string;
      /** The university's consultant, as JSON. */
      adviserData?: string;
    };
  }
}

const FIELD = 34;
/**
 * The field and the padding above and below it. The menu and its mask use the same value, so that
 * they begin right under the search line.
 */
const SEARCH_LINE = FIELD + 2 * PD_14;

/**
 * Stands outside the component, so useAnswer gets the same function on each render.
 */
const loadProgrammes = (id: Id) => api.getUnivAllMajorV3<{ list?: MajorListRow[] | null }>(id);

/** All programmes of one university. They are loaded once and filtered on the device. */
export function SchoolMajorList({ route }: ScreenProps<'schoolmajorlist'>) {
  const { id, name, adviserData } = route.params;
  const { postAnalyticsData } = usePostAnalysisData(PageNames.SchoolMajorList);
  // useCallback is needed here: with a new function on each render the effect would run again each
  // time, and its cleanup would post a browsing time for every keystroke.
  useFocusEffect(
    useCallback(() => {
      const shownAt = clock.now();
      postAnalyticsData({ type: EventTypes.PageEvent });
      // Runs when the screen loses focus as well as when it goes away. Coming back starts a new
      // measurement, since shownAt is taken anew.
      return () => {
        const browsing_time = clock.secondsSince(shownAt);
        postAnalyticsData({ type: EventTypes.ScrollEvent, browsing_time });
        postAnalyticsData({ button_id: ClickTypes.BackBtn });
      };
    }, [postAnalyticsData]),
  );

  const { status, data, reload } = useAnswer(id, loadProgrammes, { spinsAgain: true });
  // Empty until the answer is there, so the filtering below needs no check for null.
  const list = data?.list ?? [];
  const menu = useDropDown();
  const { groups, choice, history, choose, tapChip } = useClassFilter(menu.isShown);
  const [keyword, setKeyword] = useState('');
  const [settledWord, setSettledWord] = useState('');
  // The field follows `keyword` at once, while the rows follow settledWord, which takes over after
  // 300 ms without typing. The list is thus not filtered for each letter.
  useDebounce(() => setSettledWord(keyword), 300, [keyword]);
  // Worked out on the device from the loaded list. The panel's count is the length of this result.
  const own = matchingRows(list, { ...choice, keyword: settledWord });

  // One empty object for the life of the screen. Written inline it would be a new one on each
  // render for the panel.
  const [previous] = useState({});
  // Each confirmed choice gets a new list, which begins at its top.
  const [confirmed, setConfirmed] = useState(0);
  const hasFilter = hasChoice(choice);
  const major_clss = similarClasses(choice, groups);
  // Without a choice the key is null, and the body gets null in place of this list. `confirmed` is
  // part of the key, so confirming the same classes again still makes a new key.
  const similar = usePagedList<MajorListRow>(
    hasFilter ? [major_clss, settledWord, confirmed] : null,
    (page) => api.getAllMajorV2Likeness({ schoolid: id, major_clss, page, per_page: 10 }),
    { quiet: true },
  );

  // The button is the same for both ways of filtering; module_name tells the panel from the
  // history chips.
  const recordFilter = (module_name: string) =>
    postAnalyticsData({ button_id: ClickTypes.Filter, module_name });

  const isLoaded = status === 'success';
  // The title stays empty until the programmes are loaded. `key={confirmed}` on the body remounts
  // it after a confirmed choice, which is what brings it back to its top.
  return (
    <Page
      header={<HeaderV2 left title={isLoaded ? name : ''} hiddenRight={!isLoaded} />}
      status={status}
      onRefresh={reload}
    >
      <View style={styles.body}>
        <View style={styles.searchLine}>
          <View style={styles.field}>
            <Search size={16} color={colors.faint} />
            <TextInput
              value={keyword}
              onChangeText={setKeyword}
              onFocus={() => postAnalyticsData({ button_id: ClickTypes.Search })}
              placeholder="请输入想搜索的目标专业"
              returnKeyType="search"
              style={styles.input}
            />
          </View>
          <AnimatedDropDown
            type={2}
            index={0}
            curTab={0}
            title="筛选"
            name={titleOf(choice)}
            show={menu.isShown}
            onPress={menu.changePopup}
            style={styles.title}
          />
        </View>
        <SchoolMajorListBody
          key={confirmed}
          own={own}
          similar={hasFilter ? similar : null}
          postAnalyticsData={postAnalyticsData}
        >
          {history.length > 0 ? (
            <SchoolMajorHistoryChips
              datas={history}
              choice={choice}
              onPress={(chip) => {
                // A chip changes the choice but leaves `confirmed` alone, so the body stays
                // mounted, unlike after the panel's confirmation.
                tapChip(chip);
                recordFilter('专业列表历史筛选');
              }}
            />
          ) : undefined}
        </SchoolMajorListBody>
        <ConsultFooter id={id} adviserData={adviserData} postAnalyticsData={postAnalyticsData} />
        <BottomSafeSpacer />
        <DropDownMenu menu={menu} translateY={SEARCH_LINE} maskStyle={styles.mask}>
          <SelectClassV2
            majorList={groups}
            major_first_cate={choice.major_first_cate}
            major_cate_ids={choice.major_cate_ids}
            query={{ ...choice, list, keyword }}
            count={own.length}
            typeName="专业"
            newTypeName="专业列表"
            previous={previous}
            onConfirm={(next, chips) => {
              // The choice and the counter are set in the same handler, so React applies both
              // together and the remounted body already has the new rows. The keyboard is
              // dismissed because the search field may still have the focus.
              choose(next, chips);
              setConfirmed(confirmed + 1);
              menu.close();
              Keyboard.dismiss();
              recordFilter('专业列表筛选');
            }}
          />
        </DropDownMenu>
      </View>
    </Page>
  );
}

/**
 * The body clips what lies outside it, such as a menu that is moved up. `minWidth: 0` lets the
 * input shrink beside the icon, and `padding: 0` removes the padding Android gives inputs, which
 * would crowd the text at this height.
 */
const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  searchLine: { flexDirection: 'row', gap: PD_14, height: SEARCH_LINE, padding: PD_14 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: radii.pill,
    backgroundColor: '#F4F5F7',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: FIELD,
    padding: 0,
    fontSize: 14,
    color: colors.title,
  },
  title: { flexGrow: 0 },
  mask: { top: SEARCH_LINE },
});
