/*
 * Loads one admission report by the id in the route and lays it out as a scrolling screen of
 * titles, pass rate, figures, programmes and cases. useAnswer supplies the data and the status,
 * LoadingView wraps the content, and the parts below receive the report or a piece of it. The same
 * id goes with the visit, the header, the case cards and the footer. Scrolling feeds back into the
 * header, which takes over the title once the large one has gone.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { CardCase } from '#/cards/cases/CardCase';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Heading } from '../Heading';
import {
  type AdmissionReport,
  greeting,
  type ReportProgramme,
  shareParams,
} from './admissionReport';
import { PassRateSummary } from './PassRateSummary';
import { ReportFigures } from './ReportFigures';
import { ReportProgrammes } from './ReportProgrammes';
import { ReportTips } from './ReportTips';

/**
 * Adds this screen's params to the shared RouteParams interface by declaration merging, which is
 * what lets ScreenProps<'reportdetail'> know about id.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    reportdetail: { id?: string };
  }
}

/**
 * One name for the visit, the header and pageData, so that they all report the same page.
 */
const PAGE = PageNames.ReportDetail;
/** Beyond this offset the title has left the page. */
const TITLE_GONE = 60;

/** Who applied to a university's direction, and who was admitted. */
export const ReportDetail = observer(function ReportDetail({ route }: ScreenProps<'reportdetail'>) {
  // The id is optional in the route; the default keeps it a string for the calls below.
  const { id = '' } = route.params;
  const { info } = useUserStore();
  const record = useVisit(PAGE, { f_related_id: id });
  // The API method is passed with its type argument but not called here; useAnswer gets it
  // together with the id. The message is tested with ||, so an empty one also falls back to the
  // default text.
  const { data, status, reload } = useAnswer(id, api.getReportDetail<AdmissionReport>, {
    onFail: (message) => toast.error(message || '加载失败'),
  });
  // Set on each scroll event, but the value changes only when the offset crosses TITLE_GONE: 60
  // still hides the title and 61 shows it.
  const [showsTitle, setShowsTitle] = useState(false);
  // The header and footer are drawn outside LoadingView, before there is any data, so they need an
  // object to read from.
  const report = data ?? {};
  // With no cases the heading goes as well, so it never stands over an empty list.
  const cases = report.list_case ?? [];
  const pageData = { pageId: PAGE, f_related_id: id };

  // The tap is recorded before the route changes, with the programme's id as the related one.
  const openProgramme = (programme: ReportProgramme) => {
    record(ClickTypes.MajorDetail, { related_id: programme.id });
    newRouteTo(addressTo('major', { id: programme.id }));
  };

  // The title is always a string: false from showsTitle and a missing report title both end as ''.
  const header = (
    <HeaderV2
      left
      title={(showsTitle && report.title) || ''}
      shareOption={shareParams(id, report)}
      pageInfo={{ page: PAGE, f_related_id: id }}
    />
  );
  // A scrollEventThrottle of 16 asks for about one event a frame, so the title follows the scroll
  // closely. The footer depends on info from the user store, and the observer redraws it when that
  // changes.
  return (
    <Page header={header}>
      <LoadingView loadingStatus={status} onRefresh={reload}>
        <ScrollView
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setShowsTitle(nativeEvent.contentOffset.y > TITLE_GONE)}
          contentContainerStyle={styles.content}
        >
          <View style={[styles.titles, BaseStyle.bottomLine]}>
            <Text style={styles.title}>{report.title}</Text>
            <Text style={styles.subtitle}>{report.country_class}</Text>
          </View>
          <View style={styles.overview}>
            <Heading>录取概况</Heading>
            <ReportTips />
          </View>
          <PassRateSummary report={report} />
          <ReportFigures report={report} />
          <Heading>{report.major_list?.title}</Heading>
          <ReportProgrammes list={report.major_list?.list ?? []} onPress={openProgramme} />
          {cases.length > 0 && <Heading>精华案例</Heading>}
          <View style={styles.cases}>
            {cases.map((one, index) => (
              <CardCase key={one.id_news} data={one} index={index} pageData={pageData} />
            ))}
          </View>
        </ScrollView>
      </LoadingView>
      {showsConsultEntries(info) && (
        <DetailFooter
          cid={id}
          collectType={CollectionType.录取数据}
          pageData={pageData}
          chatDataMsg={greeting(report)}
        />
      )}
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  titles: { gap: 6, marginHorizontal: PD_20, paddingTop: 8, paddingBottom: 16 },
  title: { fontSize: 22, lineHeight: 31, fontWeight: '600', color: colors.title },
  subtitle: { fontSize: 14, lineHeight: 20, color: colors.faint },
  overview: { flexDirection: 'row', justifyContent: 'space-between' },
  cases: { gap: 12, paddingHorizontal: PD_20 },
});
