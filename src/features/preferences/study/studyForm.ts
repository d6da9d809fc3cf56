/*
 * Holds the study form as one immutable value with the rules for changing, checking and sending
 * it. Every change, from the stored record as from a tap, goes through changeStudy, which returns
 * a new form. Because the record may arrive after the student has begun, withRecord fills only
 * what is still untouched or blank, apart from the regions. studyProblem should pass before
 * studyFields is sent, with the same `isReport` for both.
 */
import type { AreaOption } from '#/account/types';
import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';
import { holds, idsIn } from '#/filters/frame/chosen';
import type { SchoolMajorPick } from '#/navigation/schoolMajorPick';
import { type CollegeType, collegeTypeOf } from '../collegeTypes';
import type { Directions } from '../DirectionSheet';

/** The student's study record. Its lists of ids are written "7,11". */
type MyDashboard = Loose<{
  is_abroad: Id;
  college_id: Id;
  college_name: string;
  major_id: Id;
  major_name: string;
  gpa: Id;
  /**
   * Comes as text or as a list; idsIn is given either.
   */
  intention_area: string | Id[];
  id_clss: string;
  id_clss_title: string;
  other_forward_country: string;
}>;

export type DashboardAnswer = Loose<{
  data: MyDashboard;
  area_option: AreaOption[];
  other_country_conf: AreaOption[];
}>;

/** The chip 其它, which stands for the countries in `choosed`. */
export const OTHER = 0;

type Named = { id: string; name: string };

export type StudyForm = Directions & {
  is_abroad: CollegeType;
  /** By college type, so that switching there and back loses nothing. */
  schools: readonly [Named, Named];
  major: Named;
  cust_gpa: string;
  /**
   * Region ids as numbers, with OTHER among them while 其它 is ticked.
   */
  country: number[];
  choosed: readonly AreaOption[];
  /** A record that comes late leaves these as the student has set them. */
  touched: { type?: true; gpa?: true; directions?: true };
};

export type StudyChange =
  | { kind: 'record'; answer: DashboardAnswer }
  | { kind: 'pick'; pick: SchoolMajorPick }
  | { kind: 'type'; type: CollegeType }
  | { kind: 'area'; value: number }
  | { kind: 'others'; choosed: readonly AreaOption[] }
  | { kind: 'directions'; directions: Directions }
  | { kind: 'gpa'; text: string };

const NONE: Named = { id: '', name: '' };

export const EMPTY_STUDY: StudyForm = {
  is_abroad: 0,
  schools: [NONE, NONE],
  major: NONE,
  cust_gpa: '',
  country: [],
  choosed: [],
  id_clss: [],
  id_clss_title: '',
  touched: {},
};

/** Records write "none" as 0, -1 or the empty text. */
const named = (id: unknown, name?: string | null): Named => ({
  id: Number(id) > 0 ? String(id) : '',
  name: name ?? '',
});

/**
 * Replaces one entry and keeps the other: type 1 with school C turns [A, B] into [A, C].
 */
const withSchool = ([home, abroad]: StudyForm['schools'], type: CollegeType, school: Named) =>
  type === 1 ? ([home, school] as const) : ([school, abroad] as const);

function withRecord(form: StudyForm, { data, other_country_conf }: DashboardAnswer): StudyForm {
  const record = data ?? {};
  const { schools, touched } = form;
  // The record's school goes into the slot of the record's own type, even when the student has
  // switched to the other meanwhile.
  const type = collegeTypeOf(record.is_abroad);
  // A text such as "7,11" ticks 其它 and selects those entries from other_country_conf; ids that are
  // not on offer there are left out.
  const others = record.other_forward_country;
  // A home school already picked also keeps the record's major out, since that major may belong to
  // a different school.
  return {
    ...form,
    ...(!touched.type && { is_abroad: type }),
    ...(!schools[type].name && {
      schools: withSchool(schools, type, named(record.college_id, record.college_name)),
    }),
    ...(!schools[0].name && { major: named(record.major_id, record.major_name) }),
    ...(!touched.gpa && { cust_gpa: String(record.gpa ?? '') }),
    ...(!touched.directions && {
      id_clss: idsIn(record.id_clss).map(Number),
      id_clss_title: record.id_clss_title ?? '',
    }),
    country: [...idsIn(record.intention_area).map(Number), ...(others ? [OTHER] : [])],
    choosed: (other_country_conf ?? []).filter(({ id }) => holds(others, id)),
  };
}

export function changeStudy(form: StudyForm, change: StudyChange): StudyForm {
  const { touched, is_abroad, country } = form;
  switch (change.kind) {
    case 'record':
      return withRecord(form, change.answer);
    case 'pick': {
      const { type, item } = change.pick;
      // Type 2 carries a major; other picks are treated as schools.
      if (type === 2) return { ...form, major: named(item.major_id, item.major_name) };
      // A new home school clears the major, which was chosen for the former school. Marking the
      // type as touched stops a late record from switching away from the slot just filled.
      return {
        ...form,
        schools: withSchool(form.schools, is_abroad, named(item.id, item.college_name)),
        major: is_abroad ? form.major : NONE,
        touched: { ...touched, type: true },
      };
    }
    case 'type':
      // The same object lets React skip the update, and `touched` stays unset, so a late record
      // may still decide the type.
      if (change.type === is_abroad) return form;
      return { ...form, is_abroad: change.type, touched: { ...touched, type: true } };
    case 'area': {
      // A shorter list means the value was ticked. From [3, 7], tapping 7 gives [3] and tapping 9
      // gives [3, 7, 9].
      const others = country.filter((value) => value !== change.value);
      return {
        ...form,
        country: others.length < country.length ? others : [...country, change.value],
      };
    }
    case 'others':
      return { ...form, choosed: change.choosed };
    case 'directions':
      return { ...form, ...change.directions, touched: { ...touched, directions: true } };
    case 'gpa':
      return { ...form, cust_gpa: change.text, touched: { ...touched, gpa: true } };
  }
}

/** @param isReport only the background is asked for */
export function studyProblem(form: StudyForm, isReport: boolean): string | undefined {
  const { is_abroad, major, country, choosed, cust_gpa } = form;
  const school = form.schools[is_abroad];
  // A home school needs an id as well as a name; for one abroad the name is enough.
  if (!school.name || (!is_abroad && !school.id)) return '请输入学校名称';
  if (!is_abroad && !major.id) return '请选择专业';
  if (!isReport && country.length === 0) return '请选择期望留学地区';
  if (!isReport && country.includes(OTHER) && choosed.length === 0) return '请至少选择一个其它地区';
  // The GPA may stay empty, but 8.5 is refused as not being on the hundred-point scale, while 85
  // passes.
  return cust_gpa && Number(cust_gpa) < 10 ? '请输入百分制成绩' : undefined;
}

export function studyFields(form: StudyForm, isReport: boolean) {
  const { is_abroad, country, choosed } = form;
  const school = form.schools[is_abroad];
  // The form still remembers the home major while abroad is selected, but it is not sent.
  const major = is_abroad ? NONE : form.major;
  // For a report the regions and directions are absent from the fields, not sent empty. Otherwise
  // country [3, 0] with countries 7 and 11 gives "3,0" and "7,11".
  return {
    is_abroad,
    college_id: school.id,
    college_name: school.name,
    major_id: major.id,
    major_name: major.name,
    gpa: form.cust_gpa,
    ...(!isReport && {
      intention_area: country.join(','),
      id_clss: form.id_clss.join(','),
      other_forward_country: country.includes(OTHER) ? choosed.map(({ id }) => id).join(',') : '',
    }),
  };
}
