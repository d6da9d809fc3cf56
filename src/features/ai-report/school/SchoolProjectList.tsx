import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { aiPickApi } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { dataOf } from '#/api/dataOf';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import type { Loose } from '#/core/values/Loose';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useLoaded } from '#/ui/page/useLoaded';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { RegionLine } from '../cards/cardParts';
import { ProgrammeCard } from '../cards/ProgrammeCard';
import { QsBadge } from '../cards/QsBadge';
import { GEARS, type Gear, normalizeCate, toAiPickSchoolResultSummary } from '../gears';
import type { ProgrammeRow, ReportSchool, SummaryRow } from '../records';
import { GearRail } from './GearRail';
import { GearSpy } from './GearSpy';

type Params = { eval_id?: string; univ_col_id?: string; level?: string };

declare module '#/navigation/screenProps' {
  interface RouteParams {
    aipickschoolv2projectlist: Params;
  }
}

type School = ReportSchool & Loose<{ qs: Id }>;
type Detail = Loose<{ univ_info: School; major_res: Loose<Record<Gear, ProgrammeRow[]>> }>;
type Analytics = ReturnType<typeof usePostAnalysisData>;

/** What a report recommends at one school. */
export const SchoolProjectList = observer(function SchoolProjectList({
  route: { params },
}: ScreenProps<'aipickschoolv2projectlist'>) {
  const analytics = usePostAnalysisData(PageNames.AiPickSchoolV2ProjectList);
  useScreenRecords(analytics, { opening: false, leaving: false, screenshots: false });
  const key = [useUserStore().info?.id_guest, params.eval_id, params.univ_col_id, params.level];
  return (
    <Page header={<HeaderV2 hiddenRight />}>
      <Content key={key.join()} params={params} analytics={analytics} />
      <BottomSafeSpacer backgroundColor="transparent" />
    </Page>
  );
});

function Content({ params, analytics }: { params: Params; analytics: Analytics }) {
  const { eval_id, univ_col_id } = params;
  const detail = useLoaded<Detail>(
    async () => {
      if (!eval_id) return {};
      return dataOf(await aiPickApi.evalDetailForUniv<Detail>({ eval_id, univ_col_id }));
    },
    { spinsAgain: true },
  );
  const summary = useLoaded(async () => {
    if (!eval_id) return null;
    const fields = { eval_id, univ_col_id, group_type: 1 };
    return dataOf(await aiPickApi.summary<SummaryRow[]>(fields));
  });
  const refresh = () => {
    detail.reload();
    if (!summary.value) summary.reload();
  };

  if (detail.status === 'error') return <LoadingView loadingStatus="error" onRefresh={refresh} />;
  if (!detail.value) {
    return (
      <View style={styles.waiting}>
        <Text style={styles.grey}>加载中...</Text>
      </View>
    );
  }
  return (
    <>
      <SchoolHead school={detail.value.univ_info ?? {}} />
      <Sections
        programmes={detail.value.major_res ?? {}}
        counts={toAiPickSchoolResultSummary(summary.value)}
        first={normalizeCate(params.level)}
        analytics={analytics}
      />
    </>
  );
}

const SchoolHead = observer(function SchoolHead({ school }: { school: School }) {
  const withLogo = useAppStore().abtest.eval !== 'a';
  return (
    <View style={styles.head}>
      <SizedPicture
        source={school.univ_logo}
        width={adaptW(56)}
        contentFit="contain"
        style={styles.logo}
      />
      <View style={styles.fill}>
        <Text numberOfLines={1} style={styles.name}>
          {school.univ_name}
        </Text>
        <Text numberOfLines={1} style={styles.ename}>
          {school.univ_ename}
        </Text>
        <View style={styles.facts}>
          <QsBadge rank={school.qs} withLogo={withLogo} />
          <RegionLine school={school} />
        </View>
      </View>
    </View>
  );
});

type SectionsProps = {
  programmes: NonNullable<Detail['major_res']>;
  counts: Record<Gear, number>;
  first: Gear;
  analytics: Analytics;
};

function Sections({ programmes, counts, first, analytics }: SectionsProps) {
  const { places, place, measureAgain } = useSectionPlaces<Gear>();
  const { phases, scrollTo } = useScrollPhases({
    onDragBegin: () => spy.unlockScrollLock(),
    onSettled: () => spy.onRest(),
  });
  const [spy] = useState(
    (): GearSpy =>
      new GearSpy(first, {
        topOf: (gear) => places.get(gear)?.top,
        scrollTo: (y) => scrollTo({ y, animated: true }),
      }),
  );
  useEffect(() => {
    spy.scrollToCate(first);
    return spy.unlockScrollLock;
  }, [spy, first]);

  const isEmpty = GEARS.every((gear) => !programmes[gear]?.length);
  return (
    <View style={styles.body}>
      <GearRail spy={spy} counts={counts} />
      <ScrollView
        {...phases}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={measureAgain}
        onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
          if (!spy.onScroll(contentOffset.y)) return;
          analytics.setCurrentRef({
            scroll_top: contentOffset.y,
            content_height: contentSize.height,
          });
        }}
        style={styles.fill}
        contentContainerStyle={styles.sections}
      >
        {isEmpty ? (
          <Text style={[styles.grey, styles.nothing]}>暂无数据</Text>
        ) : (
          GEARS.map((gear) => (
            <View key={gear} {...place(gear)} style={styles.section}>
              {programmes[gear]?.map((row) => (
                <ProgrammeCard
                  key={row.id}
                  data={row}
                  mode={2}
                  post={analytics.postAnalyticsData}
                />
              ))}
            </View>
          ))
        )}
      </ScrollView>
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  fill: { flex: 1 },
  waiting: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  grey: { fontSize: 14, color: colors.faint },
  nothing: { marginTop: 120, textAlign: 'center' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingBottom: 14,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.line,
  },
  logo: { borderRadius: 6, borderWidth: 0.5, borderColor: colors.line },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  ename: { fontSize: 13, lineHeight: 19, color: colors.faint },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 3 },
  body: { flex: 1, flexDirection: 'row' },
  sections: { paddingTop: 14, paddingBottom: 12 },
  section: { marginHorizontal: 12 },
});
