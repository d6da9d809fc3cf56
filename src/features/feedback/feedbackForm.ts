/*
 * Holds the feedback form's rules as pure functions: each takes the current `Form` and returns a
 * new one, and `feedbackRequest` turns the last one into the server's fields. Reason ids mean
 * something only together with the level, because both halves number their lists from 1.
 */
import type { FeedbackQuestionSet } from './feedBackDatas';

export type FeedbackParams = { type?: string; ids?: string; keywords?: string };

export type Form = {
  /** The face, 1 to 5; 0 before the first choice. */
  level: number;
  /** In the order of the taps. */
  reasons: readonly number[];
  text: string;
  /** 提交 found 其他 without a text. Only typing ends it. */
  isTextMissing: boolean;
};

export const EMPTY_FORM: Form = { level: 0, reasons: [], text: '', isTextMissing: false };

/**
 * Levels 1 to 3 ask what went wrong, 4 and 5 what went well. The initial 0 falls into the first
 * half.
 */
const isGood = (level: number) => level > 3;

export const reasonGroup = (set: FeedbackQuestionSet, { level }: Form) =>
  isGood(level)
    ? { title: set.goodTitle, list: set.goodQuestionDatas }
    : { title: set.badTitle, list: set.badQuestionDatas };

/** The other half has other reasons. */
export const onSatisfaction = (form: Form, level: number): Form =>
  isGood(level) === isGood(form.level)
    ? { ...form, level }
    : { ...form, level, reasons: [], text: '' };

export function onSelectQuestion(set: FeedbackQuestionSet, form: Form, id: number): Form {
  if (!form.reasons.includes(id)) return { ...form, reasons: [...form.reasons, id] };
  const reasons = form.reasons.filter((chosen) => chosen !== id);
  // Taking 其他 off drops its text too, or it would be sent without its reason.
  return { ...form, reasons, text: id === set.other ? '' : form.text };
}

export const onText = (form: Form, text: string): Form => ({
  ...form,
  text,
  isTextMissing: form.isTextMissing && !text,
});

export function feedbackRequest(set: FeedbackQuestionSet, form: Form, params: FeedbackParams) {
  const { level, reasons, text } = form;
  // Names must come from the list of the form's own half: id 1 in the search set is 搜不到目标学校 at
  // level 2 but 能搜到目标院校 at level 4.
  const { list } = reasonGroup(set, form);
  return {
    ...(params.type === 'major'
      ? { major_ids: params.ids ?? '' }
      : { search_word: params.keywords ?? '' }),
    satisfaction_level: level,
    no_satisfaction_reason: isGood(level) ? '' : reasons.join(),
    satisfaction_reason: isGood(level) ? reasons.join() : '',
    other_search_suggestion: text,
    type_fb: set.type_fb,
    satisfaction_reason_text: reasons
      .flatMap((chosen) => list.find(({ id }) => id === chosen)?.name ?? [])
      .join(),
  };
}
