/*
 * Turns the names of a home university and a major, with an average, into the two preference
 * fields of a student's record.
 */
import { STUDY_CLASSES } from './data/directions.ts';
import { HOME_UNIVERSITIES } from './data/homeUniversities.ts';
import type { UserInfo } from './users.ts';

/** What a student's record says about the studies at home and the plans that fit them. */
export function studying(
  college_name: string,
  major_name: string,
  gpa: string,
): Pick<UserInfo, 'preference' | 'preference_format'> {
  // A university missing from the table keeps its name and gets id 0.
  const college = HOME_UNIVERSITIES.find(({ name }) => name === college_name);
  const studyClass = STUDY_CLASSES.find(({ homeMajors }) => homeMajors.includes(major_name));
  // At most two directions are suggested; a major that no class lists gives none, so both
  // direction strings end up empty.
  const directions = (studyClass?.directions ?? []).slice(0, 2);
  return {
    preference: { college_id: college?.id ?? 0, college_name },
    preference_format: {
      data: {
        college_name,
        major_name,
        gpa,
        is_abroad: 0,
        intention_area: '7,11',
        intention_area_title: '英国/中国香港',
        id_clss_title: directions.map(({ name }) => name).join('/'),
        id_clss: directions.map(({ id }) => id).join(','),
      },
    },
  };
}
