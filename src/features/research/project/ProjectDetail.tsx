import { ScrollView, StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { adaptFontSize, WIDTH } from '#/core/device/layout';
import type { Loose } from '#/core/values/Loose';
import { withoutNulls } from '#/core/values/withoutNulls';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { footerRecord } from '#/ui/detail/footerRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { BtMentor, BtSuccessCase, ResearchStory } from '../records';
import { BarTabs } from '../shared/BarTabs';
import { CaseStrip } from '../shared/CaseStrip';
import { Figure } from '../shared/Figure';
import { MentorItem } from '../shared/MentorItem';
import { researchShare } from '../shared/researchShare';
import { StoryStrip } from '../shared/StoryStrip';
import { useLeadForm } from '../shared/useLeadForm';
import { ANCHORS } from './anchors';
import { Benefits } from './Benefits';
import { ProjectSection } from './ProjectSection';
import { useAnchors } from './useAnchors';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    projectdetail: { id?: Id };
  }
}

type ResearchProjectDetail = Loose<{
  title: string;
  title_eng: string;
  bgpic: string;
  item_content: string;
  /** An empty record where the project has none. */
  mentor: BtMentor;
  story: ResearchStory[];
  succ: BtSuccessCase[];
}>;

const PAGE = PageNames.MentorProject;
const BANNER = { width: WIDTH, height: 158 };

export function ProjectDetail({ route }: ScreenProps<'projectdetail'>) {
  const { id = '' } = route.params;
  const analytics = usePostAnalysisData(PAGE, id);
  useScreenRecords(analytics);
  const record = footerRecord({ pageId: PAGE, f_related_id: id });
  const anchors = useAnchors(analytics);
  const { jumpToForm, isBusy } = useLeadForm({ waitsForAdviser: true });
  const { data, status, reload } = useAnswer(id, () =>
    api.getResearchDetail<ResearchProjectDetail>(id),
  );
  const project = withoutNulls(data);
  const { title = '科研项目', item_content, mentor, story = [], succ = [] } = project;

  const openMentor = (mentorId: Id) => {
    record(ClickTypes.MentorDetail, { related_id: mentorId });
    newRouteTo(addressTo('mentordetail', { id: mentorId }));
  };
  const signUp = () =>
    jumpToForm(() => {
      void api.askcount(id);
      record(ClickTypes.Online);
    });

  const share = researchShare(`/research/${id}`, title, item_content);
  return (
    <Page
      header={
        <HeaderV2
          title="项目详情"
          pageInfo={{ page: PAGE, f_related_id: id }}
          shareOption={share}
        />
      }
    >
      <LoadingView loadingStatus={status} onRefresh={reload}>
        <ScrollView
          {...anchors.scroller}
          stickyHeaderIndices={[1]}
          contentContainerStyle={styles.content}
        >
          <View style={styles.banner}>
            <SizedPicture {...BANNER} source={project.bgpic} style={styles.layer} />
            <SizedPicture {...BANNER} source="assets/bt_detail_bg_cover.png" style={styles.layer} />
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <Text numberOfLines={2} style={styles.english}>
              {project.title_eng}
            </Text>
          </View>
          <View>
            <BarTabs
              names={ANCHORS}
              current={anchors.current}
              onPress={anchors.select}
              bar={<View style={styles.bar} />}
              look={tabLook}
            />
          </View>
          <ProjectSection title="项目介绍" subTitle="Project introduction">
            <MutiRowText
              onlyExpand
              viewStyle={styles.inset}
              textStyle={styles.introduction}
              btnStyle={styles.unfold}
              btnTextStyle={styles.unfoldWord}
            >
              {item_content}
            </MutiRowText>
          </ProjectSection>
          {mentor?.id ? (
            <ProjectSection title="导师介绍" subTitle="Mentor Introduction">
              <View style={styles.inset}>
                <MentorItem isGrey item={mentor} onPress={() => openMentor(mentor.id)} />
              </View>
            </ProjectSection>
          ) : null}
          <ProjectSection title="我们的优势" subTitle="Our Advantages">
            <Figure path="assets/bt_detail_advan.png" less={12} alt="我们的优势" />
          </ProjectSection>
          <ProjectSection title="你将获得" subTitle="You will get">
            <Benefits />
          </ProjectSection>
          <ProjectSection {...anchors.place(1)} title="进度安排" subTitle="sche  dule">
            <Figure path="assets/bt_detail_progress.png" less={48} alt="进度安排" />
          </ProjectSection>
          {story.length > 0 && (
            <ProjectSection {...anchors.place(2)} title="学员故事" subTitle="Student story">
              <StoryStrip stories={story} record={record} />
            </ProjectSection>
          )}
          {succ.length > 0 && (
            <ProjectSection {...anchors.place(3)} title="录取捷报" subTitle="Admission Good News">
              <CaseStrip cases={succ} />
            </ProjectSection>
          )}
        </ScrollView>
      </LoadingView>
      <FootButton label="立即报名" isBusy={isBusy} onPress={signUp} />
    </Page>
  );
}

const tabLook = StyleSheet.create({
  row: { height: 42 },
  name: { fontSize: adaptFontSize(12), color: colors.text },
  current: { fontSize: adaptFontSize(13), fontWeight: '600', color: colors.brand },
});

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  banner: {
    ...BANNER,
    justifyContent: 'center',
    gap: 6,
    marginBottom: -20,
    paddingHorizontal: 24,
    paddingBottom: 20,
    backgroundColor: colors.brand,
  },
  layer: { position: 'absolute', top: 0, left: 0 },
  title: {
    fontSize: 22,
    lineHeight: 30,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.white,
  },
  english: {
    fontSize: adaptFontSize(13),
    lineHeight: 18,
    textAlign: 'center',
    color: colors.white,
  },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: 26,
    height: 5,
    borderRadius: 3,
    backgroundColor: colors.brand,
  },
  inset: { marginHorizontal: 24 },
  introduction: { marginBottom: 0, fontSize: adaptFontSize(12), lineHeight: 20 },
  unfold: { position: 'absolute', right: 0, bottom: 0, height: 20, marginBottom: 0 },
  unfoldWord: { fontSize: 12, lineHeight: 16 },
});
