/*
 * Shows the comparison held in the store as a scrolling table, with the report and share buttons
 * at its foot. The store's columns are turned into sections once, and both the live table and the
 * still one in the report draw from them. Deleting goes through a question first, and taking away
 * the last programme leads back to the picker. The screen's events go through one set of records,
 * which the table also uses.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { ColumnCard } from '#/cards/compare/ColumnCard';
import { fullName, type PkItem } from '#/cards/compare/records';
import { StillTable } from '#/cards/compare/StillTable';
import { visibleSections } from '#/cards/compare/visibleSections';
import { usePkStore, useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { FeedbackDisc } from '#/ui/floating/FeedbackDisc';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { Watermark } from '#/ui/pictures/Watermark';
import { idsOf, isSameId } from '../PkStore';
import { ReportActions } from '../ReportActions';
import { ProgrammeTable } from './ProgrammeTable';
import { RANK_ORDER, ROWS } from './rows';
import { useOwnComparison } from './useOwnComparison';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    pk: { ids?: string };
  }
}

/** Up to five programmes side by side. */
export const MajorPk = observer(function MajorPk({ route }: ScreenProps<'pk'>) {
  // These are the ids the screen was opened with. They don't follow later additions or deletions,
  // so what needs the present columns reads the store instead.
  const openedIds = String(route.params.ids ?? '');
  useOwnComparison(openedIds);
  const store = usePkStore();
  const { pkList, programmes, appTimeCompair, loadingStatus } = store;
  const showsFees = showsConsultEntries(useUserStore().info);
  // The memo compares by identity, so new sections need a new `pkList` array, not a change within
  // the old one.
  const sections = useMemo(
    () => visibleSections(ROWS, pkList, showsFees, appTimeCompair),
    [pkList, showsFees, appTimeCompair],
  );

  const records = usePostAnalysisData(PageNames.MajorPk, openedIds);
  useScreenRecords(records);
  const { postAnalyticsData } = records;

  // Kept stable because the table builds its cell options from it, and a new function would renew
  // them all.
  const openRanking = useCallback(
    (related_id: PkItem['qsid'], address: string) => {
      postAnalyticsData({ button_id: ClickTypes.RankDetail, related_id });
      newRouteTo(address);
    },
    [postAnalyticsData],
  );
  const openFeedback = () => {
    postAnalyticsData({ button_id: ClickTypes.FeedBack });
    newRouteTo(addressTo('feedback', { type: 'major', ids: store.ids }));
  };

  // The layer carries the confirming action, so one dialog serves every column.
  const question = useLayer<Question>();
  /** By its id: the columns may have moved while the student was asked. */
  const remove = (id: PkItem['id']) => {
    // Looked up when the student confirms, not when asked. If column 7 stood at index 2 and has
    // since moved to 0, index 0 is deleted; if it has gone, nothing is deleted or recorded.
    const index = store.pkList.findIndex((column) => isSameId(column.id, id));
    if (index < 0) return;
    postAnalyticsData({ button_id: ClickTypes.DeleteMajor, related_id: id });
    store.deleteMajor(index);
    // Counts programmes and not columns, since `pkList` can also hold a column that is no
    // programme. The picker gets no ids here, so it will open a comparison afresh.
    if (store.programmes.length === 0) newRouteTo('selectmajor', false);
  };

  // A refresh asks for the store's present ids, not those of the route. The foot is given
  // `programmes`, so a column that is no programme counts neither towards the two it needs nor
  // among the shared ids.
  return (
    <Page title="专业对比">
      <View style={styles.body}>
        <LoadingView
          loadingStatus={loadingStatus}
          onRefresh={() => void store.setPklistByIds(store.ids)}
        >
          <ProgrammeTable
            sections={sections}
            records={records}
            onRank={openRanking}
            onDelete={(id) => question.open({ onConfirm: () => remove(id) })}
          />
        </LoadingView>
      </View>
      <ReportActions
        kind="programmes"
        status={loadingStatus}
        contenders={programmes.map((column) => ({
          key: String(column.id),
          logo: column.imageurl,
          name: fullName(column),
        }))}
        ids={idsOf(programmes)}
        pageInfo={{ page: PageNames.MajorPk, f_related_id: idsOf(programmes) }}
        record={(button_id) => postAnalyticsData({ button_id })}
        content={(close) => (
          <StillTable
            columns={pkList}
            sections={sections}
            cells={{
              rankOrder: RANK_ORDER,
              // The preview is closed before the ranking opens, which the live table has no need
              // to do. From there both take the same path, so the tap is recorded alike.
              onRank(id, address) {
                close();
                openRanking(id, address);
              },
            }}
            card={(column) => <ColumnCard column={column} />}
          />
        )}
      />
      <Watermark path="orv-app/major/pk-watermark.png" />
      <FeedbackDisc onPress={openFeedback} />
      <ModalAlert layer={question} content="确定要删除当前专业吗？" />
    </Page>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
});
