/*
 * Serves speaking practice: the talks and their questions, the recorded answers of all users,
 * likes, privacy and scores. Everything is derived from the shared answers array, which
 * ReleaseAudio extends and the other handlers filter by question, author or grading. answerRecord
 * decides what a user may learn of an answer, and both answer lists and the question page go
 * through it. Changes to an answer by its owner pass through changeOwn, whereas clickLike is open
 * to other users.
 */
import { keptFile } from '../content/files.ts';
import { type Call, type Family, type Fields, forUser, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { type Answer, addAnswer, answers } from '../ielts/answers.ts';
import { countUnseen, gradingOf, isGraded } from '../ielts/grading.ts';
import { QUESTIONS, questionOf, TALK_TYPES, TALKS, type Talk } from '../ielts/talks.ts';
import { topicRecord } from '../ielts/topicRecord.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import type { User } from '../students/users.ts';

/** At 128 kbit/s. */
const BYTES_A_SECOND = 16_000;
const NO_ANSWER = new Refusal('录音不存在');
const NO_QUESTION = new Refusal('题目不存在');

/**
 * Authors are matched by token, the same value that likedBy stores and talkRecord counts people
 * by.
 */
const isBy = (user: User) => (answer: Answer) => answer.author.token === user.info.token;
const answersTo = (id: unknown) => answers.filter(({ question }) => question.id === Number(id));
const answerOf = ({ answer_id }: Fields) => answers.find(({ id }) => id === Number(answer_id));
/**
 * oldLikes is a fixed starting number, and each user in the set adds one: 12 old likes and 3 users
 * give 15.
 */
const likesOf = ({ oldLikes, likedBy }: Answer) => oldLikes + likedBy.size;
const talksOf = (some: Answer[]) => new Set(some.map(({ question }) => question.talk));
const scoredOf = (user: User) => answers.filter(isBy(user)).filter(isGraded);

/** Others learn neither the sound nor the scores of a private answer. */
function answerRecord(answer: Answer, user: User) {
  const { id, question, author, overted, answer_audo, answer_audo_duration } = answer;
  // For a private answer of someone else the last spread receives false, which adds nothing, so
  // the sound and the grading are absent rather than empty.
  return {
    id,
    talk_id: question.talk.id,
    topic_id: question.id,
    guest_id: author.id_guest,
    name: author.nicker,
    avatar: author.avatar,
    add_time: beijingTime(answer.time).slice(0, 16),
    overted,
    like_count: likesOf(answer),
    user_is_like: Number(answer.likedBy.has(user.info.token)),
    answer_audo_duration,
    ...((overted === 1 || isBy(user)(answer)) && { answer_audo, ...gradingOf(answer) }),
  };
}

function talkRecord(talk: Talk, user: User) {
  // Taking topics and isNew out keeps them from being spread into the record, which gives a count
  // and a number in their place.
  const { topics, isNew, ...names } = talk;
  const all = answers.filter(({ question }) => question.talk === talk);
  // The sets count people and questions once, however often they recur. Three answers by one user
  // to two questions give answer_user 1, answer_total 3 and, for that user, user_answered 2.
  return {
    ...names,
    topic_count: topics.length,
    quarter_status: Number(isNew),
    quarter_name: '9-12月',
    answer_user: new Set(all.map(({ author }) => author.token)).size,
    answer_total: all.length,
    user_answered: new Set(all.filter(isBy(user)).map(({ question }) => question)).size,
    percent: '已练 ',
  };
}

/** These lists don't say which page they are. */
function answerPage(rows: Answer[], fields: Fields, record: (answer: Answer) => object) {
  // record runs after paging, so records are built for the rows of one page and not for the whole
  // list.
  const { data, last_page } = pageOf(rows, fields);
  return { data: data.map(record), last_page };
}

const changeOwn = (change: (answer: Answer, fields: Call['fields']) => void) =>
  forUser(({ user, fields }) => {
    const answer = answerOf(fields);
    // An answer of somebody else is refused like a missing one, before change can touch it.
    if (!answer || !isBy(user)(answer)) return NO_ANSWER;
    change(answer, fields);
    return {};
  });

export const ieltsPractice: Family = {
  'ielts/index/createClickLog': () => ({}),

  'ielts/index/talkOptions': () => ({
    talk_part: [1, 2, 3].map((part) => ({ code: String(part), name: `Part${part}` })),
    talk_type: TALK_TYPES.map((name, index) => ({ code: String(index + 1), name })),
  }),

  'ielts/index/talkList': forUser(({ user, fields }) => {
    // Codes count from 1, as talkOptions gives them, so code 1 is place 0. A missing or unknown
    // code gives undefined, and the filter below then lets all types through.
    const type = TALK_TYPES[Number(fields.talk_type) - 1];
    const found = TALKS.filter(
      (talk) => talk.talk_part === Number(fields.talk_part) && (!type || talk.talk_type === type),
    );
    const { data, total } = pageOf(found, fields);
    return { list: data.map((talk) => talkRecord(talk, user)), total_count: total };
  }),

  'ielts/index/topicDetail': forUser(({ user, fields }) => {
    const talk = TALKS.find(({ id }) => id === Number(fields.talk_id));
    if (!talk) return NO_QUESTION;
    const question = QUESTIONS.find(
      (one) => one.talk === talk && one.topic_no === Number(fields.topic_no),
    );
    // Without a question the id is undefined, which becomes NaN and matches no answer, so
    // my_answer comes out as an empty object.
    const ownTo = (id?: number) => answersTo(id).filter(isBy(user));
    const own = ownTo(question?.id);
    return {
      talk: talkRecord(talk, user),
      topic_stat: talk.topics.map(({ id }) => ({ answer_count: ownTo(id).length })),
      topic: { topic: question ? topicRecord(question) : null },
      answer: {
        my_answer: own[0] ? { ...answerRecord(own[0], user), answer_count: own.length } : {},
      },
    };
  }),

  'ielts/index/answerList': forUser(({ user, fields }) => {
    const all = answersTo(fields.topic_id);
    // Source 1 keeps the user's own answers; other values list everybody's, private ones included
    // but without their sound and scores.
    const rows = Number(fields.source) === 1 ? all.filter(isBy(user)) : all;
    return answerPage(rows, fields, (answer) => answerRecord(answer, user));
  }),

  'ielts/index/ReleaseAudio': forUser(({ user, fields }) => {
    const question = questionOf(fields.topic_id);
    const answer_audo = String(fields.answer_audo);
    // The answer must name a file that keptFile knows, since the length is worked out from the
    // file's size. Both refusals come before addAnswer, so a failed call stores nothing.
    const file = keptFile(answer_audo);
    if (!question) return NO_QUESTION;
    if (!file) return NO_ANSWER;
    // At 16,000 bytes a second, a file of 400,000 bytes counts as 25 seconds. One of 80,000 would
    // be 5 and is raised to 10.
    const { id } = addAnswer({
      question,
      author: user.info,
      time: Date.now(),
      answer_audo,
      answer_audo_duration: Math.max(10, Math.round(file.size / BYTES_A_SECOND)),
      overted: Number(fields.overted),
      oldLikes: 0,
    });
    return { id };
  }),

  'ielts/index/clickLike': forUser(({ user: { info }, fields }) => {
    const likedBy = answerOf(fields)?.likedBy;
    if (!likedBy) return NO_ANSWER;
    // delete returns true if the user had liked the answer, and so takes the like back. If it
    // returns false there was none, and it is added.
    if (!likedBy.delete(info.token)) likedBy.add(info.token);
    return { is_like: Number(likedBy.has(info.token)) };
  }),

  'ielts/index/setOverted': changeOwn((answer, { overted }) => {
    // answerRecord shares an answer for the value 1 alone; any other number makes it private.
    answer.overted = Number(overted);
  }),

  'ielts/index/clickScore': changeOwn((answer) => {
    // Keeps the time of the first look when the score is opened again.
    answer.seenAt ??= Date.now();
  }),

  'ielts/index/unreadMessageCount': forUser(({ user }) => countUnseen(scoredOf(user))),

  'ielts/index/scoreStatistics': forUser(({ user }) => {
    const own = scoredOf(user);
    // topic_count counts scored answers, so two to the same question count as two, while
    // talk_count takes each talk once.
    return {
      talk_count: talksOf(own).size,
      topic_count: own.length,
      like_count: own.reduce((sum, answer) => sum + likesOf(answer), 0),
    };
  }),

  'ielts/index/scoreRecords': forUser(({ user, fields }) =>
    answerPage(scoredOf(user), fields, (answer) => {
      const { talk, topic, topic_no } = answer.question;
      const { talk_name, talk_part, talk_type, topics } = talk;
      return {
        ...answerRecord(answer, user),
        talk_name,
        talk_part,
        talk_type,
        topic_no,
        topic_count: topics.length,
        question_name: topic.split('\n')[0],
      };
    }),
  ),
};
