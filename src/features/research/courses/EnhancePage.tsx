import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { PD_20, WIDTH } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { TabStrip } from '#/ui/lists/TabStrip';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { AdCarousel } from '../shared/AdCarousel';
import { Figure } from '../shared/Figure';
import { Heading } from '../shared/Heading';
import { researchShare } from '../shared/researchShare';
import { useResearchAds } from '../shared/useResearchAds';
import { CaseCard, CourseCard, StoryCard } from './CourseCards';
import { Directions } from './Directions';
import { STUDENT_STORIES } from './studentStories';

const PAGE = PageNames.BackgroundEnhancement;
/** The ads with the room around them. */
const ADS_HEIGHT = 185;

const coursePage = (id?: Id | null) => `${ShareUrlPrefix()}/course/${id}`;

/** The courses of background enhancement, by direction. */
export const EnhancePage = observer(function EnhancePage() {
  const record = useVisit(PAGE);
  const ads = useResearchAds(PAGE);
  const [directions] = useState(() => new Directions());
  useEffect(() => void directions.open(), [directions]);
  const { phases, scrollTo } = useScrollPhases({});
  const { projects, cases } = directions.shown;
  const hasAds = ads.list.length > 0;

  const choose = (id: Id) => {
    void directions.getCase(id);
    scrollTo({ y: hasAds ? ADS_HEIGHT : 0, animated: true });
  };
  const open = (click: number, id: Id, address: string) => {
    record(click, { related_id: id });
    newRouteTo(address);
  };

  const share = researchShare('/course', '背景提升——让你的简历不再单薄');
  return (
    <Page
      header={
        <HeaderV2 title="背景提升" pageInfo={{ page: PageNames.Course }} shareOption={share} />
      }
      status={directions.status}
      onRefresh={directions.open}
    >
      <ScrollView {...phases} stickyHeaderIndices={[1]}>
        {/* Always there, so that the bar below is the second child with or without ads. */}
        <View>
          {hasAds && (
            <AdCarousel
              ads={ads}
              width={WIDTH - 40}
              height={160}
              contentFit="cover"
              style={styles.ads}
            />
          )}
        </View>
        <View style={styles.bar}>
          <TabStrip
            type={1}
            tabsList={directions.tabList}
            selected={directions.marked}
            onPress={choose}
            style={styles.tab}
          />
        </View>
        {projects.map((item, index) => (
          <CourseCard
            key={item.id}
            item={item}
            isLast={index === projects.length - 1}
            onPress={() => open(ClickTypes.BgEnhancementDetail, item.id, coursePage(item.id))}
          />
        ))}
        <Heading title="学生故事" inset={PD_20} />
        {STUDENT_STORIES.map((item) => (
          <StoryCard
            key={item.id}
            item={item}
            onPress={() =>
              open(ClickTypes.ArticleDetail, item.id, addressTo('article', { id: item.id }))
            }
          />
        ))}
        {cases.length > 0 && <Heading title="成功案例" inset={PD_20} />}
        {cases.map((item) => (
          <CaseCard
            key={item.id_news}
            item={item}
            onPress={() =>
              open(ClickTypes.CaseDetail, item.id_news, addressTo('case', { id: item.id_news }))
            }
            onCourse={() => newRouteTo(coursePage(item.course_show_id))}
          />
        ))}
        <Touchable activeOpacity={0.8} onPress={() => newRouteTo('enhance')} style={styles.banner}>
          <Figure path="assets/bt_ky_1vs1.png" less={40} alt="梦校导师一对一科研" />
        </Touchable>
        <BottomSafeSpacer />
      </ScrollView>
    </Page>
  );
});

const styles = StyleSheet.create({
  ads: {
    alignSelf: 'center',
    marginTop: 10,
    marginBottom: 15,
    borderRadius: radii.m,
    overflow: 'hidden',
  },
  bar: { height: 44, backgroundColor: colors.white },
  tab: { paddingTop: 12, fontSize: 15 },
  banner: { marginBottom: PD_20 },
});
