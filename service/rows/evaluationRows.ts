/*
 * Shapes the results of an evaluation into rows, one kind for schools and one for programmes. Both
 * take their chance and level from badge(), so the two lists can't disagree on how a chance is
 * graded. schoolRow() builds on evaluatedSchool(), which also serves alone where there is no
 * chance to show.
 */
import { positionsFor } from '../data/positions.ts';
import type { University } from '../data/universities.ts';
import { gearOf } from '../find/chanceOf.ts';
import type { Rated, RatedProgramme, RatedSchool } from '../find/evaluation.ts';
import { yearlyFee } from '../find/findProgrammes.ts';
import { inWan } from './feeText.ts';

const badge = ({ chance }: Rated) => ({ success_rate: `${chance}%`, level: gearOf(chance) });

export const evaluatedSchool = ({ id, logo, name, ename, region, city }: University) => ({
  id,
  univ_logo: logo,
  univ_name: name,
  univ_ename: ename,
  area_flag: region.flag,
  country_name: region.name,
  city,
});

export const schoolRow = (row: RatedSchool) => ({
  ...evaluatedSchool(row.university),
  ...badge(row),
  qs_rank: row.university.qs,
  major_num: row.programmes,
});

/** Not everything is known of every programme. */
export function majorRow(row: RatedProgramme) {
  // The remainders of the id decide which facts are blank, so a programme lacks the same ones each
  // time. Id 12 shows neither a language score nor careers.
  const { id, university, direction, cname, school, months, languages, views } = row.programme;
  const careers = positionsFor(direction.name).slice(0, 2);
  // 2,000 views give 50 + 12 = 62 in total. Of these an odd id shows a quarter, 16, as
  // collection_count, and an even one at most 6.
  const added = id % 5 === 0 ? 0 : Math.round(views / 40) + 12;
  return {
    id,
    ...badge(row),
    univ_logo: university.logo,
    univ_name: university.name,
    qs: id % 23 === 0 ? 0 : university.qs,
    major_cname: cname,
    cname_cate: direction.studyClass.name,
    major_detail_name: direction.name,
    cname_schl: school,
    edu_fee: { value: inWan(yearlyFee(row.programme)), unit: '万/年' },
    edu_years: months % 12 ? { value: months, unit: '个月' } : { value: months / 12, unit: '年' },
    lang: { total: id % 3 === 0 ? '' : (languages.ielts ?? ''), lang_name: '雅思' },
    career: id % 4 === 0 ? '' : careers.map(({ name }) => name).join('、'),
    collection_count: id % 2 ? Math.round(added / 4) : Math.min(added, 6),
    total_collection_count: added,
  };
}
