import { type Family, forUser } from '../family.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { customFormOf } from '../students/customForm.ts';
import { perReader } from '../students/perReader.ts';
import { perUser } from '../students/users.ts';

/** The kinds of offer pages whose question was answered. */
const answeredBy = perReader(() => new Set<unknown>());

const satisfactionOf = perUser(() => ({ isComplete: false }));

export const surveys: Family = {
  'customForm/frontend/state': ({ fields }) => customFormOf(String(fields.uid)),
  'customForm/frontend/stateEvent': ({ fields: { uid, action } }) => {
    const form = customFormOf(String(uid));
    if (action === 'exposure') form.exposure_count += 1;
    if (action === 'close') form.last_close_at = beijingTime(Date.now());
    return form;
  },

  /** Status 0: ask. A call that brings `feedback` is the answer. */
  'mini/v2/case/feedback': (call) => {
    const { type, feedback } = call.fields;
    const answered = answeredBy(call);
    if (feedback) answered.add(type);
    return { status: Number(answered.has(type)), id: 1 };
  },

  /** A bare number: the app takes every record for "filled in". */
  'focus/frontend/satisfaction/isComplete': ({ user }) =>
    Number(user !== undefined && satisfactionOf(user).isComplete),
  'focus/frontend/satisfaction/add': forUser(({ user }) => {
    satisfactionOf(user).isComplete = true;
    return {};
  }),

  'article/recommendscore': forUser(({ user, fields }) => {
    user.info.article_recommend_score = Number(fields.score);
    return {};
  }),

  /** No prompt to rate the app. */
  'v1/user/feedBackTrigger': () => ({ pop: 0 }),
};
