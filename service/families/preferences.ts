/*
 * Reads and saves what a student has studied and wants to study, under the different field names
 * that several screens use. All saving goes through `savePreferences`, which checks the GPA, keeps
 * the known fields that were sent and passes them to `changeStudy`. Handlers with other field
 * names translate them first. Whether recommendations are on is stored apart from the study data.
 */
import { DIRECTIONS } from '../data/directions.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import {
  AREAS,
  changeStudy,
  chosenOf,
  OTHER_COUNTRIES,
  type Study,
  studyOf,
} from '../students/studying.ts';
import { perUser, type User } from '../students/users.ts';

/**
 * Recommendations start switched on for each user.
 */
const recommendationsOf = perUser(() => ({ status: 1 }));

/**
 * Text that isn't a number, a missing value and negative numbers all become 0: "12" gives 12,
 * "abc" and −5 give 0.
 */
const idOf = (value: unknown) => Math.max(0, Number(value) || 0);
/**
 * Stores a list as comma-separated text, with repeated ids kept once at their first place.
 */
const idList = (value: unknown) => [...new Set(idsIn(value))].join(',');

/**
 * Serves both as the list of fields a request may change and as the conversion of each. The type
 * demands a reader for every field of `Study`, so a new field can't be forgotten here.
 */
const READERS: { [Name in keyof Study]: (value: unknown) => Study[Name] } = {
  is_abroad: (value) => (Number(value) ? 1 : 0),
  college_id: idOf,
  college_name: String,
  major_id: idOf,
  major_name: String,
  // Stays text, so the student sees the mark as it was typed, apart from outer spaces.
  gpa: (value) => String(value).trim(),
  intention_area: idList,
  other_forward_country: idList,
  // Goes through `DIRECTIONS`, so ids that match no direction are dropped.
  id_clss: (value) => idList(chosenOf(DIRECTIONS, value).map(({ id }) => id)),
};

/** Changes what was sent, and nothing else. */
export function savePreferences(user: User, fields: Fields) {
  // Runs before anything is stored, so a bad GPA leaves the other fields unchanged as well. A
  // missing or empty one counts as 0 here and passes; "3.5/4" is refused.
  if (!Number.isFinite(Number(fields.gpa ?? ''))) return new Refusal('GPA须为数字，请重新填写');
  // Callers pass objects in which absent fields are present as undefined. Dropping them keeps, for
  // example, a missing name from being saved as the text "undefined".
  const sent = Object.entries(READERS).filter(([name]) => fields[name] !== undefined);
  if (sent.length > 0) {
    changeStudy(user, Object.fromEntries(sent.map(([name, read]) => [name, read(fields[name])])));
  }
  return {};
}

const asDirection = ({ id, name }: { id: number; name: string }) => ({
  id_clss: id,
  cname_clss: name,
});

/** Where and what a student has studied, and wants to. */
export const preferences: Family = {
  'preference/getPreference': forUser(({ user }) => {
    const { id_clss, intention_area, college_id, college_name, is_abroad, gpa } = studyOf(user);
    return {
      preference: chosenOf(DIRECTIONS, id_clss).map(asDirection),
      areas: chosenOf(AREAS, intention_area),
      status: recommendationsOf(user).status,
      college_id,
      college_name,
      is_abroad,
      gpa,
    };
  }),
  'v2/case_square/getmydashboard': ({ user }) => ({
    data: studyOf(user),
    area_option: AREAS,
    other_country_conf: OTHER_COUNTRIES,
  }),
  'mini/v2/major/gpacheck': forUser(({ user }) => {
    const study = studyOf(user);
    // Without a saved school there is nothing to fill in, so the form gets an empty object. Below,
    // an id of 0 goes out as an empty string.
    if (!study.college_name) return {};
    return {
      buniv_id: study.college_id || '',
      buniv_name: study.college_name,
      bmajor_id: study.major_id || '',
      bmajor_name: study.major_name,
      bmajor_class_id: study.major_class_id || '',
      cust_gpa: study.gpa,
    };
  }),

  'preference/areas': () => AREAS,
  'preference/sortPreference': ({ fields }) =>
    chosenOf(DIRECTIONS, fields.id_clss)
      .sort((one, other) => one.id - other.id)
      .map(asDirection),

  'preference/create': forUser(({ user, fields: { status, id_clss, intention_area } }) => {
    // Changed only when sent, so saving directions alone doesn't switch recommendations.
    if (status !== undefined) recommendationsOf(user).status = Number(status) ? 1 : 0;
    return savePreferences(user, { id_clss, intention_area });
  }),
  'v2/case_square/save_preference': forUser(({ user, fields }) => savePreferences(user, fields)),
  /** The report forms and the school-list query each have their own names for the fields. */
  updateguestinfowithpre: forUser(({ user, fields }) => {
    // A school that is already saved stays untouched unless the request forces the update with 2.
    if (Number(fields.update_force) !== 2 && studyOf(user).college_name) return {};
    // The report form's name wins when both are sent.
    const college_id = fields.bachelor_school_id ?? fields.college_id;
    return savePreferences(user, {
      is_abroad: 0,
      college_id,
      college_name: fields.buniv_name ?? fields.college_name,
      major_id: fields.bachelor_major_id,
      major_name: fields.bmajor_name,
      id_clss: fields.major_cate_small,
      gpa: fields.gpa,
    });
  }),
};
