/*
 * Draws the result screen of one report: grouping switch, gear tabs, filter bar, list and edit
 * bar, with the filter menu last so that it is painted over them. `useResult` supplies the store,
 * the list, the counts and the handlers; presses go to those handlers, and `observer` redraws the
 * screen when store values read here change. One list serves both groupings, so the card for a row
 * is chosen by `activeTab`. Its scrolling is off while a filter panel is open.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { UnivItemSkeleton } from '#/cards/schools/UnivItemSkeleton';
import type { ScreenProps } from '#/navigation/screenProps';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { RefreshButton } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { colors } from '#/ui/theme';
import { ProgrammeCard } from '../cards/ProgrammeCard';
import { UnivItem } from '../cards/UnivItem';
import type { AiPickSchoolV2ResultParams } from './IndexStore';
import { EditBar, GroupingBar, LevelTabs } from './ResultBars';
import { ResultFilterBar, ResultFilterMenu } from './ResultFilters';
import { useResult } from './useResult';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    aipickschoolv2result: AiPickSchoolV2ResultParams;
  }
}

/**
 * Row numbers 0 to 9, used as keys of the skeleton cards.
 */
const PLACEHOLDERS = Array.from({ length: 10 }, (_, row) => row);

/** One report: its schools or its programmes, by gear. */
export const AiPickSchoolV2Result = observer(function AiPickSchoolV2Result({
  route: { params },
}: ScreenProps<'aipickschoolv2result'>) {
  const result = useResult(params);
  const { store, list } = result;
  // Read during this render so that `observer` tracks it; `renderItem` may run later, inside the
  // list, where a read isn't tracked for this component.
  const { activeTab } = store;
  // Without a report id a loading status isn't passed on, so placeholders can't stay up for a list
  // that has nothing to ask for. An error is handed to the list as 'success' as well; the `empty`
  // element reads the real `list.status` to tell a failure, with its refresh button, from a list
  // without rows.
  const isWaiting = Boolean(params.eval_id) && list.status === 'loading';

  return (
    <View style={styles.page}>
      <LinearGradient colors={['#CFE0FF', colors.brandSoft]} style={styles.sky} />
      <GroupingBar active={activeTab} onPress={result.handleChangeactiveTab} />
      <LevelTabs
        active={store.activeCate}
        counts={result.counts}
        onPress={result.handleChangeTab}
      />
      <View style={styles.page}>
        <ResultFilterBar result={result} />
        <PagedList
          ref={result.listRef}
          list={{ ...list, status: isWaiting ? 'loading' : 'success' }}
          keyOf={({ id }) => id}
          renderItem={({ item }) =>
            activeTab === 1 ? (
              <UnivItem data={item} onClick={() => result.openSchool(item)} />
            ) : (
              <ProgrammeCard data={item} post={result.post} />
            )
          }
          loading={
            <View>
              {PLACEHOLDERS.map((row) => (
                <UnivItemSkeleton key={row} />
              ))}
            </View>
          }
          empty={
            list.status === 'error' ? (
              <EmptyView title="加载失败，请稍后重试">
                <RefreshButton onPress={result.refresh} style={styles.refresh} />
              </EmptyView>
            ) : (
              <EmptyView title="暂无数据" />
            )
          }
          scrollEnabled={!store.majorQuery.show}
          onEndReachedThreshold={0.5}
          onScroll={result.onScroll}
          scrollEventThrottle={16}
        />
      </View>
      <EditBar report={result.report} onEdit={result.handleEdit} />
      <BottomSafeSpacer />
      <ResultFilterMenu result={result} evalId={params.eval_id} />
    </View>
  );
});

/**
 * `sky` is absolute and rendered first, so the gradient lies behind the bars without pushing them
 * down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 220 },
  refresh: { marginTop: 20 },
});
