/*
 * Checks the form's pure functions against the real question sets: what is sent for each feature,
 * what survives a change of face, and what clears the red mark.
 */
import { type FeedbackQuestionSet, feedBackDatas } from './feedBackDatas';
import {
  EMPTY_FORM,
  feedbackRequest,
  onSatisfaction,
  onSelectQuestion,
  onText,
} from './feedbackForm';

const setOf = (type: string) => feedBackDatas.get(type) as FeedbackQuestionSet;

/**
 * Builds a form as a student would, first the face and then the reasons in the given order. The
 * order matters, because a face from the other half clears the reasons.
 */
const filled = (type: string, level: number, ...reasons: number[]) =>
  reasons.reduce(
    (form, id) => onSelectQuestion(setOf(type), form, id),
    onSatisfaction(EMPTY_FORM, level),
  );

// Reasons 4 and 1 are tapped in that order, and both ids and texts must keep it. Levels 3 and 4
// stand on either side of the split.
test.each([
  ['search', 2, 1, '搜索结构与关键词不相关,搜不到目标学校'],
  ['major', 3, 2, '专业信息不够全面,界面布局不喜欢'],
  ['jobReport', 4, 3, '就业信息很全面,界面布局美观清晰'],
  ['univPk', 5, 4, '学校信息很全面,界面布局美观清晰'],
])('the request of %s at level %i', (type, level, type_fb, satisfaction_reason_text) => {
  expect(feedbackRequest(setOf(type), filled(type, level, 4, 1), { type, ids: '1,2' })).toEqual({
    ...(type === 'major' ? { major_ids: '1,2' } : { search_word: '' }),
    satisfaction_level: level,
    no_satisfaction_reason: level <= 3 ? '4,1' : '',
    satisfaction_reason: level <= 3 ? '' : '4,1',
    other_search_suggestion: '',
    type_fb,
    satisfaction_reason_text,
  });
});

test('reasons and text last within a half, the text as long as 其他', () => {
  // In the search set 5 is 其他: four reasons come before it.
  const form = onText(filled('search', 2, 1, 5), '慢');
  expect(onSatisfaction(form, 3)).toEqual({ ...form, level: 3 });
  expect(onSatisfaction(form, 4)).toEqual({ ...EMPTY_FORM, level: 4 });
  expect(onSelectQuestion(setOf('search'), form, 1)).toMatchObject({ reasons: [5], text: '慢' });
  expect(onSelectQuestion(setOf('search'), form, 5)).toMatchObject({ reasons: [1], text: '' });
});

test('only typing takes the red mark away', () => {
  // The major set has five reasons before 其他, hence 6.
  const red = { ...filled('major', 1, 6), isTextMissing: true };
  const after = [onSatisfaction(red, 5), onText(red, ''), onText(red, ' ')];
  expect(after.map(({ isTextMissing }) => isTextMissing)).toEqual([true, true, false]);
});
