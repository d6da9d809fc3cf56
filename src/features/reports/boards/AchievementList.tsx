/*
 * Shows a paged list of university boards that can be narrowed by province and by level. The
 * filters in force belong to `useBoardList`, which starts from the route's parameters. Both tabs
 * share one drop-down, and `tabs.current` picks the panel inside it. A confirmed panel sends its
 * ids through `confirm` to `filter`, and the labels of the tabs are worked out from the resulting
 * filters.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { AchievementItem, type BoardListItem } from '#/cards/reports/AchievementItem';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT_HEADER } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { OptionCollege } from '#/filters/listFilterTables';
import { ChipGrid, PROVINCES_HEIGHT } from '#/filters/panels/ticks/ChipGrid';
import { TickList } from '#/filters/panels/ticks/TickList';
import { knownLabel } from '#/filters/panels/ticks/ticks';
import type { FilterOption } from '#/filters/types';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { useFilterTabs } from '#/ui/dialogs/useFilterTabs';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { colors } from '#/ui/theme';
import { type BoardFilters, useBoardList } from './useBoardList';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    achievementlist: BoardFilters;
  }
}

const PAGE = PageNames.AchievementList;
/** The levels at home. */
const RankList = OptionCollege.slice(0, 3);
const TABS_HEIGHT = 52.5;
/**
 * The drop-down and its mask both start here, right below the tabs. The row of tabs takes its
 * height from the same constant, so a change there moves all three together.
 */
const PANEL_TOP = HEIGHT_HEADER + TABS_HEIGHT;
/**
 * Kept outside the component so that both tabs get the same object on each render; `flex: 1` gives
 * each half of the row.
 */
const LOOK = { cell: { flex: 1 } };

/**
 * A function, so that the prefix of the link is asked for when the page renders and not when the
 * module loads.
 */
const shareParams = () => ({
  shareTitle: 'Orvane留学-国内高校留学战绩榜',
  shareText: '详细展示国内各大高校的留学录取院校榜单、案例详情展示、经验分享，助力实现你的留学梦想',
  shareIcon: contentUrl('assets/achievement.png'),
  shareLink: `${ShareUrlPrefix()}/achievement`,
});

/** The results boards of all Chinese universities. */
export function AchievementList({ route: { params } }: ScreenProps<'achievementlist'>) {
  // The visit carries the level that the page was opened with, not one that is chosen later in the
  // panel.
  const record = useVisit(PAGE, { f_related_id: params.college_rank });
  const { list, filters, filter } = useBoardList(params);
  // Until the provinces arrive, or if they fail, the empty list keeps the label and the panel
  // working.
  const provinces =
    useAnswer('provinces', () => api.getProvincce<FilterOption[]>(), {
      mayBeEmpty: true,
      onFail: toast.error,
    }).data ?? [];
  const menu = useDropDown();
  const tabs = useFilterTabs(menu);

  const open = ({ id }: BoardListItem) => {
    record(ClickTypes.Achievement, { related_id: id });
    newRouteTo(addressTo('achievement', { id }));
  };
  // Builds the handler for one field: `confirm('province_id')` called with '3' passes `{
  // province_id: '3' }` to `filter`, then closes the menu.
  const confirm = (field: keyof BoardFilters) => (ids: string) => {
    filter({ [field]: ids });
    menu.close();
  };

  // Any `tabs.current` other than 0 shows the levels, so a third tab would need a branch of its
  // own.
  return (
    <Page
      header={<HeaderV2 title="本科战绩榜" pageInfo={{ page: PAGE }} shareOption={shareParams()} />}
    >
      <View style={styles.tabs}>
        <FilterTab
          {...tabs.tab(0)}
          title="院校省份"
          name={knownLabel('院校省份', provinces, filters.province_id)}
          look={LOOK}
        />
        <FilterTab
          {...tabs.tab(1)}
          title="院校层次"
          name={knownLabel('院校层次', RankList, filters.college_rank)}
          look={LOOK}
        />
      </View>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderItem={({ item }) => <AchievementItem data={item} onPress={() => open(item)} />}
        onEndReachedThreshold={0.5}
      />
      <DropDownMenu menu={menu} translateY={PANEL_TOP} maskStyle={styles.mask}>
        {tabs.current === 0 ? (
          <ChipGrid
            height={PROVINCES_HEIGHT}
            options={provinces}
            ids={filters.province_id}
            onConfirm={confirm('province_id')}
          />
        ) : (
          <TickList
            options={RankList}
            ids={filters.college_rank}
            onConfirm={confirm('college_rank')}
          />
        )}
      </DropDownMenu>
    </Page>
  );
}

/**
 * `zIndex` lifts the tabs over the list and the drop-down, which come later in the page and would
 * otherwise be drawn above them. The mask begins at `PANEL_TOP` and leaves header and tabs
 * uncovered.
 */
const styles = StyleSheet.create({
  tabs: {
    zIndex: 10,
    height: TABS_HEIGHT,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  mask: { top: PANEL_TOP },
});
