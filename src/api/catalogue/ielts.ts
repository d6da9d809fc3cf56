/*
 * Sends the requests for speaking practice and mock exams, either directly through `post` or
 * through methods made by `onChannel1`. No state is kept here, so what belongs to one exam must
 * come in the caller's `fields`.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';

/**
 * Makes the request method for one path. `channel` follows the spread and so wins: `{ id: 5,
 * channel: 3 }` goes out as `{ id: 5, channel: 1 }`, in a new object. The type parameter sits on
 * the inner function so that each call can name its own answer type.
 */
const onChannel1 =
  (path: string) =>
  <T>(fields: Fields = {}) =>
    post<T>(path, { ...fields, channel: 1 });

/** IELTS speaking practice and the mock exam. */
export const ielts = {
  getTalkOptions: <T>() => post<T>('ielts/index/talkOptions'),
  getTalkList: <T>(fields: Fields = {}) => post<T>('ielts/index/talkList', fields),
  getTopicDetail: <T>(fields: Fields = {}) => post<T>('ielts/index/topicDetail', fields),
  releaseAudio: onChannel1('ielts/index/ReleaseAudio'),
  answerList: <T>(fields: Fields = {}) => post<T>('ielts/index/answerList', fields),
  scoreRecords: <T>(fields: Fields = {}) => post<T>('ielts/index/scoreRecords', fields),
  scoreStatistics: <T>() => post<T>('ielts/index/scoreStatistics'),
  clickScore: onChannel1('ielts/index/clickScore'),
  clickLog: onChannel1('ielts/index/createClickLog'),
  like: onChannel1('ielts/index/clickLike'),
  setOverted: onChannel1('ielts/index/setOverted'),
  unreadMessageCount: <T>() => post<T>('ielts/index/unreadMessageCount'),
  getMockExam: onChannel1('ielts/index/mockExam'),
  getMockExamList: onChannel1('ielts/index/myMockExamList'),
  submitVoice: onChannel1('ielts/index/mockExamReleaseAudio'),
  completeExam: onChannel1('ielts/index/mockExamComplete'),
  mockExamClickScore: onChannel1('ielts/index/mockExamClickScore'),
  mockExamUnreadMessageCount: <T>() => post<T>('ielts/index/mockExamUnreadMessageCount'),
};
