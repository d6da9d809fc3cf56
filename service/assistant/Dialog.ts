import { nextQuestion, type Preferences } from './preferences.ts';
import { type Background, type Rated, recommend } from './recommend.ts';
import { answerWords } from './words.ts';

type Turn = { id: number; msg_type: 1 | 2; is_like?: number; [field: string]: unknown };

export type Dialog = {
  id: number;
  createdAt: number;
  background: Background;
  turns: Turn[];
  /** Null until something is saved. */
  preferences: Preferences | null;
  shown: Rated[];
  plan: Rated[];
  /** What the app has handed back, by programme. */
  reasons: Map<number, string>;
};

export const PLAN_CAPACITY = 16;
const ANSWER_WITH_CONSULTANT = 3;

export const newDialog = (id: number, background: Background, createdAt = Date.now()): Dialog => ({
  id,
  createdAt,
  background,
  turns: [],
  preferences: null,
  shown: [],
  plan: [],
  reasons: new Map(),
});

const card = ({ programme: { id, cname, university }, chance, gear }: Rated) => ({
  univ_name: university.name,
  major_id: id,
  major_name: cname,
  qs: university.qs,
  success_rate: chance,
  gear_position: gear,
  collegg_logo: university.logo,
  recommend_reason: '',
});

/** Adds the student's turn and the assistant's answer to a dialog. */
export function answer(dialog: Dialog, demand: string) {
  const { background, turns, shown } = dialog;
  const saved = dialog.preferences ?? {};
  const seen = shown.map(({ programme }) => programme);
  const recommended = recommend(background, saved, seen);
  const { batch } = recommended;
  // A rating names only its answer, so no two of a student's turns share an id.
  const id = dialog.id * 10_000 + turns.length + 1;
  const solution = {
    id: id + 1,
    ...answerWords(background, saved, recommended),
    recommend_detail: batch.map(card),
  };
  const followUp = {
    preferencestep: nextQuestion(background, saved, [
      ...seen,
      ...batch.map(({ programme }) => programme),
    ]),
    is_show_teacher: turns.length / 2 + 1 === ANSWER_WITH_CONSULTANT,
  };
  shown.push(...batch);
  turns.push(
    { id, msg_type: 1, msg_content: demand },
    { ...solution, ...followUp, msg_type: 2, msg_content: null },
  );
  return { solution, ...followUp };
}
