/*
 * Shows the result of one mock exam on two tabs, the grading advice and the student's own answers.
 * The exam is fetched by its id, and whether it is graded decides between scores and a waiting
 * notice. The `untaken` flag from the route changes that notice into an offer to complete the exam
 * again. When the server accepts, the flag is cleared from the route, and the new parameters bring
 * back the ordinary view.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import type { ScreenProps } from '#/navigation/screenProps';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AdviceBlocks } from '../answers/AdviceBlocks';
import { AudioBar } from '../audio/AudioBar';
import { useSoundEndsWithScreen } from '../audio/useSoundEndsWithScreen';
import { logClick } from '../clickLog';
import { Art, Backdrop } from '../page/Art';
import { IeltsPage } from '../page/IeltsPage';
import { PillButton } from '../page/PillButton';
import { tints } from '../page/tints';
import { isGraded, type MockExam } from '../records';
import { EXAM_TITLE } from './examPage';
import { PARTS, questionsOf } from './questionsOf';
import { ScoreCard } from './ScoreCard';

declare module '#/navigation/screenProps' {
  // Merged into the shared interface, which is how `ScreenProps<'mockdetail'>` knows these
  // parameters.
  interface RouteParams {
    /** `untaken`: the server hasn't confirmed the exam's end, so it may never grade it. */
    mockdetail: { id?: string; untaken?: unknown };
  }
}

const LOG_PAGE = 'mock_exam_record_detail';
/**
 * The labels also serve as the tabs' keys and state values, so rewording one means changing the
 * comparisons in `Result` as well.
 */
const TABS = ['评分建议', '我的回答'] as const;

/** An exam's result. Nothing is asked without an id: the server would take that for a new exam. */
export function MockDetail({ route }: ScreenProps<'mockdetail'>) {
  const { id, untaken } = route.params;
  // `Result` is a component of its own so that its hooks, the request among them, run only when
  // there is an id. An empty id counts as none.
  return id ? <Result id={id} untaken={isSet(untaken)} /> : <IeltsPage {...FRAME} status="error" />;
}

function Result({ id: mock_exam_id, untaken }: { id: string; untaken: boolean }) {
  useVisit(PageNames.MockDetail, { f_related_id: mock_exam_id });
  useSoundEndsWithScreen();
  const {
    status,
    data: exam,
    reload,
  } = useAnswer(mock_exam_id, () => api.getMockExam<MockExam>({ mock_exam_id }), {
    keepsShown: true,
    // A failure without a message stays silent instead of showing an empty toast.
    onFail: (message) => message && toast.text(message),
  });
  // The advice tab is the one open at first, so its view is logged here, once per exam id. Coming
  // back to it by a press isn't logged again.
  useEffect(() => logClick(LOG_PAGE, 'suggestions', { mock_exam_id }), [mock_exam_id]);

  const navigation = useNavigation();
  // Repeats the request that should have ended the exam. On a refusal the flag stays, and with it
  // the button, so the student can try again.
  const { submit: resend, isSending } = useSubmit(async () => {
    const { code, message } = await api.completeExam({ mock_exam_id });
    // Left in the address, it would come back with a browser's reload.
    if (code === 0) navigation.setParams({ untaken: undefined });
    else if (message) toast.text(message);
  });

  const [tab, setTab] = useState<(typeof TABS)[number]>('评分建议');
  // Grading may arrive while the screen is open, so each press on the advice tab fetches the exam
  // again, even when that tab is already chosen. The answers tab uses the data at hand and only
  // logs.
  const choose = (chosen: typeof tab) => {
    setTab(chosen);
    if (chosen === '评分建议') void reload();
    else logClick(LOG_PAGE, 'my_answer', { mock_exam_id });
  };

  // The score card is held back only while the exam is both unconfirmed and ungraded. Grades that
  // did arrive are shown even if the route still says `untaken`.
  return (
    <IeltsPage {...FRAME} status={status} onRefresh={reload}>
      {exam && (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <LinearGradient colors={[tints.blue, colors.page]} style={styles.backdrop} />
          <Art name="speak_detail_title.png" style={styles.title} />
          {(!untaken || isGraded(exam)) && <ScoreCard exam={exam} />}
          <View role="tablist" style={styles.tabs}>
            {TABS.map((name) => (
              <Touchable
                key={name}
                role="tab"
                aria-selected={name === tab}
                onPress={() => choose(name)}
                style={styles.tab}
              >
                {name === tab && <Backdrop name="speak_tab.png" />}
                <Text style={[styles.tabName, name === tab && { color: colors.white }]}>
                  {name}
                </Text>
              </Touchable>
            ))}
          </View>
          <View style={styles.card}>
            {tab === '评分建议' ? (
              <Advice exam={exam}>
                {untaken && (
                  <>
                    <Text style={styles.text}>模考结果尚未确认提交成功，暂无评分</Text>
                    <PillButton
                      title={isSending ? '提交中...' : '重新提交'}
                      onPress={resend}
                      style={styles.resend}
                    />
                  </>
                )}
              </Advice>
            ) : (
              <Answers exam={exam} id={mock_exam_id} />
            )}
          </View>
        </ScrollView>
      )}
    </IeltsPage>
  );
}

/** `children`: why there is none, unless it is on its way. */
function Advice({ exam, children }: { exam: MockExam; children: ReactNode }) {
  // Grades win over `children`, so a leftover `untaken` flag can't hide advice that exists.
  if (isGraded(exam)) return <AdviceBlocks grading={exam} unit=" 分" overallName="综合" hasDots />;
  // For a confirmed exam the caller's `untaken && …` yields false, and the fallback says that the
  // scores are being made. For an unconfirmed one the notice and the resend button take its place.
  return (
    <View style={styles.waiting}>
      <Art name="score-null.png" style={styles.none} />
      {children || <Text style={styles.text}>正在生成中，请稍后...</Text>}
      <Text style={styles.hint}>可以先点击“我的回答”回顾问题和答案</Text>
    </View>
  );
}

/**
 * Lists the questions under their parts, in the order of `PARTS`. A part without questions still
 * gets its heading, and a question without an answer is shown with an undefined address and
 * duration for its audio.
 */
function Answers({ exam, id: mock_exam_id }: { exam: MockExam; id: string }) {
  const questions = questionsOf(exam);
  return PARTS.map((part) => (
    <Fragment key={part}>
      <Text style={styles.part}>Part{part}</Text>
      {questions
        .filter((question) => question.part === part)
        .map(({ id: topic_id, talk_id, topic, user_answer }) => (
          <View key={topic_id} style={styles.answer}>
            <Text style={styles.text}>{topic}</Text>
            <AudioBar
              uri={user_answer?.answer_audo}
              duration={user_answer?.answer_audo_duration}
              playerLog={() => logClick(LOG_PAGE, 'palyaudio', { talk_id, topic_id, mock_exam_id })}
            />
          </View>
        ))}
    </Fragment>
  ));
}

/**
 * `ground` is handed to the page through `FRAME`, while `backdrop` lies inside the scroll view and
 * moves with the content.
 */
const styles = createAdaptiveStyleSheet({
  ground: { position: 'absolute', width: '100%', height: '50%', backgroundColor: tints.blue },
  page: { backgroundColor: colors.page },
  content: { padding: 14, paddingBottom: 40, gap: 12 },
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 280 },
  title: { width: 200, height: 44 },
  tabs: { flexDirection: 'row', padding: 4, borderRadius: 22, backgroundColor: colors.white },
  tab: { flex: 1 },
  tabName: {
    fontSize: 15,
    lineHeight: 36,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.text,
  },
  card: { padding: 16, gap: 16, borderRadius: 12, backgroundColor: colors.white },
  waiting: { alignItems: 'center', gap: 6, paddingVertical: 24 },
  none: { width: 160, height: 120 },
  text: { fontSize: 14, lineHeight: 20, color: colors.title },
  hint: { fontSize: 12, lineHeight: 17, color: colors.faint },
  resend: { alignSelf: 'stretch', marginVertical: 12 },
  part: { fontSize: 16, lineHeight: 22, fontWeight: '700', color: tints.blue },
  answer: { gap: 8 },
});

/**
 * Has to come after `styles`, which it reads as the module loads. The components above may use it
 * all the same, since they read it only when they render.
 */
const FRAME = { title: EXAM_TITLE, isDark: true, ground: <View style={styles.ground} /> };
