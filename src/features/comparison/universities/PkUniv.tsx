/*
 * Runs the comparison of two schools, from the route's parameters to the loaded records and the
 * actions on them. The chosen pair is the source of truth: changing it triggers an effect that
 * fetches the records, which then feed both the scrolling body and the report. The picker sheet
 * only proposes a new pair, and confirming it starts that cycle again. The highlighted section
 * lives here because the body and the report's menu both show it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FeedbackDisc } from '#/ui/floating/FeedbackDisc';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { ReportActions } from '../ReportActions';
import { detailAddress, idsOfPair, keyOf, rankingAddress, typedIdsOfPair } from './pair';
import { OVERSEAS, type Pair, type Pick, type UnivPkItem } from './records';
import { SchoolSections } from './SchoolSections';
import { SchoolsBody } from './SchoolsBody';
import { SectionMenu } from './SectionMenu';
import { BASICS, menuOf } from './sections';
import { TopCard } from './TopCard';
import { UnivModal } from './UnivModal';
import { useAnswerList } from './useAnswerList';

/**
 * Adds this route's parameters to the shared map, which is what types `ScreenProps<'pkuniv'>`.
 * They arrive as strings and are converted before use.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    pkuniv: { id?: string; type?: string };
  }
}

const TITLE = '学校对比';

/** Two schools side by side, the first of which the address names. */
export function PkUniv({ route: { params } }: ScreenProps<'pkuniv'>) {
  // A type that is missing, not numeric or "0" falls back to `OVERSEAS`, because NaN and 0 are
  // both falsy.
  const first = { id: Number(params.id), type: Number(params.type) || OVERSEAS };
  // Catches a missing, non-numeric or zero id before anything is requested.
  if (!first.id) return <Page title={TITLE} status="error" />;
  // The key remounts the comparison when the route names another school; otherwise `useState`
  // would hold on to the old pair.
  return <Comparison key={keyOf(first)} first={first} />;
}

const Comparison = observer(function Comparison({ first }: { first: Pick }) {
  const showsFees = showsConsultEntries(useUserStore().info);
  // The second slot starts as an empty pick, so the first request goes out with one school only.
  const [pair, setPair] = useState<Pair>([first, {}]);
  const ids = idsOfPair(pair);
  const { postAnalyticsData } = usePostAnalysisData(PageNames.UnivPk, ids);
  const [activeId, setActiveId] = useState(BASICS.id);
  // The open layer carries the slot to fill. Slot 0 is a real value, which is why the modal's
  // fallback to slot 1 uses `??` and not `||`.
  const sheet = useLayer<number>();

  const {
    status,
    rows: records,
    load,
  } = useAnswerList((param: Pair) => api.univPk.univcompair<UnivPkItem[]>({ param }));
  // Kept in a ref because a new start time needs no redraw.
  const startedAt = useRef(0);
  // Serves both a changed pair and a manual refresh, so either one restarts the viewing time and
  // returns the highlight to the basics.
  const getUnivcompair = (param: Pair) => {
    startedAt.current = clock.now();
    postAnalyticsData({ module_name: '两个学校对比', related_id: idsOfPair(param) });
    setActiveId(BASICS.id);
    void load(param);
  };
  // As an effect event it sees the latest values without being a dependency, so that only a new
  // pair triggers a load and an ordinary redraw does not.
  const onPair = useEffectEvent(getUnivcompair);
  useEffect(() => onPair(pair), [pair]);

  const onAddUniv = (slot: number) => {
    sheet.open(slot);
    postAnalyticsData({ button_id: ClickTypes.AddUniv });
  };
  // The time must be read before `setPair`, since the load that follows resets the start. `ids`
  // still names the pair being left, so the duration is recorded against the right schools.
  const onConfirm = (next: Pair) => {
    const browsing_time = clock.secondsSince(startedAt.current);
    postAnalyticsData({ module_name: '对比时常', browsing_time, related_id: ids });
    setPair(next);
  };
  const goDetail = (school: UnivPkItem) => {
    postAnalyticsData({ button_id: ClickTypes.UnivDetail, related_id: school.univ });
    // Not each school has a detail address; the tap is recorded either way, but navigation needs
    // one.
    const address = detailAddress(school);
    if (address) newRouteTo(address);
  };
  const jumpRankHome = (school: UnivPkItem) => {
    postAnalyticsData({ button_id: ClickTypes.RankDetail, related_id: school.ranklibid });
    newRouteTo(rankingAddress(school));
  };
  const openFeedback = () => {
    postAnalyticsData({ button_id: ClickTypes.FeedBack });
    newRouteTo(addressTo('feedback', { type: 'univPk' }));
  };

  return (
    <Page header={<HeaderV2 title={TITLE} pageInfo={{ page: PageNames.UnivPk }} />}>
      <View style={styles.body}>
        <LoadingView loadingStatus={status} onRefresh={() => getUnivcompair(pair)}>
          <SchoolsBody
            records={records}
            showsFees={showsFees}
            activeId={activeId}
            onActive={setActiveId}
            onMenuChange={({ name }) => postAnalyticsData({ module_name: name })}
            onAdd={onAddUniv}
            onOpen={goDetail}
            onRank={jumpRankHome}
          />
        </LoadingView>
      </View>
      <ReportActions
        kind="universities"
        status={status}
        contenders={records.map((school) => ({
          key: keyOf(school),
          logo: school.logo,
          name: school.univ_cname,
        }))}
        ids={typedIdsOfPair(pair)}
        pageInfo={{ page: PageNames.UnivPk, f_related_id: ids }}
        record={(button_id) => postAnalyticsData({ button_id })}
        content={() => (
          <View style={styles.report}>
            <TopCard records={records} />
            <SectionMenu menu={menuOf(records)} activeId={activeId} />
            <SchoolSections records={records} showsFees={showsFees} />
          </View>
        )}
      />
      <FeedbackDisc onPress={openFeedback} />
      <UnivModal
        modalVisible={sheet.isOpen}
        param={pair}
        addIndex={sheet.value ?? 1}
        onClose={sheet.close}
        onConfirm={onConfirm}
      />
    </Page>
  );
});

const styles = StyleSheet.create({ body: { flex: 1 }, report: { width: WIDTH } });
