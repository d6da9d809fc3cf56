import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import type { Loose } from '#/core/values/Loose';
import { withoutNulls } from '#/core/values/withoutNulls';
import { addressTo, type ScreenName } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { ChevronRight } from '#/ui/icons';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { BtMentor, BtSuccessCase, ResearchProjectItem, ResearchStory } from '../records';
import { AdCarousel } from '../shared/AdCarousel';
import { CaseStrip } from '../shared/CaseStrip';
import { Figure } from '../shared/Figure';
import { Heading } from '../shared/Heading';
import { MentorItem } from '../shared/MentorItem';
import { researchShare } from '../shared/researchShare';
import { StoryStrip } from '../shared/StoryStrip';
import { useLeadForm } from '../shared/useLeadForm';
import { useResearchAds } from '../shared/useResearchAds';
import { useSlidingContact } from '../shared/useSlidingContact';
import { CategoryTabs } from './CategoryTabs';
import { ProjectCard } from './ProjectCard';
import type { Marker } from './seenMarkers';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** `t` says where the student came from, and is only passed on. */
    enhance: { t?: string };
  }
}

type ResearchCategory = { name: string; list?: ResearchProjectItem[] | null };

type ResearchPageData = Loose<{
  research: ResearchCategory[];
  checkId: Marker[];
  mentor: BtMentor[];
  story: ResearchStory[];
  succ: BtSuccessCase[];
}>;

const PAGE = PageNames.Research;
const TITLE = '梦校导师一对一科研';
const ADS_HEIGHT = 200;

/** Research projects with a mentor of one's own. */
export function SciencePage({ route }: ScreenProps<'enhance'>) {
  const { t = '' } = route.params;
  const record = useVisit(PAGE);
  useEffect(() => void stores.appStore.getKyAdviser(), []);
  const ads = useResearchAds(PAGE);
  const { data, status, reload } = useAnswer('offers', () =>
    api.getResearchList<ResearchPageData>(),
  );
  const { research = [], checkId = [], mentor = [], story = [], succ = [] } = withoutNulls(data);
  const [category, setCategory] = useState(0);
  const { jumpToForm } = useLeadForm();
  const contact = useSlidingContact(jumpToForm);
  const hasAds = ads.list.length > 0;

  const refresh = () => {
    void ads.reload();
    reload();
  };
  const showCategory = (index: number) => {
    setCategory(index);
    contact.scrollTo({ y: hasAds ? ADS_HEIGHT : 0, animated: true });
  };
  const open = (screen: ScreenName, click: number, id?: Id) => {
    record(click, { related_id: id });
    newRouteTo(addressTo(screen, { id, t }));
  };

  return (
    <Page
      header={
        <HeaderV2
          title={TITLE}
          pageInfo={{ page: PAGE }}
          shareOption={researchShare('/research', TITLE)}
        />
      }
    >
      <LoadingView loadingStatus={status} onRefresh={refresh}>
        <ScrollView {...contact.phases} contentContainerStyle={styles.content}>
          {hasAds && (
            <AdCarousel
              ads={ads}
              width={WIDTH}
              height={ADS_HEIGHT}
              contentFit="contain"
              style={styles.ads}
            />
          )}
          <CategoryTabs
            names={research.map(({ name }) => name)}
            markers={checkId}
            current={category}
            onPress={showCategory}
          />
          <View style={[styles.cards, styles.grid]}>
            {research[category]?.list?.map((project) => (
              <ProjectCard
                key={project.id}
                project={project}
                onPress={() => open('projectdetail', ClickTypes.MentorProject, project.id)}
                onContact={jumpToForm}
              />
            ))}
          </View>
          <Heading title="导师阵容">
            <Touchable
              hitSlop={10}
              onPress={() => open('mentorlist', ClickTypes.MentorList)}
              style={BaseStyle.row}
            >
              <Text style={styles.all}>查看全部</Text>
              <ChevronRight size={14} color={colors.faint} />
            </Touchable>
          </Heading>
          <View style={styles.cards}>
            {mentor.map((one) => (
              <MentorItem
                key={one.id}
                item={one}
                onPress={() => open('mentordetail', ClickTypes.MentorDetail, one.id)}
                contact={jumpToForm}
              />
            ))}
          </View>
          <Heading title="学员故事" />
          <StoryStrip stories={story} record={record} />
          <Heading title="录取捷报" />
          <CaseStrip cases={succ} />
          <Touchable
            activeOpacity={0.8}
            onPress={() => newRouteTo(addressTo('research', { t }))}
            style={styles.banner}
          >
            <Figure path="assets/bt_old_btn.png" less={20} alt="更多背景提升项目" />
          </Touchable>
        </ScrollView>
      </LoadingView>
      <FootButton label="立即报名" onPress={() => jumpToForm()} />
      {contact.button}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 90 },
  ads: { marginBottom: -5 },
  cards: { gap: 8, marginHorizontal: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 8 },
  all: { fontSize: 13, lineHeight: 24, color: colors.faint },
  banner: { marginTop: 20 },
});
