/*
 * Shows a consultant's pitch with a paged list of success cases under it, and opens the contact
 * dialog from three places. The consultant and the cases load separately: the first decides the
 * state of the whole page, the second shows its own state inside the list. The scroll position is
 * shared by the fading bar and the button at the bottom. Presses on the plan, on a case and on
 * that button all meet in `gotoClue`.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { HEIGHT, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import type { ScreenProps } from '#/navigation/screenProps';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { useLasting } from '#/ui/useLasting';
import { usePressGuard } from '#/ui/usePressGuard';
import { CHANNEL_CODE } from '../channelCode';
import { FadingBar } from '../FadingBar';
import { Art } from './Art';
import { cardStyles, GROUND } from './cardStyles';
import type { AdviserMarketingInfo, SuccessCaseItem } from './marketingRules';
import { LOWER_TOP, Pitch } from './Pitch';
import { SuccessCaseRow } from './SuccessCaseRow';

/**
 * All are optional because they come from a link, which may leave any of them out.
 */
type Params = { id?: string; t?: string; pageId?: number };

/**
 * Merges the route into the shared `RouteParams`, so that `ScreenProps<'consultantmarketing'>`
 * knows its parameters.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    consultantmarketing: Params;
  }
}

/** From here on the button of the plan is on its way under the bar. */
const BUTTON_FROM = LOWER_TOP + 0.06 * WIDTH - HEIGHT_STATUSBAR - 36;

/** A landing page for one consultant. Only links lead here. */
export function ConsultantMarketing({ route: { params } }: ScreenProps<'consultantmarketing'>) {
  const { id = '', t, pageId } = params;
  const { postAnalyticsData } = usePostAnalysisData(pageId);
  useVisit(postAnalyticsData);

  const {
    status,
    data: adviser,
    reload,
  } = useAnswer(id, api.getShowmt<AdviserMarketingInfo>, { spinsAgain: true });
  // An empty `id` is turned into null, so the list is never keyed by an empty string. The loader
  // asks for 20 cases a page.
  const cases = usePagedList<SuccessCaseItem>(
    id || null,
    (page) => api.getAdviserCases(id, page, 20, 1),
    { quiet: true },
  );
  // The cases are fetched again only if they had failed. Those already loaded stay, along with the
  // pages the reader has scrolled through.
  const refresh = () => {
    reload();
    if (cases.status === 'error') void cases.reload();
  };

  const contact = useRef<CallModalHandle>(null);
  // One guard serves all three entry points, so they share its state. `module_name` is what tells
  // them apart in the analytics.
  const gotoClue = usePressGuard(
    (module_name: string) => {
      // The click is recorded before the dialog is asked to open, so the record does not wait for
      // `show`. Until `CallModal` has mounted, the ref is null and the second line does nothing.
      postAnalyticsData({ button_id: ClickTypes.GotoClue, related_id: id, module_name });
      void contact.current?.show(id, t, CHANNEL_CODE);
    },
    1000,
    'run',
  );
  // `Pitch` and `SuccessCaseRow` are memoized, and a handler that changed with each render would
  // make them draw again for nothing.
  const onPlan = useLasting(() => gotoClue('顾问营销页面选校方案中获取获客链接'));
  const onCase = useLasting(() => gotoClue('顾问营销页面成功案例中获取获客链接'));

  // A shared value does not render the screen when it changes, so scrolling costs no React work
  // here.
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // The button waits until the plan's own button nears the bar. With a WIDTH of 400 and a status
  // bar of 40, `BUTTON_FROM` is 624 + 24 - 40 - 36 = 572.
  const showBottomButton = useIsPast(scrollY, BUTTON_FROM);

  // Serves for loading and for failure alike, since `LoadingView` is told the status of the cases
  // and retries only them. It brings the card's lower corners along, which closes the card that
  // `Pitch` has opened.
  const standIn = (
    <View style={[cardStyles.body, cardStyles.end, styles.standIn]}>
      <LoadingView
        loadingStatus={cases.status}
        failureTop={0}
        onRefresh={() => void cases.reload()}
      />
    </View>
  );
  const header = (
    <FadingBar scrollY={scrollY} adviser={adviser} backIcon={<HeaderIcon name="back" isDark />}>
      <FocusAwareStatusBar barStyle="dark-content" />
    </FadingBar>
  );

  // The light card behind the cases is put together from neighbours: `Pitch` ends with its top,
  // the rows continue its body, and the list's footer rounds it off. A margin between these pieces
  // would let the ground show through.
  return (
    <Page header={header} status={status} onRefresh={refresh}>
      <PagedList
        list={cases}
        // Cases have no id here, and are only ever appended.
        keyOf={() => 'case'}
        renderItem={({ item }) => <SuccessCaseRow item={item} onPress={onCase} />}
        ListHeaderComponent={adviser ? <Pitch adviser={adviser} onPlan={onPlan} /> : undefined}
        loading={standIn}
        failure={standIn}
        empty={
          <View style={[cardStyles.body, styles.empty]}>
            <EmptyView title="暂无相关案例" style={styles.clear} />
          </View>
        }
        foot={{ backgroundColor: 'transparent' }}
        ListFooterComponentStyle={[cardStyles.body, cardStyles.end]}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      {showBottomButton && (
        <Pressable
          role="button"
          aria-label="添加老师微信"
          onPress={() => gotoClue('顾问营销页面底部获取获客链接')}
          style={styles.bottomButton}
        >
          <Art name="button" width={WIDTH} height={0.171 * WIDTH} />
          <BottomSafeSpacer />
        </Pressable>
      )}
      <CallModal ref={contact} pageInfo={{ page: PageNames.ConsultantMarketing }} />
    </Page>
  );
}

/**
 * With a WIDTH of 400 the content keeps 69.6 + 24 = 93.6 free at its end, while the button's
 * picture is 68.4 high. Change the two factors together, or the button may cover the last case.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: GROUND },
  /** Room for the button, and for the home indicator under it. */
  content: { paddingBottom: 0.174 * WIDTH + 24 },
  standIn: { height: 340 },
  empty: { height: HEIGHT / 3 },
  clear: { paddingBottom: 0, backgroundColor: 'transparent' },
  bottomButton: { position: 'absolute', bottom: 0 },
});
