/*
 * Shows the school list with the ranking banners and the filter bar as its head. The bar is drawn
 * twice from the same `host.bar`: once inside the list, and once fixed below the header while the
 * list is past the banners or a menu is open. Scroll offsets pass through this page on their way
 * to the screen and decide which bar counts. A press on a filter title first scrolls the bar up,
 * and the menu opens after a delay.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnivItemV2 } from '#/cards/schools/UnivItemV2';
import { HEIGHT, HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { FILTER_BAR_HEIGHT, FilterBar } from '#/filters/host/FilterBar';
import { FilterMenu } from '#/filters/host/FilterMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { colors, radii } from '#/ui/theme';
import { pageStyles } from './pageStyles';
import { BANNERS_HEIGHT, RankBanners } from './RankBanners';
import { type FindPageProps, useFindPage } from './useFindPage';
import { useTabTopRanksQuery } from './useTabTopRanksQuery';

/** Time for the bar to reach the header before its menu opens. */
const PINNING = 500;
/**
 * The height left under the header. It serves as the least height of the list's content and to
 * express 50 points as a share of the visible part.
 */
const VISIBLE = HEIGHT - HEIGHT_HEADER;

/** The schools under the newest rankings. Their filter bar scrolls up to the header and stays there. */
export const SchoolPage = observer(function SchoolPage(page: FindPageProps) {
  const ranks = useTabTopRanksQuery();
  // Where the bar stands inside the list: below the banners, or at the very top when there are no
  // rankings.
  const barTop = ranks.length > 0 ? BANNERS_HEIGHT : 0;
  const [isPastBanners, setPastBanners] = useState(false);
  // Without banners the bar is at the header from the start, and no scrolling is needed.
  const isPinned = isPastBanners || barTop === 0;
  // One point beyond the bar's place, so that a scroll to it surely passes the test in `onOffset`:
  // with banners of 102 the list goes to 103, and 103 >= 102.
  const top = barTop + 1;

  const onOffset = (y: number) => {
    page.onOffset(y);
    // The state changes just when the edge is crossed, so most scroll calls cause no render.
    setPastBanners(y >= BANNERS_HEIGHT);
  };
  // `scrollTo` is declared further down, which works because this runs on a press, after the hook
  // below has returned.
  const pin = () => {
    if (!isPinned) scrollTo({ y: top, animated: true });
  };
  // The page's own `onOffset` is replaced by the wrapper above, which still calls it. `top` is
  // also where the list goes after a new filter, so the banners stay out of sight then.
  const { host, listProps, openRow, scrollTo } = useFindPage(
    'univ',
    { ...page, onOffset },
    { kind: 'univB', delay: PINNING, top, onTitlePress: pin },
  );
  // The list may have been pulled back meanwhile, or the banners have come late.
  const showsPinnedBar = isPinned || host.isOpen;

  // While the fixed bar is drawn, the one in the list is hidden from screen readers, so they don't
  // meet the same filters twice. The content is at least `VISIBLE + top` high; otherwise a short
  // or empty list could not scroll far enough to pin the bar.
  return (
    <View aria-hidden={!page.isCurrent} style={styles.page}>
      <LinearGradient colors={['#D5E5FF', '#EEF4FF', colors.page]} style={styles.sky} />
      <View style={pageStyles.belowHeader}>
        <PagedList
          {...listProps}
          ListHeaderComponent={
            <View style={styles.head}>
              {barTop > 0 && <RankBanners ranks={ranks} post={page.analytics.postAnalyticsData} />}
              <View aria-hidden={showsPinnedBar}>
                <FilterBar {...host.bar} style={styles.rounded} />
              </View>
              <LinearGradient colors={[colors.white, colors.page]} style={styles.fade} />
            </View>
          }
          renderItem={({ item }) => <UnivItemV2 data={item} univType="b" onPress={openRow} />}
          empty={<EmptyView title="暂无相关学校" style={styles.empty} />}
          failureTop={50}
          onEndReachedThreshold={50 / VISIBLE}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[pageStyles.rows, { minHeight: VISIBLE + top }]}
        />
        {showsPinnedBar && <FilterBar {...host.bar} style={styles.pinned} />}
        <FilterMenu {...host.menu} />
      </View>
    </View>
  );
});

/**
 * Used as height and as negative bottom margin, so the fade takes up no room in the list.
 */
const FADE = 100;

/**
 * The head's negative side margins undo the padding of the rows, so the banners and the bar reach
 * both edges of the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  sky: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT_HEADER + BANNERS_HEIGHT + FILTER_BAR_HEIGHT,
  },
  head: { marginHorizontal: -PD_14 },
  rounded: { borderTopLeftRadius: radii.l, borderTopRightRadius: radii.l },
  pinned: { position: 'absolute', left: 0, right: 0 },
  // The first rows lie over it.
  fade: { height: FADE, marginBottom: -FADE },
  empty: { justifyContent: 'flex-start', paddingTop: 50, backgroundColor: 'transparent' },
});
