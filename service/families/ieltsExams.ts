/*
 * Runs mock speaking exams: starting one, storing a recording for each question, completing it and
 * marking its score as seen. All exams lie in one array in memory, where newExam adds them and
 * withOwnExam finds them for their owner. An exam's time is infinite until mockExamComplete sets
 * it, and the list and the unread count include completed exams alone. On loading, a set of
 * finished exams is made for CLIENT if there is one.
 */
import { nth } from '../data/dice.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { CLIENT } from '../ielts/answers.ts';
import { countUnseen, type Gradable, gradingOf } from '../ielts/grading.ts';
import { soundUrl } from '../ielts/sounds.ts';
import { QUESTIONS, type Question, TALKS } from '../ielts/talks.ts';
import { topicRecord } from '../ielts/topicRecord.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import type { User } from '../students/users.ts';

type Exam = Gradable & {
  owner: User;
  questions: Question[];
  /** By the question's id. */
  recordings: Map<number, { answer_audo: string; answer_audo_duration: number }>;
};

const DAY = 86_400_000;
/** The time of an exam that hasn't been completed, and so isn't graded either. */
const NOT_YET = Number.POSITIVE_INFINITY;

const exams: Exam[] = [];

const ofPart = (part: number) => QUESTIONS.filter(({ talk }) => talk.talk_part === part);

/** Twelve questions from a talk of Part 1 on, a cue card, and the discussion that belongs to it. */
function newExam(owner: User): Exam {
  // The number of exams so far gives the next id and varies the questions. Ids stay unique because
  // exams aren't removed from the array.
  const turn = exams.length;
  // Moves the starting point from exam to exam: at turn 8, 8 % 6 is 2, so talks with an id above 2
  // remain.
  const opening = ofPart(1).filter(({ talk }) => talk.id > turn % 6);
  const card = nth(ofPart(2), turn);
  const discussion = ofPart(3).filter(({ talk }) => talk.talk_type === card.talk.talk_type);
  // examRow takes the title from place 12, so the cue card must follow exactly twelve opening
  // questions.
  const questions = [...opening.slice(0, 12), card, ...discussion];
  const exam = { id: turn + 1, owner, time: NOT_YET, questions, recordings: new Map() };
  exams.push(exam);
  return exam;
}

for (let place = 0; CLIENT && place < 22; place += 1) {
  const exam = newExam(CLIENT);
  // The exams lie 2.3 days apart going back, so place 0 is 2.3 days old and place 21 is 50.6.
  exam.time = Date.now() - (place + 1) * 2.3 * DAY;
  // The second exam stays unseen and the third is never graded, so the list shows these states
  // too.
  exam.seenAt = place === 1 ? undefined : 1;
  exam.isNeverGraded = place === 2;
  // The exam that is never graded lacks a recording for its first question.
  for (const { id, talk } of exam.questions.slice(exam.isNeverGraded ? 1 : 0)) {
    // Gives 85 to 99 seconds for Part 2 and 16 to 30 for the others. Question 40 at place 3 in
    // Part 1 gets 16 + 43 % 15 = 29.
    const seconds = (talk.talk_part === 2 ? 85 : 16) + ((id + place) % 15);
    exam.recordings.set(id, {
      answer_audo: soundUrl(`exam-${exam.id}-${id}`, seconds),
      answer_audo_duration: seconds,
    });
  }
}

/**
 * Unfinished exams must go before the sort, since the difference of two infinite times is NaN. The
 * filter's new array also keeps exams in order of creation.
 */
const completedBy = (user: User) =>
  exams
    .filter(({ owner, time }) => owner === user && time !== NOT_YET)
    .sort((a, b) => b.time - a.time);

const examRow = (exam: Exam) => ({
  id: exam.id,
  title: `口语模考 · ${exam.questions[12]?.talk.talk_name}`,
  add_time: exam.time === NOT_YET ? '' : beijingTime(exam.time).slice(0, 16),
  ...gradingOf(exam),
});

function examRecord(exam: Exam) {
  // Groups the exam's questions by talk, in the order of TALKS, and leaves out talks without a
  // question in this exam. A question not yet recorded has user_answer undefined.
  const talksOf = (part: number) =>
    TALKS.filter(({ talk_part }) => talk_part === part)
      .map(({ id, talk_name }) => ({
        id,
        talk_name,
        topics: exam.questions
          .filter(({ talk }) => talk.id === id)
          .map((question) => ({
            ...topicRecord(question),
            user_answer: exam.recordings.get(question.id),
          })),
      }))
      .filter(({ topics }) => topics.length > 0);
  return {
    ...examRow(exam),
    topics_and_answer: { part1: talksOf(1), part2: talksOf(2), part3: talksOf(3) },
  };
}

const withOwnExam = (answer: (exam: Exam, fields: Fields) => unknown) =>
  forUser(({ user, fields }) => {
    // An exam of another user gets the same refusal as an id that doesn't exist.
    const exam = exams.find(
      ({ id, owner }) => id === Number(fields.mock_exam_id) && owner === user,
    );
    return exam ? (answer(exam, fields) ?? {}) : new Refusal('模考记录不存在');
  });

export const ieltsExams: Family = {
  'ielts/index/mockExam': forUser((call) =>
    call.fields.mock_exam_id ? withOwnExam(examRecord)(call) : examRecord(newExam(call.user)),
  ),

  'ielts/index/myMockExamList': forUser(({ user, fields }) =>
    pageOf(completedBy(user).map(examRow), fields),
  ),

  'ielts/index/mockExamReleaseAudio': withOwnExam(({ questions, recordings }, fields) => {
    const question = questions.find(({ id }) => id === Number(fields.topic_id));
    if (!question) return new Refusal('题目不存在');
    // A second recording for the same question replaces the first.
    recordings.set(question.id, {
      answer_audo: String(fields.answer_audo),
      answer_audo_duration: Number(fields.answer_audo_duration),
    });
    return {};
  }),

  'ielts/index/mockExamComplete': withOwnExam((exam) => {
    // The first completion turns infinity into the current time. A repeated call keeps that
    // earlier time.
    exam.time = Math.min(exam.time, Date.now());
  }),

  'ielts/index/mockExamClickScore': withOwnExam((exam) => {
    exam.seenAt ??= Date.now();
  }),

  'ielts/index/mockExamUnreadMessageCount': forUser(({ user }) => countUnseen(completedBy(user))),
};
