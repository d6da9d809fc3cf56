/*
 * Lays three list pages side by side in a pager under one header, and ties them together through
 * the `current` index of `usePageRecords`. The tab in the route sets the first page for the store,
 * the records and the pager alike. Presses on a title and swipes both report to `changeTabPost`.
 * An open filter menu stops swiping and takes the consult button away, while scroll offsets go
 * straight to the button and header through refs, without state of this component.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ConsultButton, type ConsultButtonHandle } from '#/cards/advisers/ConsultButton';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { filtersOf } from '#/filters/host/panelFor';
import type { PanelMemory } from '#/filters/types';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { FIND_PAGES } from '../store/IndexV2Store';
import { KINDS } from '../store/listKinds';
import { useIndexStore } from '../store/useIndexStore';
import { CasePage } from './CasePage';
import { ListHeader, type ListHeaderHandle } from './ListHeader';
import { ProgrammeGuide } from './ProgrammeGuide';
import { ProgrammePage } from './ProgrammePage';
import { SchoolPage } from './SchoolPage';
import { useGuideTargets } from './useGuideTargets';
import { type PageIndex, usePageRecords } from './usePageRecords';
import { usePreferencePrompt } from './usePreferencePrompt';

type InnerTabParams = {
  tab?: Id;
  /** Filters to begin with: ids joined by ",". */
  area_id?: Id;
  major_cate_ids?: Id;
  /** It is a screen over the tabs, not one of them. */
  ispage?: boolean;
  /** Goes on to every case. */
  t?: Id;
};

/**
 * Adds both route names to the shared table of parameters, which is what `ScreenProps<'apply'>`
 * and `ScreenProps<'innertab'>` refer to.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    apply: InnerTabParams;
    innertab: InnerTabParams;
  }
}

/**
 * Takes text or numbers: "2" and 2 give 2, while undefined, "x" or 5 fall back to 0, the page of
 * schools.
 */
const pageIndex = (tab: unknown): PageIndex =>
  ([1, 2] as const).find((page) => page === Number(tab)) ?? 0;

/** The tab 院校: schools, programmes and cases side by side, each under its filters. */
export const InnerTab = observer(function InnerTab({
  route: { params },
}: ScreenProps<'apply'> | ScreenProps<'innertab'>) {
  // Read once. A later change of `params.tab` leaves `first` as it was.
  const [first] = useState(pageIndex(params.tab));
  const store = useIndexStore({ initTab: first, presets: params });
  const { handles, current, changeTabPost } = usePageRecords(first);
  const token = useUserStore().info?.token;
  // With `ispage` set, the hook gets null in place of the token.
  usePreferencePrompt(params.ispage ? null : token, handles[0].postAnalyticsData);

  const pager = useRef<PagerHandle>(null);
  const header = useRef<ListHeaderHandle>(null);
  const consultButton = useRef<ConsultButtonHandle>(null);
  // One object for the life of the screen, shared by all three pages; the state is used only to
  // keep its identity.
  const [previous] = useState<PanelMemory>({});
  const [isMenuOpen, setMenuOpen] = useState(false);
  const { targets, cardHeight } = useGuideTargets();
  // The programme page and the guide must get the same bar, because the guide takes the number of
  // filters and the place of 更多 from it.
  const bar = useAppStore().abtest.position_subtypes === 'b' ? 'majorB1' : 'majorB';
  const listName = `${KINDS[FIND_PAGES[current].kind].word}列表`;

  const onOffset = useLasting((y: number) => consultButton.current?.onScroll(y));
  // Only the page of schools moves the header as well; the other two report to the consult button
  // alone.
  const onSchoolOffset = useLasting((y: number) => {
    onOffset(y);
    header.current?.onSchoolScroll(y);
  });
  // All of it lasts, so that a menu or another page draws only the pages that it concerns.
  const pageProps = (page: PageIndex) => ({
    store,
    previous,
    analytics: handles[page],
    isCurrent: page === current,
    onMenu: setMenuOpen,
    onOffset: page === 0 ? onSchoolOffset : onOffset,
  });
  // A press on the current title does nothing. Otherwise the change is reported at once, before
  // the pager is told to move, and not left to `onSettled`.
  const turnTo = (page: number) => {
    if (page === current) return;
    changeTabPost(pageIndex(page));
    pager.current?.setPage(page);
  };
  const openSearch = () => {
    handles[current].postAnalyticsData({ button_id: ClickTypes.Search, module_name: listName });
    newRouteTo('searchv2');
  };

  // The guide depends on `first`, not on `current`: a screen opened on schools never mounts it,
  // even when the user turns to the programmes, and one opened on programmes keeps it mounted on
  // the other pages with `isCurrent` false.
  return (
    <View ref={targets.screenRef} collapsable={false} style={styles.screen}>
      <Pager
        ref={pager}
        initialPage={first}
        sleepsBeside
        swipe={!isMenuOpen}
        onSettled={(page) => changeTabPost(pageIndex(page))}
      >
        <SchoolPage {...pageProps(0)} />
        <ProgrammePage {...pageProps(1)} bar={bar} targets={targets} />
        <CasePage {...pageProps(2)} t={String(params.t ?? '')} />
      </Pager>
      <ListHeader
        ref={header}
        current={current}
        hasBack={Boolean(params.ispage)}
        onTitle={turnTo}
        onSearch={openSearch}
        majorTitleRef={targets.majorTitleRef}
      />
      {!isMenuOpen && (
        <ConsultButton ref={consultButton} page={FIND_PAGES[current].page} comment={listName} />
      )}
      {first === 1 && (
        <ProgrammeGuide
          store={store}
          isCurrent={current === 1}
          filterCount={filtersOf(bar).length}
          moreIndex={filtersOf(bar).findIndex(({ title }) => title === '更多')}
          cardHeight={cardHeight}
          targets={targets}
          post={handles[1].postAnalyticsData}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
