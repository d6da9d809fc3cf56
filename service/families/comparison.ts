/*
 * Puts programmes or schools side by side and lists the candidates for it. Programmes are looked
 * up by programmesOf, which keeps the order of the ids and leaves out unknown ones. Schools are
 * stricter: one unknown pick refuses the whole comparison. The candidates offered are the schools
 * with a QS rank above 0, best first.
 */
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { type Family, forUser, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { pageOf } from '../fields/pageOf.ts';
import { compareColumns } from '../rows/compareColumns.ts';
import { candidateRow, comparedSchool, SCHOOLS } from '../rows/comparedSchool.ts';
import { durationText } from '../rows/durationText.ts';
import { feeText } from '../rows/feeText.ts';
import { followedProgrammes, followedSchools, PROGRAMME } from '../students/follows.ts';
import { seenIds } from '../students/history.ts';

/**
 * The ids become numbers before the set removes repeats, so "7" and 7 count as one programme.
 */
const programmesOf = (ids: (string | number)[]) =>
  [...new Set(ids.map(Number))].flatMap((id) => PROGRAMMES.filter((one) => one.id === id));

function recordRow(programme: Programme) {
  const { id, university, direction, cname, ename, school, months } = programme;
  return {
    id,
    univ_logo: university.logo,
    univ_name: university.name,
    major_cname: cname,
    major_ename: ename,
    cname_cate: direction.studyClass.name,
    major_detail_name: direction.name,
    cname_schl: school,
    flag: university.region.flag,
    country_name: university.region.name,
    city: university.city,
    edu_years: durationText(months),
    edu_fee: feeText(programme),
  };
}

export const comparison: Family = {
  'majorcompair/index': ({ fields }) => compareColumns(programmesOf(idsIn(fields.ids))),

  /** List 1 is what the student has seen, list 2 the school list. */
  'majorcompair/recordofmajor': forUser(({ user, fields }) => {
    // Any list type but 2, a missing one included, gives the programmes seen. The school list
    // holds the followed programmes school by school.
    const programmes =
      Number(fields.list_type) === 2
        ? followedSchools(user).flatMap(({ id }) => followedProgrammes(user, id))
        : programmesOf(seenIds(user, PROGRAMME));
    return pageOf(programmes.map(recordRow), fields);
  }),

  'univcompair/idnex': ({ fields: { param } }) => {
    // Anything but an array counts as no picks, which is refused below.
    const picks: Record<string, unknown>[] = Array.isArray(param) ? param : [];
    // Both id and type must match, so a school with the same number but another type isn't taken.
    const schools = picks.flatMap(({ id, type }) =>
      SCHOOLS.filter((one) => one.id === Number(id) && one.type === Number(type)),
    );
    // A pick without a match adds no school, so the shorter result reveals it: three picks with
    // one unknown give two schools. No picks at all are refused as well.
    if (schools.length === 0 || schools.length < picks.length) return new Refusal('学校不存在');
    return schools.map(comparedSchool);
  },

  'univcompair/poplist': () =>
    SCHOOLS.filter(({ qs }) => qs > 0)
      .sort((one, other) => one.qs - other.qs)
      .map(candidateRow),
};
