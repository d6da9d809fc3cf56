/*
 * Shows the programmes for the query in the address. `ListResult` only reads that address: a
 * readable query mounts `Result`, and otherwise the form takes the page's place. `Result` keeps
 * one `SchoolListSearch`, which holds the list, the current tab and the filter, while the state of
 * the drop-down menu stays in the component. A new tab or a confirmed filter changes the search,
 * then closes the menu and scrolls to the top. Guests see a veil, and their taps on tabs and
 * titles lead to the login.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ConsultButton, type ConsultButtonHandle } from '#/cards/advisers/ConsultButton';
import { adaptW, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { tapTitle } from '#/filters/tapTitle';
import { AnimatedDropDown } from '#/filters/titles/boxed/AnimatedDropDown';
import type { PanelMemory } from '#/filters/types';
import { addressTo } from '#/navigation/addressTo';
import type { ListQuery } from '#/navigation/listResult';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useVisit } from '#/ui/page/useVisit';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { ListPage } from '../ListPage';
import { loggedPage, queryIn, studentIn } from '../listQuery';
import { GuestVeil } from './GuestVeil';
import { QUERY_BAR_HEIGHT, QueryBar } from './QueryBar';
import { CORNER, RequirementTabs, TABS_HEIGHT } from './RequirementTabs';
import { ResultPanel } from './ResultPanel';
import { resultShare } from './resultShare';
import {
  type ListResultFilter,
  type Requirement,
  type SchoolListRow,
  SchoolListSearch,
} from './SchoolListSearch';
import { UnivList } from './UnivList';

const PAGE = PageNames.ListResult;
const BAR_HEIGHT = adaptW(48);
/**
 * Where the drop-down panel and its mask begin: right under the tabs and the bar of titles.
 */
const PANEL_TOP = TABS_HEIGHT + BAR_HEIGHT;
/**
 * Rows get the student's score only on this tab; on the others `gpa` is empty.
 */
const SCORE_TOO_LOW = 3;

/** British and Australian programmes by how the student stands against their requirements. */
export function ListResult({ route: { params } }: ScreenProps<'listresult'>) {
  const navigation = useNavigation();
  // `queryIn` builds a new object at each call. The memo keeps one for as long as the parameters
  // stay the same, so the effect below doesn't run after every render.
  const query = useMemo(() => queryIn(params), [params]);
  useEffect(() => {
    if (query) return;
    // The form replaces this page instead of going on top of it; otherwise going back would land
    // on an empty page. What the address says of the student goes along, with `major_id` as the
    // form's `ids`.
    navigation.dispatch(
      StackActions.replace('list', { ...studentIn(params), ids: params.major_id }),
    );
  }, [query, params, navigation]);
  // The key is the query's content. Another query mounts a fresh `Result` with its own search and
  // a closed menu, while new parameters with the same content leave the list as it is.
  return query && <Result key={JSON.stringify(query)} query={query} />;
}

/**
 * `observer` renders again when the observable values read here change. Without it, changes in the
 * stores wouldn't show by themselves.
 */
const Result = observer(function Result({ query }: { query: ListQuery }) {
  const record = useVisit(PAGE, { f_related_id: query.score, f_university: query.college_id });
  // The initializer runs once per mount, so the search outlives renders. It never sees a later
  // query, which is why the key above is needed.
  const [search] = useState(() => new SchoolListSearch(query));
  // Loads on mounting and calls `leave` on unmounting. `leave` here and `reload` in `login` are
  // passed on without their object, so both must work when called that way.
  useEffect(() => {
    search.reload();
    return search.leave;
  }, [search]);
  const { list, from, filter } = search;

  const { info } = useUserStore();
  // No user info and info without a token both count as a guest.
  const isGuest = !info?.token;
  const login = () => void stores.onePassStore.login('', search.reload, { module_tag: 4 });

  const [bar, setBar] = useState({ currentTab: 0, show: false });
  // There is no setter: the panel gets the same object at each render. As it lives here, it
  // doesn't go when the panel does.
  const [previous] = useState<PanelMemory>({});
  // `currentTab` stays, so the panel keeps its content while it closes.
  const close = () => setBar({ ...bar, show: false });
  const navigation = useNavigation();
  // An open menu turns the swipe back off, so that a drag across the panel doesn't leave the page.
  // The layout effect sets this before the screen is painted.
  useLayoutEffect(
    () => navigation.setOptions({ gestureEnabled: !bar.show }),
    [navigation, bar.show],
  );

  const scroller = useRef<FlatList>(null);
  const consultButton = useRef<ConsultButtonHandle>(null);
  // Used after the list's content has been changed, as the old scroll position means nothing in
  // the new list.
  const startOver = () => {
    close();
    scroller.current?.scrollToOffset({ offset: 0, animated: true });
  };
  const toggleType = (tapped: Requirement) => {
    // This comes before the test for the current tab, so a guest is asked to log in whichever tab
    // is tapped.
    if (isGuest) return login();
    // A tap on the current tab keeps the scroll position and loads nothing.
    if (tapped === from) return;
    search.showTab(tapped);
    startOver();
  };
  const onTitle = (wantOpen: boolean, index: number) => {
    if (isGuest) return login();
    // Asked for when a title is to open, and not when it is tapped to close.
    if (wantOpen) search.prefetchGroups();
    setBar(tapTitle(bar, wantOpen, index));
  };
  const onConfirm = (change: ListResultFilter) => {
    search.narrow(change);
    startOver();
  };
  const openRow = useLasting(({ major_id }: SchoolListRow) => {
    record(ClickTypes.MajorDetail, { related_id: major_id });
    // Not awaited, so a slow or failed log doesn't hold up the programme's page.
    void api.insertClickLog({
      currentpageid: 2,
      nextpageid: 3,
      current_page: loggedPage('listresult', query),
      next_page: `pathar://major?id=${major_id}`,
    });
    newRouteTo(addressTo('major', { id: major_id }));
  });

  const share = resultShare(query);
  // Shared by the three titles. Each adds its own `index`, and the open one reaches `ResultPanel`
  // as `bar.currentTab`.
  const title = { curTab: bar.currentTab, show: bar.show, onPress: onTitle };
  // Later siblings are painted over earlier ones: the menu lies over the list, and the veil comes
  // last, over everything in the body. The mask ends at the height of the query bar and leaves
  // that bar uncovered. The bar of titles is square only beneath the current tab, so that the two
  // join: tab 1 leaves the left corner square, tab 2 the right, and tab 3 rounds both.
  return (
    <ListPage
      title="英澳选校查询"
      backdrop="assets/list_result_bg.png"
      pageInfo={{ page: PAGE }}
      shareOption={share.option}
      addLog={() => void api.userShareData(share.log)}
    >
      <View style={styles.body}>
        <RequirementTabs current={from} onPress={toggleType} />
        <View style={[styles.bar, from !== 1 && styles.roundLeft, from !== 2 && styles.roundRight]}>
          <AnimatedDropDown
            {...title}
            index={0}
            title="所属学校"
            name={filter.schoolName}
            style={styles.title}
          />
          <AnimatedDropDown
            {...title}
            index={1}
            title="更多筛选"
            name={filter.moreName}
            style={styles.title}
          />
          <AnimatedDropDown
            {...title}
            index={2}
            title="排序规则"
            name={filter.orderName}
            style={styles.order}
          />
        </View>
        <PagedList
          ref={scroller}
          list={list}
          keyOf={({ major_id }) => major_id}
          renderItem={({ item }) => (
            <UnivList
              data={item}
              tags={query.target}
              gpa={from === SCORE_TOO_LOW ? query.score : ''}
              showsFlag={showsConsultEntries(info)}
              onPress={openRow}
            />
          )}
          foot={{ isInPage: true }}
          failureTop={100}
          onEndReachedThreshold={0.5}
          scrollEnabled={!bar.show}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) =>
            consultButton.current?.onScroll(nativeEvent.contentOffset.y)
          }
          style={styles.list}
          contentContainerStyle={styles.rows}
        />
        <QueryBar query={query} />
        <DropDownMenu
          menu={{ isShown: bar.show, close }}
          translateY={PANEL_TOP}
          startY={PANEL_TOP}
          maskStyle={{ top: PANEL_TOP, bottom: QUERY_BAR_HEIGHT }}
        >
          <ResultPanel
            search={search}
            index={bar.currentTab}
            previous={previous}
            onConfirm={onConfirm}
          />
        </DropDownMenu>
        {isGuest && <GuestVeil onLogin={login} />}
      </View>
      <ConsultButton ref={consultButton} page={PAGE} text="选校咨询" comment="英澳选校list" />
      <BottomSafeSpacer />
    </ListPage>
  );
});

/**
 * The first two titles take a quarter of the screen each. The automatic margin pushes the third to
 * the right edge, whatever the length of its name.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  bar: {
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: adaptW(12),
    backgroundColor: colors.white,
  },
  roundLeft: { borderTopLeftRadius: CORNER },
  roundRight: { borderTopRightRadius: CORNER },
  title: { width: WIDTH / 4 },
  order: { marginLeft: 'auto' },
  list: { flex: 1, backgroundColor: colors.white },
  rows: { paddingTop: 4 },
});
