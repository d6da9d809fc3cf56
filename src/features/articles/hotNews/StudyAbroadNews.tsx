/*
 * Shows the hot news as one paged list over a background picture, with a header whose title fades
 * in on scrolling. Pages come through usePagedList, issueLines turns the loaded items into date
 * headings and numbered issues, and PagedList draws a line as a heading or as an IssueCard. A
 * press on a card reports the click and then opens the article. The scroll offset travels
 * separately, through a shared value that drives the title's opacity.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { SkeletonRows } from '#/cards/schools/SkeletonRows';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, HEIGHT, PD_14, WIDTH } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { ChevronLeft } from '#/ui/icons';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { hotNewsPages, issueLines } from './hotNews';
import { IssueCard } from './IssueCard';

const FOLDER = 'orv-app/studyabroadnews';

/** Left free for the title in the background picture. */
const TITLE_AREA = adaptW(72);
/**
 * Serves as the height of the rim and as both its corner radii, so each curve takes up the rim's
 * full height.
 */
const RIM = adaptW(18);

/** The hot news as numbered issues, the newest first. */
export function StudyAbroadNews() {
  const goBack = useGoBack();
  const { postAnalyticsData } = usePostAnalysisData(PageNames.StudyAbroadNews);
  useVisit(postAnalyticsData, { ending: 'stay' });

  const list = usePagedList('issues', hotNewsPages.load, hotNewsPages);
  // The numbers count down from the total, so the lines are worked out again from all loaded items
  // whenever a page arrives or the total changes. With a total of 37 and 10 items loaded, the
  // issues read 37 to 28, and the next page goes on at 27. The memo keeps the same array through
  // other renders.
  const lines = useMemo(() => issueLines(list.items, list.total), [list.items, list.total]);

  const open = usePressGuard(
    (id: Id) => {
      postAnalyticsData({ button_id: ClickTypes.ArticleDetail, related_id: id });
      newRouteTo(addressTo('article', { id }));
    },
    300,
    'run',
  );

  // The scroll handler writes this value and the animated style reads it, so the title can fade
  // without a render of the whole screen for each scroll event.
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // The header's title is unseen up to an offset of TITLE_AREA, half visible 10 points further and
  // full from 20 points on. Clamping holds the opacity at 0 when a pull makes the offset negative,
  // and at 1 further down.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [TITLE_AREA, TITLE_AREA + 20], [0, 1], 'clamp'),
  }));

  // The list keeps its own status and paging and has just its items exchanged for the lines. A
  // heading has no item, so its date is its key; issueLines joins equal dates into one group,
  // hence no date heads two groups. The end threshold is counted in lengths of the list, so 80 /
  // HEIGHT means 80 points for a list as high as HEIGHT.
  return (
    <View style={styles.page}>
      <SizedPicture
        source={`${FOLDER}/bg_2.png`}
        width={WIDTH}
        height={WIDTH * 1.74}
        style={styles.ground}
      />
      <HeaderFrame
        barStyle="dark-content"
        backgroundImage={contentUrl(`${FOLDER}/header_bg.png`)}
        style={styles.header}
      >
        <HeaderButton label="返回" onPress={goBack} style={styles.back}>
          <ChevronLeft size={32} strokeWidth={1.75} color={colors.title} />
        </HeaderButton>
        <Animated.View style={[styles.title, fade]}>
          <SizedPicture
            alt="留学快讯"
            source={`${FOLDER}/hotspot_report_header.png`}
            width={adaptW(88.1)}
            height={adaptW(24.59)}
          />
        </Animated.View>
      </HeaderFrame>
      <PagedList
        canPull
        list={{ ...list, items: lines }}
        keyOf={({ date, item }) => item?.id ?? date}
        renderItem={({ item: { date, item, displayOrder } }) => (
          <View style={styles.panel}>
            {item ? (
              <IssueCard item={item} displayOrder={displayOrder} onPress={() => open(item.id)} />
            ) : (
              <Text style={styles.date}>{date}</Text>
            )}
          </View>
        )}
        ListHeaderComponent={list.status === 'error' ? undefined : <View style={styles.rim} />}
        loading={<SkeletonRows />}
        empty={<EmptyView title="暂无相关新闻" style={styles.empty} />}
        foot={{ endText: '已加载全部内容' }}
        ListFooterComponentStyle={styles.foot}
        onEndReachedThreshold={80 / HEIGHT}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

/**
 * The rim's top margin leaves the picture's title in view until the list is scrolled. Rim, panels
 * and foot are white, so together they cover the picture as they move up, and the growing foot
 * fills what a short list leaves. The header's title lies over the whole header and must let
 * touches through, or the back button would get none.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { position: 'absolute', top: 0, left: 0 },
  header: { paddingBottom: adaptW(12), backgroundColor: 'transparent' },
  back: { marginLeft: -10 },
  title: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  rim: {
    height: RIM,
    marginTop: TITLE_AREA + adaptW(20),
    borderTopLeftRadius: RIM,
    borderTopRightRadius: RIM,
    backgroundColor: colors.white,
  },
  panel: { backgroundColor: colors.white },
  date: { marginHorizontal: PD_14, marginBottom: 12, fontSize: 13, color: colors.faint },
  empty: { justifyContent: 'flex-start', paddingTop: 50 },
  foot: { flexGrow: 1, paddingBottom: 20, backgroundColor: colors.white },
});
