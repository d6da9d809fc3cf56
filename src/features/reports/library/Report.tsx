/*
 * Shows the library of reports as a paged list under a header that shrinks, with two filters in a
 * drop-down. `useReportList` owns the query, the rows and the applied filters, and the header's
 * tabs and the panels both work on that one object. The list gets its scroll props from the header
 * hook and its paging from `usePageADrag`, which both hold the same list ref. When a confirmed
 * filter changes the query, the list goes to the position where the header is small.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { LibraryHeader } from '#/ui/scroll/LibraryHeader';
import { useLibraryHeader } from '#/ui/scroll/useLibraryHeader';
import { useLibraryTabs } from '#/ui/scroll/useLibraryTabs';
import { colors } from '#/ui/theme';
import { ReportPanels, ReportTabs } from './ReportFilters';
import { REPORT_ROWS } from './ReportItemNew';
import { PLACEHOLDER } from './searchTexts';
import { usePageADrag } from './usePageADrag';
import { type ReportQuery, useReportList } from './useReportList';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /**
     * The params have the shape of the query itself, so a link to this screen can start it with a
     * word, a university or a city.
     */
    report: ReportQuery;
  }
}

const SIZES = { filterHeight: adaptW(40), filterGap: 12, end: 72 };
const PAGE = { page: PageNames.Reportlist };

const picture = (name: string) => contentUrl(`orv-app/admission_report/${name}`);

/**
 * A function and not a constant, so that the address prefixes are read when the user shares and
 * not when the module loads.
 */
const shareParams = () => ({
  shareTitle: '点击查看更多Orvane留学录取分析报告',
  shareText:
    'Orvane留学录取分析报告独家汇集近万名录取案例，助力冲刺梦校。港新英地区热门院校的成功率，申请成功学员本科背景，申请成功学员本科成绩，申请成功学员专业分布等难题通过Orvane留学大数据分析报告都可以得到解答。',
  shareIcon: picture('share_logo0817.png'),
  shareLink: `${ShareUrlPrefix()}/report`,
  shareWXMinPath: '/pages/report/index?from=app',
});

/** The library of admission reports. */
export const Report = observer(function Report({ route: { params } }: ScreenProps<'report'>) {
  // These defaults serve the header, the search and the visit record; `useReportList` gets the raw
  // params and sets its own.
  const { keyword = '', univ_id = '' } = params;
  const record = useVisit(PAGE.page, { f_related_id: univ_id });
  const reports = useReportList(params);
  const header = useLibraryHeader(SIZES);
  const tabs = useLibraryTabs(header);
  // Wraps the list so that `more` is held to one page a drag. Its result is spread after
  // `header.list` below, so on a shared name its props win.
  const paging = usePageADrag(reports.list, header.list.ref);
  const goBack = useGoBack();

  // The rows of another query begin under the small header.
  const shownQuery = useRef(reports.query);
  // An effect event calls the latest `scrollToSticky` without making it a dependency, so a new
  // function from the header hook doesn't run the effect again.
  const stick = useEffectEvent(header.scrollToSticky);
  useEffect(() => {
    // On mount the ref already holds the current query, so the first rows stay under the full
    // header. Only a later change of query scrolls.
    if (shownQuery.current !== reports.query) stick();
    // Must come after the comparison: set before it, the two would always be equal and the list
    // would never move.
    shownQuery.current = reports.query;
  }, [reports.query]);

  const share = () => {
    record(ClickTypes.ShareRt);
    stores.appStore.showShareMenu(shareParams(), PAGE);
  };
  // Hands over the current word, which the search screen takes as its first text.
  const search = () => {
    record(ClickTypes.Search);
    newRouteTo(addressTo('reportsearch', { keyword }));
  };

  return (
    <View style={styles.page}>
      <CacheImage
        source={{ uri: picture('list-header-bg.png') }}
        style={{ position: 'absolute', width: WIDTH, height: header.expandedHeight }}
      />
      <PagedList {...header.list} {...paging} {...REPORT_ROWS} />
      <DropDownMenu {...tabs.dropDown} keepMounted>
        <ReportPanels reports={reports} tabs={tabs} onClose={tabs.close} />
      </DropDownMenu>
      <LibraryHeader
        header={header}
        title="录取报告"
        titleImage={picture('report_title1.png')}
        hasNews={Boolean(stores.userStore.new_badge)}
        onBack={goBack}
        onShare={share}
        onMore={() => stores.appStore.openTopMenu(true, PAGE)}
        search={{ value: keyword, placeholder: PLACEHOLDER, onPress: search }}
      >
        <ReportTabs reports={reports} tabs={tabs} />
      </LibraryHeader>
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
