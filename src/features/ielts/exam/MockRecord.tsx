/*
 * Lists the student's past mock exams page by page and opens the result of the one pressed. An
 * exam whose score is graded but unseen is first reported to the server as seen, then its row is
 * patched and the unread count is asked for again. Exams without a grade can be opened too, and
 * their cards show a waiting text in place of scores.
 */
import { useNavigation } from '@react-navigation/native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { PagedList } from '#/ui/lists/PagedList';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { answerStyles } from '../answers/answerParts';
import { ScorePanel } from '../answers/ScorePanel';
import { logClick } from '../clickLog';
import { IeltsPage } from '../page/IeltsPage';
import { editorOf, idOf, wholeStatus } from '../page/rows';
import { tints } from '../page/tints';
import { isGraded, isUnseen, type MockExam } from '../records';
import { EXAM_TITLE } from './examPage';

/**
 * Logs after each page that is fetched, so scrolling on or reloading logs again. The answer's code
 * isn't looked at here; the list gets the answer as it came.
 */
async function loadExams(page: number) {
  const answer = await api.getMockExamList<ServerPage<MockExam>>({ page, page_size: 20 });
  logClick('mock_exam_intro', 'record');
  return answer;
}

/** The student's past mock exams. */
export function MockRecord() {
  useVisit(PageNames.MockRecord);
  const list = usePagedList<MockExam>('all', loadExams, { quiet: true });
  const navigation = useNavigation();

  // Marking the score as seen never blocks the way to the result: a refusal code only leaves the
  // row as it was, and the screen opens regardless.
  const { submit: toDetail } = useSubmit(async (_, exam: MockExam) => {
    const mock_exam_id = exam.id;
    if (isGraded(exam) && isUnseen(exam)) {
      const { code } = await api.mockExamClickScore({ mock_exam_id });
      // Changes just this row in the loaded list, which keeps the pages already fetched. It waits
      // for the server's consent, so the row doesn't claim more than was stored.
      if (code === 0) editorOf(list, exam.id)(() => ({ see_score_time: 1 }));
      // Not awaited, so opening the result doesn't depend on how fast this comes back.
      void stores.userStore.getMockUnreadMessage();
    }
    logClick('mock_exam_record_list', 'listitem', { mock_exam_id });
    // The student may have gone elsewhere while the server was being told; opening the result then
    // would pull them away from there.
    if (navigation.isFocused()) newRouteTo(addressTo('mockdetail', { id: exam.id }));
  });

  return (
    <IeltsPage
      title={EXAM_TITLE}
      pageInfo={{ page: PageNames.MockRecord }}
      status={wholeStatus(list)}
      onRefresh={list.reload}
    >
      <PagedList
        list={list}
        keyOf={idOf}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <MokRecordItem exam={item} onPress={() => toDetail(item)} />}
        empty={<EmptyView title="暂无考试记录~" style={styles.empty} />}
        foot={null}
      />
    </IeltsPage>
  );
}

/**
 * Shows either the score panel or the waiting text, decided by `isGraded` alone.
 */
const MokRecordItem = ({ exam, onPress }: { exam: MockExam; onPress: () => void }) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={answerStyles.card}>
    <Text style={styles.time}>{exam.add_time}</Text>
    <Text style={styles.title}>{exam.title}</Text>
    {isGraded(exam) ? (
      <ScorePanel grading={exam} colon="： " advice />
    ) : (
      <Text style={styles.grading}>评分正在生成中，请稍后...</Text>
    )}
  </Touchable>
);

/**
 * `grading` needs `overflow: 'hidden'` because iOS doesn't clip a text's background to its rounded
 * corners without it.
 */
const styles = createAdaptiveStyleSheet({
  list: { paddingTop: 8, paddingBottom: 24 },
  empty: { backgroundColor: 'transparent' },
  time: { fontSize: 12, lineHeight: 17, color: colors.faint },
  title: {
    marginTop: 4,
    marginBottom: 10,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: colors.title,
  },
  grading: {
    overflow: 'hidden',
    borderRadius: 8,
    fontSize: 13,
    lineHeight: 40,
    textAlign: 'center',
    color: colors.faint,
    backgroundColor: tints.panel,
  },
});
