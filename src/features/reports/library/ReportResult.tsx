/*
 * Shows the reports that match a searched word or a university, under a plain header with a search
 * box. The route gives the word and the university, and `useReportList` adds the two filters and
 * loads the rows. The tabs and the drop-down share one `menu`, so a tab opens the panel that
 * `ReportPanels` then closes on confirming. Each new query mounts a new list, which therefore
 * begins at the top.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { BaseStyle, HEIGHT_HEADER } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { useFilterTabs } from '#/ui/dialogs/useFilterTabs';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { Search } from '#/ui/icons';
import { PagedList } from '#/ui/lists/PagedList';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ReportPanels, ReportTabs } from './ReportFilters';
import { REPORT_ROWS } from './ReportItemNew';
import { PLACEHOLDER } from './searchTexts';
import { useReportList } from './useReportList';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /**
     * Both may be missing. A picked university comes with its name as `keyword` and its id as
     * `univ_id`, a typed word with an empty id.
     */
    reportresult: { keyword?: string; univ_id?: string };
  }
}

/**
 * Used for the height of the tab row and, through `PANEL_TOP`, for the place of the panel, so the
 * two move together.
 */
const TABS_HEIGHT = 55;
/**
 * The panel and its mask begin right below the tabs, at the header's height plus 55. The tabs thus
 * stay uncovered while the menu is open.
 */
const PANEL_TOP = HEIGHT_HEADER + TABS_HEIGHT;

/** The reports for a searched word or university. */
export function ReportResult({ route }: ScreenProps<'reportresult'>) {
  const { keyword = '', univ_id = '' } = route.params;
  const record = useVisit(PageNames.Reportlist, { f_related_id: univ_id });
  // No city is passed on, so the area filter starts unset here, unlike in the library, whose
  // params may name one.
  const reports = useReportList({ keyword, univ_id });
  // The menu has to exist first, because `useFilterTabs` works on it.
  const menu = useDropDown();
  const tabs = useFilterTabs(menu);
  const goBack = useGoBack();

  // The word goes back to the search screen, so the user can edit it and needn't type it again.
  const search = () => {
    record(ClickTypes.Search);
    newRouteTo(addressTo('reportsearch', { keyword }), false);
  };

  // With no word the box shows the placeholder in the faint colour. The back button and the cancel
  // button do the same thing.
  const header = (
    <HeaderFrame barStyle="dark-content">
      <HeaderButton label="返回" onPress={goBack}>
        <HeaderIcon name="back" isDark size={25} />
      </HeaderButton>
      <Touchable onPress={search} style={styles.box}>
        <Search size={16} color={colors.faint} />
        <Text numberOfLines={1} style={[styles.word, !keyword && styles.placeholder]}>
          {keyword || PLACEHOLDER}
        </Text>
      </Touchable>
      <HeaderButton label="取消" onPress={goBack}>
        <Text style={styles.cancel}>取消</Text>
      </HeaderButton>
    </HeaderFrame>
  );
  return (
    <Page header={header}>
      <View style={[styles.tabs, BaseStyle.bottomLine]}>
        <ReportTabs reports={reports} tabs={tabs} />
      </View>
      <PagedList key={reports.query} list={reports.list} {...REPORT_ROWS} />
      <DropDownMenu
        menu={menu}
        keepMounted
        translateY={PANEL_TOP}
        startY={PANEL_TOP}
        maskStyle={styles.mask}
      >
        <ReportPanels reports={reports} tabs={tabs} onClose={menu.close} />
      </DropDownMenu>
    </Page>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginLeft: 6,
    marginRight: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.deepBlue,
    borderRadius: radii.pill,
  },
  word: { flex: 1, fontSize: 14, color: colors.title },
  placeholder: { color: colors.faint },
  cancel: { fontSize: 15, color: colors.deepBlue },
  tabs: { height: TABS_HEIGHT, flexDirection: 'row' },
  mask: { top: PANEL_TOP },
});
