/*
 * Lets the student tick programmes in two swipeable lists and start a comparison with them. The
 * ticks live in this screen's own state, begun from the store and shared by both lists and the
 * panel below, and reach the store only when the comparison is started. Depending on whether ids
 * came with the route, that either opens a comparison or reloads the one beneath and leaves.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { usePkStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { TabStrip } from '#/ui/lists/TabStrip';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useIndicator } from '#/ui/loading/useIndicator';
import { Page } from '#/ui/page/Page';
import { idsOf } from '../PkStore';
import { handOverComparison } from '../programmes/useOwnComparison';
import { RecordList } from './RecordList';
import { SelectionPanel } from './SelectionPanel';
import { type Choice, isChosen, toggled } from './selection';
import { usePickerRecords } from './usePickerRecords';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** With `ids` it lies over a comparison. */
    selectmajor: { ids?: string; tab?: string };
  }
}

/**
 * Each `id` is also the page's index in the pager and in the records, so ids must run from 0 in
 * this order. `list_type` is what the request is told.
 */
const PAGES = [
  { id: 0, name: '浏览历史', list_type: 1, empty: <View /> },
  { id: 1, name: '我的选校清单', list_type: 2, empty: <EmptyView /> },
];
const NAMES = PAGES.map(({ name }) => name);

/** Chooses programmes to compare from those that the student has seen or follows. */
export function MajorSelect({ route: { params } }: ScreenProps<'selectmajor'>) {
  const openedIds = String(params.ids ?? '');
  // The tab arrives as text: '1' opens the second page, and anything else, even a missing value,
  // the first.
  const firstPage = Number(params.tab) === 1 ? 1 : 0;
  const store = usePkStore();
  const { postAnalyticsData, turnTo, noteScroll } = usePickerRecords(openedIds, NAMES, firstPage);
  const pager = useRef<PagerHandle>(null);
  const [shownPage, setShownPage] = useState(firstPage);

  const [selection, setSelection] = useState<readonly Choice[]>(store.programmes);
  // The handlers stay the same, so that a tap draws one row anew and not all.
  const latest = useRef(selection);
  // It reads the ref because, with no dependencies, it would see the first selection for good. The
  // ref is set along with the state, so a second tap before the next drawing still builds on the
  // first.
  const onMajorClick = useCallback((row: Choice) => {
    const next = toggled(latest.current, row);
    if (!next) return toast.error('最多只能对比5个专业');
    latest.current = next;
    setSelection(next);
  }, []);
  const open = useCallback(
    ({ id }: Choice) => {
      postAnalyticsData({ button_id: ClickTypes.MajorDetail, related_id: id });
      newRouteTo(addressTo('major', { id }));
    },
    [postAnalyticsData],
  );

  const { submit: toCompare, isSending } = useSubmit(async (leave) => {
    if (selection.length === 0) return toast.error('请选择对比专业');
    // If the pinned programme isn't among the choices, the store is cleared before the new
    // comparison is opened or loaded.
    if (!isChosen(selection, store.fixedId)) store.clearAll();
    const ids = idsOf(selection);
    // No ids means that no comparison lies beneath, so one is opened with the chosen ids.
    if (!openedIds) {
      postAnalyticsData({ button_id: ClickTypes.MajorPk, related_id: ids });
      return newRouteTo(addressTo('pk', { ids }), false);
    }
    const isLoaded = await store.setPklistByIds(ids, false, true);
    // After a failed load the picker stays up with its selection, and nothing is handed over.
    if (!isLoaded) return;
    handOverComparison();
    leave();
  });
  useIndicator(isSending, '');

  return (
    <Page title="专业对比">
      <TabStrip
        type={1}
        tabsList={PAGES}
        selected={shownPage}
        onPress={(id) => {
          // The tab is marked at once, without waiting for the pager to arrive.
          setShownPage(Number(id));
          pager.current?.setPage(Number(id));
        }}
        style={styles.tab}
        viewStyle={styles.tabs}
      />
      <Pager
        ref={pager}
        initialPage={firstPage}
        onSettled={(index, changed) => {
          // This catches swipes too. Settling on the same page turns nothing, or the records would
          // get a scroll event for a page that wasn't left.
          setShownPage(index);
          if (changed) turnTo(index);
        }}
      >
        {PAGES.map(({ id, list_type, empty }) => (
          <RecordList
            key={id}
            list_type={list_type}
            empty={empty}
            selection={selection}
            onToggle={onMajorClick}
            onOpen={open}
            onScroll={(event) => noteScroll(id, event)}
          />
        ))}
      </Pager>
      <SelectionPanel selection={selection} onRemove={onMajorClick} onCompare={toCompare} />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { justifyContent: 'space-evenly', marginHorizontal: 0 },
  tab: { paddingTop: 10, paddingHorizontal: 16, fontSize: 16, lineHeight: 22 },
});
