/*
 * Draws a college's page as one scroll view: a card, a bar of tabs that sticks to the top, and a
 * section for each kind of material that has something to show. Scrolling and tapping meet in
 * useSectionMark. section() registers each section's view through place, scroll offsets pass
 * through the throttle to follow, and tabAt picks the tab that setSelected then marks. A tap on
 * the bar goes the other way, through goTo and offsetOf. The page's height is kept as state too,
 * because the last section is sized from it.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { WebUrlPrefix } from '#/api/clientConfig';
import { ArticleListItem } from '#/cards/articles/ArticleListItem';
import { PD_20 } from '#/core/device/layout';
import { config } from '#/core/settings/config';
import { RootNavigation } from '#/navigation/RootNavigation';
import { CaseItem } from '#/ui/lists/CaseItem';
import { TabStrip } from '#/ui/lists/TabStrip';
import { useSectionMark } from '#/ui/scroll/useSectionMark';
import { useThrottle } from '#/ui/scroll/useThrottle';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { colors } from '#/ui/theme';
import { VideoItem } from '#/ui/video/VideoItem';
import { Heading } from '../Heading';
import { BookletBanner, CollegeCard, Departments, Destinations, MoreLink } from './CollegeRows';
import {
  type CollegeRecord,
  type CollegeTab,
  offsetOf,
  TAB_BAR_HEIGHT,
  tabAt,
} from './collegeRecord';

/**
 * The url is handed on as it stands, null and undefined included, so callers that need a real page
 * check it first, as the booklet banner does.
 */
const openPage = (url?: string | null) => RootNavigation.navigate('webview', { url });
const openArticle = (id: Id) => RootNavigation.navigate('article', { id });

/** A college's page under its bar of anchors. */
export function CollegeSections({ college }: { college: CollegeRecord }) {
  // tabs and the sections are decided apart: readCollege drops a tab only after a successful,
  // empty answer, so a failed answer leaves a tab with no section under it.
  const { base, majors, destinations, videos, articles, cases, tabs, hasMore } = college;
  // '简介' has no entry in readCollege's isEmpty, so its tab is never filtered out and is a valid
  // first choice.
  const [selected, setSelected] = useState<CollegeTab>('简介');
  // Zero until the first layout, when Math.max keeps the last section's minimum height from going
  // negative. At a height of 700 that section gets at least 700 - 45 = 655.
  const [height, setHeight] = useState(0);
  const { scroller, place, follow, goTo } = useSectionMark<CollegeTab>({
    // A section with its top at 645 has the offset 600 and is marked once the scroll passes 570,
    // since tabAt counts it 30 early.
    sectionAt: (offset, { places }) => tabAt(places, offset),
    // The bar's height is already taken off here, so a section scrolled to this offset starts just
    // below the bar, not behind it.
    offsetOf: (tab, { places }) => offsetOf(places, tab),
    onMark: setSelected,
  });
  const followSlowly = useThrottle(follow, 500);

  // Videos and articles differ in both site and infotype. WebUrlPrefix() is called inside the
  // press handler, so its value is the one at the time of the tap.
  const openList = (site: string, infotype: number) =>
    openPage(
      `${site}/school/list?school_id=${base.id ?? ''}&t=123&infotype=${infotype}&collegetype=1`,
    );
  // The search goes by the college's Chinese name, not its id.
  const searchCases = () =>
    RootNavigation.navigate('search', { tab: 2, keywords: base.college_cname ?? '' });

  // The last one is high enough to come up to the bar.
  const section = (tab: CollegeTab, title: string, content: ReactNode) => (
    <View
      {...place(tab)}
      style={tab === tabs.at(-1) && { minHeight: Math.max(0, height - TAB_BAR_HEIGHT) }}
    >
      <Heading>{title}</Heading>
      {content}
    </View>
  );

  // The sticky index counts direct children: CollegeCard is 0 and the bar is 1. Anything put in
  // before the bar has to move that index too.
  return (
    <ScrollView
      {...scroller}
      stickyHeaderIndices={[1]}
      onScroll={({ nativeEvent }) => followSlowly(nativeEvent.contentOffset.y)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.page}
    >
      <CollegeCard base={base} />
      <View style={styles.bar}>
        <TabStrip
          type={1}
          tabsList={tabs.map((name) => ({ id: name, name }))}
          selected={selected}
          onPress={(tab) => goTo(tab as CollegeTab)}
          style={styles.tab}
          viewStyle={tabs.length < 4 && styles.fewTabs}
        />
      </View>
      {section(
        '简介',
        '学校简介',
        <MutiRowText viewStyle={styles.inset}>{base.college_desc ?? ''}</MutiRowText>,
      )}
      {majors && section('专业', '本科院系', <Departments {...majors} />)}
      {base.enter_report_url ? (
        <BookletBanner
          name={base.college_cname ?? ''}
          onPress={() => openPage(base.enter_report_url)}
        />
      ) : null}
      {destinations.length > 0 && section('去向', '留学去向', <Destinations list={destinations} />)}
      {videos.length > 0 &&
        section(
          '视频',
          '视频讲座',
          <>
            <View style={styles.videos}>
              {videos.map((video) => (
                <VideoItem key={video.id} data={video} onPress={() => openArticle(video.id)} />
              ))}
            </View>
            {hasMore.videos && (
              <MoreLink text="查看更多视频讲座" onPress={() => openList(config.webHost, 1)} />
            )}
          </>,
        )}
      {articles.length > 0 &&
        section(
          '资讯',
          '留学资讯',
          <>
            <View style={styles.inset}>
              {articles.map((article) => (
                <ArticleListItem
                  key={article.id}
                  data={article}
                  onPress={() => openArticle(article.id)}
                />
              ))}
            </View>
            {hasMore.articles && (
              <MoreLink text="查看更多留学资讯" onPress={() => openList(WebUrlPrefix(), 2)} />
            )}
          </>,
        )}
      {cases.length > 0 &&
        section(
          '案例',
          '相关案例',
          <>
            {cases.map((one) => (
              <CaseItem key={one.id_news} data={one} onPress={() => openPage(one.url)} />
            ))}
            {hasMore.cases && <MoreLink text="查看更多相关案例" onPress={searchCases} />}
          </>,
        )}
    </ScrollView>
  );
}

/**
 * The bar takes its height from TAB_BAR_HEIGHT because offsetOf subtracts the same constant. Its
 * white background hides the sections that pass beneath it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { height: TAB_BAR_HEIGHT, justifyContent: 'flex-end', backgroundColor: colors.white },
  tab: { fontSize: 15 },
  fewTabs: { justifyContent: 'space-around' },
  inset: { marginHorizontal: PD_20 },
  videos: { gap: 12 },
});
