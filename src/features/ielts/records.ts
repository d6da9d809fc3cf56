/** Numbers that the server sometimes writes as text. */
export type Numeric = number | string;

type Aspect = 'fluent' | 'vocabulary' | 'syntax' | 'sounds';

/** What the automatic grading adds to an answer or an exam. */
export type Grading = {
  /** 2: graded. */
  is_grade?: Numeric | null;
  /** Empty until the student has seen the advice. */
  see_score_time?: Numeric | null;
} & { [Name in `${Aspect | 'average'}_score`]?: Numeric | null } & {
  [Name in `${Aspect | 'overall'}_advise`]?: string | null;
};

/** A theme with its numbered questions. */
export type YasiTalk = {
  id: number;
  talk_name: string;
  talk_part: Numeric;
  topic_count: number;
  /** 1: new in this season. */
  quarter_status?: Numeric | null;
  quarter_name?: string | null;
  answer_user?: number | null;
  answer_total?: number | null;
  user_answered?: number | null;
  percent?: string | null;
};

type Recording = { answer_audo?: string | null; answer_audo_duration?: number | null };

/** One question of a talk. */
export type YasiTopic = {
  id: number;
  talk_id: number;
  /** The speaking part. */
  talk_key?: Numeric | null;
  topic: string;
  topic_audo?: string | null;
  topic_audo_duration?: number | null;
  /** In exams only. */
  user_answer?: Recording | null;
} & { [Name in `essay${6 | 7}${'' | '_audo'}`]?: string | null } & {
  [Name in `essay${6 | 7}_audo_duration`]?: number | null;
};

export type YasiAnswer = Grading &
  Recording & {
    id: number;
    guest_id: number;
    talk_id: number;
    topic_id: number;
    name?: string | null;
    avatar?: string | null;
    add_time?: string | null;
    /** 1: public. */
    overted: Numeric;
    like_count?: Numeric | null;
    user_is_like?: Numeric | null;
    /** On the student's latest answer: how many they have given to the question. */
    answer_count?: number | null;
  };

/** An answer in the score records, which also say where it belongs. */
export type ScoreRecord = YasiAnswer & {
  talk_name: string;
  talk_part: Numeric;
  talk_type: string;
  topic_no: number;
  topic_count: number;
  question_name: string;
};

export type TopicDetail = {
  topic_stat?: { answer_count?: number | null }[] | null;
  topic?: { topic?: YasiTopic | null } | null;
  talk?: YasiTalk | null;
  /** `my_answer` is an empty record when there is none. */
  answer?: { my_answer?: YasiAnswer | null } | null;
};

type ExamTalk = { id: number; talk_name: string; topics?: YasiTopic[] | null };

export type MockExam = Grading & {
  id: number;
  title?: string | null;
  add_time?: string | null;
  topics_and_answer?: { [Part in `part${1 | 2 | 3}`]?: ExamTalk[] | null } | null;
};

export const isGraded = ({ is_grade }: Grading) => Number(is_grade) === 2;
export const isUnseen = ({ see_score_time }: Grading) => !see_score_time || see_score_time === '0';
export const isPublic = ({ overted }: YasiAnswer) => Number(overted) === 1;
export const isLiked = ({ user_is_like }: YasiAnswer) => Number(user_is_like) === 1;
/** Part 2 has a cue card in place of the examiner's voice, and longer answers. */
export const hasCueCard = ({ talk_key }: YasiTopic) => Number(talk_key) === 2;
