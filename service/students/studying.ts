import { DIRECTIONS } from '../data/directions.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { REGIONS } from '../data/regions.ts';
import { idsIn } from '../fields/idsIn.ts';
import type { User } from './users.ts';

/** A student's studies at home and plans. Lists of ids are written "7,11". */
export type Study = {
  is_abroad: 0 | 1;
  /** 0 for none, also beside a name that the student has typed; so is `major_id`. */
  college_id: number;
  college_name: string;
  major_id: number;
  major_name: string;
  gpa: string;
  /** Regions; 0 stands for `other_forward_country`. */
  intention_area: string;
  other_forward_country: string;
  /** Directions. */
  id_clss: string;
};

const named = ({ id, name }: { id: number; name: string }) => ({ id, name });

export const AREAS = REGIONS.slice(0, 6).map(named);

export const OTHER_COUNTRIES = [
  ...REGIONS.slice(6).map(named),
  { id: 16, name: '新西兰' },
  { id: 80, name: '荷兰' },
  { id: 81, name: '瑞典' },
  { id: 82, name: '德国' },
  { id: 1166, name: '法国' },
  { id: 1205, name: '马来西亚' },
];

/** In the order of the ids. */
export const chosenOf = <Row extends { id: number }>(rows: Row[], ids: unknown) =>
  [...new Set(idsIn(ids))].flatMap((id) => rows.filter((row) => row.id === Number(id)));

const title = (rows: { id: number; name: string }[], ids: string) =>
  chosenOf(rows, ids)
    .map(({ name }) => name)
    .join('/');

const inWords = (study: Study) => ({
  ...study,
  major_class_id: HOME_MAJORS.find(({ id }) => id === study.major_id)?.studyClass?.id ?? 0,
  intention_area_title: title(AREAS, study.intention_area),
  other_forward_country_title: title(OTHER_COUNTRIES, study.other_forward_country),
  id_clss_title: title(DIRECTIONS, study.id_clss),
});

export type StudyInWords = ReturnType<typeof inWords>;

const NOTHING_TOLD = inWords({
  is_abroad: 0,
  college_id: 0,
  college_name: '',
  major_id: 0,
  major_name: '',
  gpa: '',
  intention_area: '',
  other_forward_country: '',
  id_clss: '',
});

function recordOf(study: Study) {
  const { college_id, college_name } = study;
  return {
    preference: college_name ? { college_id, college_name } : null,
    preference_format: { data: inWords(study) },
  };
}

/** The one record behind the me tab, the case square and every form. */
export const studyOf = (user?: User) => user?.info.preference_format?.data ?? NOTHING_TOLD;

export function changeStudy(user: User, changes: Partial<Study>): void {
  Object.assign(user.info, recordOf({ ...studyOf(user), ...changes }));
}

/** What a test account's record says about the studies at home and the plans that fit them. */
export function studying(college_name: string, major_name: string, gpa: string) {
  const major = HOME_MAJORS.find(({ name }) => name === major_name);
  const directions = (major?.studyClass?.directions ?? []).slice(0, 2);
  return recordOf({
    ...NOTHING_TOLD,
    college_id: HOME_UNIVERSITIES.find(({ name }) => name === college_name)?.id ?? 0,
    college_name,
    major_id: major?.id ?? 0,
    major_name,
    gpa,
    intention_area: '7,11',
    id_clss: directions.map(({ id }) => id).join(','),
  });
}
