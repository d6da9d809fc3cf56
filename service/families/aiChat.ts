/*
 * Runs the conversations in which a student describes a background, gets recommendations and
 * builds a plan of programmes. `deskOf` holds each student's dialogs, and `inDialog` finds the one
 * that a request names before its handler runs. Preferences, plan and reasons live on the dialog
 * and are changed there, so later requests see them. A reason takes two requests: `sendWebsocket`
 * announces its text for a stream, and `syncMajorRecommendReason` brings it back to be stored.
 */
import { clientDialogs } from '../assistant/clientDialogs.ts';
import { answer, type Dialog, newDialog, PLAN_CAPACITY } from '../assistant/Dialog.ts';
import { PREFERENCE_FIELDS, preferenceOptions } from '../assistant/preferences.ts';
import { announceStream } from '../assistant/reasonSocket.ts';
import { rate } from '../assistant/recommend.ts';
import { planTip, reasonText } from '../assistant/words.ts';
import { type AdmissionCase, CASES } from '../data/cases.ts';
import { EXPERIENCES, type ExperienceKind } from '../data/experiences.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { backgroundFields, choiceRow, planComparison, planCounts } from '../rows/planRows.ts';
import { ukAdmissionsOf } from '../rows/ukAdmissions.ts';
import { studyOf } from '../students/studying.ts';
import { perUser, type User } from '../students/users.ts';
import { homeById } from './background.ts';

/** What a student has told in the study preferences, as a dialog's preferences write it. */
function interestsOf(user: User) {
  const { intention_area, other_forward_country, id_clss } = studyOf(user);
  // `join` writes a missing area as an empty text, so a student with a first area only gets that
  // area followed by a comma.
  return {
    ambition_areas: [intention_area, other_forward_country].join(),
    ambition_direction: id_clss,
  };
}

/**
 * `created` starts at the number of dialogs already there and does not fall when one is deleted,
 * so a new dialog does not take over an earlier number.
 */
const deskOf = perUser((user) => {
  const dialogs = user.info.mobile === '13800000002' ? clientDialogs(interestsOf(user)) : [];
  /** `streamed`: the dialog of the last stream for each programme; a reason comes back without one. */
  return { dialogs, created: dialogs.length, streamed: new Map<number, Dialog>() };
});

const programmeOf = (id: unknown) => PROGRAMMES.find((one) => one.id === Number(id));
const NO_PROGRAMME = new Refusal('该专业不存在');

/** An answer about one of the student's own dialogs. */
const inDialog = (reply: (dialog: Dialog, fields: Fields, user: User) => unknown) =>
  forUser(({ user, fields }) => {
    // The search covers this student's desk alone; the number of somebody else's dialog is not
    // found there.
    const dialog = deskOf(user).dialogs.find(({ id }) => id === Number(fields.dialog_id));
    return dialog ? reply(dialog, fields, user) : new Refusal('当前方案不存在');
  });

const PATHS: Family = {
  experienceConfig: () => EXPERIENCES,

  dialoglist: forUser(({ user }) => {
    const { dialogs, created } = deskOf(user);
    // Both counters below grow with the hour in Beijing. At 10 o'clock `today_uv` is 36 + 230 =
    // 266, and `today_scheme` is 18830 plus the student's own dialogs.
    const hour = Number(beijingTime(Date.now()).slice(11, 13));
    return {
      list: dialogs.map((dialog) => ({
        ...backgroundFields(dialog),
        ...planCounts(dialog),
        create_time: beijingTime(dialog.createdAt).slice(0, 16),
      })),
      today_uv: 36 + hour * 23,
      today_scheme: 18_420 + hour * 41 + created,
    };
  }),

  createdialog: forUser(({ user, fields }) => {
    const home = homeById(fields.cust_school_id);
    const major = HOME_MAJORS.find(({ id }) => id === Number(fields.cust_major_id));
    const gpa = Number(fields.cust_gpa);
    if (!home || !major?.studyClass) return new Refusal('请重新选择本科学校和专业');
    // Written as a negation so that NaN, which a missing grade becomes, is refused as well; asking
    // for `gpa <= 0 || gpa > 100` would let it through.
    if (!(gpa > 0 && gpa <= 100)) return new Refusal('请输入正确的百分制成绩');
    // Turns the ids of one kind into names. An unknown id yields an empty array, which `flatMap`
    // drops without a refusal.
    const chosen = (kind: ExperienceKind) =>
      idsIn(fields[`${kind}_ids`]).flatMap(
        (id) => EXPERIENCES[kind].find(({ value }) => value === Number(id))?.name ?? [],
      );
    const experiences = {
      internship: chosen('internship'),
      competition: chosen('competition'),
      scientific: chosen('scientific'),
    };
    const desk = deskOf(user);
    // Must come before the dialog is made, because the raised count is the new dialog's number and
    // also the answer. `unshift` puts the newest first in the list.
    desk.created += 1;
    desk.dialogs.unshift(
      newDialog(desk.created, { home, major, gpa, experiences, interests: interestsOf(user) }),
    );
    return { new_id: desk.created };
  }),

  deldialog: inDialog((dialog, _fields, user) => {
    const desk = deskOf(user);
    desk.dialogs = desk.dialogs.filter((one) => one !== dialog);
    return {};
  }),

  dialogdetail: inDialog((dialog) => {
    const { internship, competition, scientific } = dialog.background.experiences;
    return {
      ...backgroundFields(dialog),
      internship_desc: internship.join('、'),
      competition_desc: competition.join('、'),
      scientific_desc: scientific.join('、'),
      dialog_detail: dialog.turns,
    };
  }),

  getsolution: inDialog((dialog, { demand }) => answer(dialog, String(demand ?? ''))),

  dialogpreference: inDialog(({ background, preferences }) => ({
    config: preferenceOptions(background),
    data: preferences,
  })),

  /** A chip saves one field, the settings all of them. */
  savedialogpreference: inDialog((dialog, fields) => {
    // Without a `save_key` all fields are written, and those missing from the request become
    // empty. With one, the rest keep their values, and an unknown key changes nothing.
    const saved = PREFERENCE_FIELDS.filter((name) => !fields.save_key || name === fields.save_key);
    dialog.preferences = {
      ...dialog.preferences,
      ...Object.fromEntries(saved.map((name) => [name, String(fields[name] ?? '')])),
    };
    return {};
  }),

  addfeedback: forUser(({ user, fields }) => {
    // The request names a turn, not its dialog, so the turns of all dialogs are searched.
    // `dialog_did` is the id of the turn.
    const turns = deskOf(user).dialogs.flatMap((dialog) => dialog.turns);
    const turn = turns.find(({ id }) => id === Number(fields.dialog_did));
    if (!turn) return new Refusal('该回答不存在');
    turn.is_like = Number(fields.is_like);
    return {};
  }),

  saveDialogFeedback: inDialog(() => ({})),

  getmychoice: inDialog(({ plan }) => plan.map(choiceRow)),

  getmychoicecompair: inDialog(({ plan }) => planComparison(plan)),

  getdialogsynopsis: inDialog((dialog) => {
    const { plan, background } = dialog;
    const trips = planTip(plan);
    // `success_rate` is the mean chance, rounded: 40 and 61 give 20 + 30.5 = 50.5, so 51. An empty
    // plan gives 0, since the sum starts there and nothing is divided.
    return {
      ...backgroundFields(dialog),
      ...planCounts(dialog),
      ...background.experiences,
      success_rate: Math.round(plan.reduce((sum, { chance }) => sum + chance / plan.length, 0)),
      choice_limit: PLAN_CAPACITY,
      trips: trips ? { trips } : null,
    };
  }),

  addtochoice: inDialog(({ plan, background }, fields) => {
    const programme = programmeOf(fields.add_major_id);
    if (!programme) return NO_PROGRAMME;
    if (plan.some((one) => one.programme === programme)) return new Refusal('该项目已在选校方案中');
    if (plan.length >= PLAN_CAPACITY) return new Refusal(`选校方案最多添加${PLAN_CAPACITY}个项目`);
    // Adds to the dialog's own array, so taking `plan` out of the dialog is enough here.
    // `movefromchoice` puts a new array in its place and therefore needs the dialog itself.
    plan.push(rate(programme, background));
    return {};
  }),

  movefromchoice: inDialog((dialog, fields) => {
    const ids = idsIn(fields.move_major_ids).map(Number);
    if (ids.length === 0) return new Refusal('请选择要删除的项目');
    dialog.plan = dialog.plan.filter(({ programme }) => !ids.includes(programme.id));
    return {};
  }),

  getchoicemajordetail: inDialog(({ reasons }, { major_id }) => ({
    recommend_reason: reasons.get(Number(major_id)) ?? '',
  })),

  sendWebsocket: inDialog((dialog, fields, user) => {
    const programme = programmeOf(fields.major_id);
    if (!programme) return NO_PROGRAMME;
    const { background } = dialog;
    // If two dialogs stream the same programme, the later one replaces the earlier here and
    // receives the reason that comes back.
    deskOf(user).streamed.set(programme.id, dialog);
    // The reason is worked out from the background and not from the plan, so the programme need
    // not have been added yet.
    announceStream(String(fields.stream_key), reasonText(rate(programme, background), background));
    return {};
  }),

  syncMajorRecommendReason: forUser(({ user, fields }) => {
    const id = Number(fields.major_id);
    // A reason for a programme that was not streamed is dropped, and the answer is the same.
    deskOf(user)
      .streamed.get(id)
      ?.reasons.set(id, String(fields.recommend_reason ?? ''));
    return {};
  }),

  /** The oldest year has no rate. */
  getmajorapplyrecruit: forUser(({ fields }) => {
    const programme = programmeOf(fields.major_id);
    if (!programme) return NO_PROGRAMME;
    // `accept_rate_cn` is taken out of the row, so the app sees it only as the number `pass_rate`.
    // The last row is the oldest year.
    return ukAdmissionsOf(programme).map(({ accept_rate_cn, ...year }, index, { length }) => ({
      ...year,
      pass_rate: index === length - 1 ? 0 : Number(accept_rate_cn),
    }));
  }),

  getmajorcaselist: inDialog(({ background }, fields) => {
    const programme = programmeOf(fields.major_id);
    if (!programme) return NO_PROGRAMME;
    const { direction } = programme;
    const isOwn = (one: AdmissionCase) => Number(one.programme === programme);
    // `filter` has made a new array, so sorting leaves `CASES` in its order. The programme's own
    // cases come first, and within both groups the order stays as it was.
    const cases = CASES.filter((one) => one.programme.direction === direction).sort(
      (one, other) => isOwn(other) - isOwn(one),
    );
    // A missing, unreadable or zero value falls back to page 1 and 20 rows. Page 2 then takes rows
    // 20 to 39, and a page past the end is empty.
    const [page, size] = [Number(fields.page) || 1, Number(fields.per_page) || 20];
    return cases.slice((page - 1) * size, page * size).map((one) => ({
      ...caseRecord(one),
      big_class: direction.studyClass.name,
      small_class: direction.name,
      b_same_univ: Number(one.home === background.home),
    }));
  }),
};

/** The conversation with the assistant, and the plan that comes of it. */
export const aiChat: Family = Object.fromEntries(
  Object.entries(PATHS).map(([name, handler]) => [`ai/schoolchoice/${name}`, handler]),
);
