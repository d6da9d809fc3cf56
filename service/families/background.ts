/*
 * Looks up a student's home university and major, and says whether school choice can work with
 * them. The name search groups matching universities by the initial of their name, and the majors
 * can be asked for once a known university is chosen. The two checks answer an empty object for
 * yes and a Refusal with its message for no.
 */
import { STUDY_CLASSES } from '../data/directions.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { HOME_UNIVERSITIES, HOME_UNIVERSITIES_ABROAD } from '../data/homeUniversities.ts';
import { initialOf } from '../data/initials.ts';
import { type Family, Refusal } from '../family.ts';
import { containsWord } from '../find/containsWord.ts';

/**
 * Both lists are searched for an id, and the domestic one comes first, so it would win if an id
 * stood in both.
 */
const HOMES = [...HOME_UNIVERSITIES, ...HOME_UNIVERSITIES_ABROAD];

export const homeById = (id: unknown) => HOMES.find((home) => home.id === Number(id));

/** A student's university and major at home, and whether schools can be chosen for them. */
export const background: Family = {
  'v1/app/listordertype': ({ fields: { keyword, is_abroad } }) =>
    Object.groupBy(
      (Number(is_abroad) ? HOME_UNIVERSITIES_ABROAD : HOME_UNIVERSITIES)
        .filter(({ name, ename }) => containsWord(keyword, name, ename))
        .map(({ id, name }) => ({ id, college_name: name })),
      ({ college_name }) => initialOf(college_name),
    ),

  'topmeet/collegesMajors': ({ fields }) => {
    const home = homeById(fields.college_id);
    if (!home) return [];
    // Without a keyword the search text is empty, which every name includes, so all majors come
    // back. The university decides just the college_name, not which majors are listed.
    return HOME_MAJORS.filter(({ name }) => name.includes(String(fields.keyword ?? ''))).map(
      ({ id, name, faculty, studyClass }) => ({
        major_id: id,
        major_name: name,
        major_class_id: studyClass?.id ?? '',
        school_name: faculty,
        college_name: home.name,
      }),
    );
  },

  'ai/schoolchoice/checkcollegeranklib': ({ fields }) => {
    const home = homeById(fields.cust_school_id);
    // The last domestic university is refused just like an unknown id, so the order of that list
    // matters here. Universities abroad pass.
    return home && home !== HOME_UNIVERSITIES.at(-1)
      ? {}
      : new Refusal('暂未提供该学校的选校服务，敬请期待！');
  },

  'ai/schoolchoice/checkmajorclassconfiged': ({ fields }) => {
    const studyClass = STUDY_CLASSES.find(({ id }) => id === Number(fields.cust_major_class));
    return studyClass && studyClass.name !== '艺术'
      ? {}
      : new Refusal('该类专业需结合作品集评估，请咨询顾问老师');
  },
};
