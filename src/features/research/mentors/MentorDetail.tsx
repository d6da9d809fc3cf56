import { ScrollView, StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import type { Loose } from '#/core/values/Loose';
import { withoutNulls } from '#/core/values/withoutNulls';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { footerRecord } from '#/ui/detail/footerRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useAnswer } from '#/ui/page/useAnswer';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors, radii } from '#/ui/theme';
import type { BtMentor, BtResearch, BtSuccessCase } from '../records';
import { CaseStrip } from '../shared/CaseStrip';
import { Heading } from '../shared/Heading';
import { researchShare } from '../shared/researchShare';
import { useLeadForm } from '../shared/useLeadForm';
import { MentorProfile, OtherMentor } from './MentorProfile';
import { MentorProjectCard } from './MentorProjectCard';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** `t` says where the student came from, and is only passed on. */
    mentordetail: { id?: Id; t?: string };
  }
}

type MentorPage = BtMentor &
  Loose<{ research: BtResearch[]; succ: BtSuccessCase[]; other: BtMentor[] }>;

const PAGE = PageNames.MentorDetail;
const GROUND = contentUrl('assets/bt_detail_head_bg.png');

export function MentorDetail({ route }: ScreenProps<'mentordetail'>) {
  const { id = '', t = '' } = route.params;
  useScreenRecords(usePostAnalysisData(PAGE, id));
  const record = footerRecord({ pageId: PAGE, f_related_id: id });
  const { jumpToForm, isBusy } = useLeadForm({ mentorId: id, waitsForAdviser: true });
  const { data, status, reload } = useAnswer(id, () => api.getBtMentorDetail<MentorPage>(id));
  const mentor = { id, name_mentor: '导师', univ_mentor: '', ...withoutNulls(data) };
  const { research = [], succ = [], other = [] } = mentor;

  const openProject = (project: BtResearch) => {
    record(ClickTypes.MentorProject);
    newRouteTo(addressTo('projectdetail', { id: project.id }));
  };
  const openMentor = (next: BtMentor) => {
    record(ClickTypes.MentorDetail, { related_id: next.id });
    newRouteTo(addressTo('mentordetail', { id: next.id, t }));
  };
  const signUp = () => jumpToForm(() => footerRecord({ pageId: PAGE })(ClickTypes.Online));

  const name = mentor.univ_mentor + mentor.name_mentor;
  const share = researchShare(
    `/rp/${id}`,
    name,
    `${name}教授，已成功指导多位学员完成科研项目并收获名校offer`,
  );

  return (
    <View style={styles.page}>
      <HeaderV2
        title="导师详情"
        barStyle="light-content"
        backgroundImage={GROUND}
        style={styles.header}
        pageInfo={{ page: PAGE, f_related_id: id }}
        shareOption={{ ...share, shareIcon: mentor.pic_mentor || share.shareIcon }}
      />
      <LoadingView loadingStatus={status} onRefresh={reload}>
        <View style={styles.page}>
          <SizedPicture source={GROUND} width={WIDTH} height={200} style={styles.ground} />
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.card}>
              <MentorProfile mentor={mentor} />
            </View>
            {research.length > 0 && (
              <View style={styles.card}>
                <Heading title="科研项目" />
                <View style={styles.grid}>
                  {research.map((project) => (
                    <MentorProjectCard
                      key={project.id}
                      project={project}
                      onPress={() => openProject(project)}
                      onContact={jumpToForm}
                    />
                  ))}
                </View>
              </View>
            )}
            {succ.length > 0 && (
              <View style={styles.card}>
                <Heading title="成功案例" />
                <CaseStrip cases={succ} />
              </View>
            )}
            {other.length > 0 && (
              <View style={styles.card}>
                <Heading title="看了TA的人还看了" />
                {other.map((one) => (
                  <OtherMentor key={one.id} mentor={one} onPress={() => openMentor(one)} />
                ))}
              </View>
            )}
          </ScrollView>
        </View>
      </LoadingView>
      <FootButton label="立即报名" isBusy={isBusy} onPress={signUp} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { backgroundColor: colors.brand },
  ground: { position: 'absolute', top: 0, left: 0 },
  content: { gap: 10, padding: 12, paddingTop: 50 },
  card: { paddingBottom: 12, borderRadius: radii.l, backgroundColor: colors.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginLeft: 12 },
});
