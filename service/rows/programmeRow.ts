import { CASES } from '../data/cases.ts';
import type { Programme } from '../data/programmes.ts';
import type { Fields } from '../family.ts';
import { shownRank } from '../find/rankBand.ts';
import { countText } from './countText.ts';
import { durationText } from './durationText.ts';
import { feeText } from './feeText.ts';
import { leastMark } from './marksText.ts';

/** Two notes that the server writes for each reader: how many got in, and what to watch. */
function notes(programme: Programme) {
  const { id, direction, university, hasInterview, languages } = programme;
  const admitted = CASES.filter(({ programme }) => programme.id === id).length;
  const near = CASES.filter(
    ({ programme }) =>
      programme.university === university &&
      programme.direction.studyClass === direction.studyClass,
  ).length;
  const first = admitted
    ? `近3年${admitted}个录取案例`
    : near
      ? `同校${direction.studyClass.name}${near}个录取案例`
      : '';
  const second = [
    languages.cet6 ? `认可六级${languages.cet6}分` : '',
    hasInterview ? '需要面试' : '',
    `建议均分${leastMark(programme)}起`,
  ].find(Boolean);
  return { personalization_first_value: first, personalization_second_value: second };
}

export const programmeRow = (programme: Programme, fields: Fields) => {
  const { university, direction } = programme;
  return {
    id: programme.id,
    univ_name: university.name,
    univ_logo: university.logo,
    major_cname: programme.cname,
    major_ename: programme.ename,
    major_detail_names: `${direction.name},${direction.studyClass.name}`,
    cname_cate: direction.studyClass.name,
    major_detail_name: direction.name,
    cname_schl: programme.school,
    major_ids: String(direction.studyClass.id),
    major_detail_ids: String(direction.id),
    edu_years: durationText(programme.months),
    edu_fee: feeText(programme),
    country_name: university.region.name,
    city: university.city,
    flag: university.region.flag,
    qs: university.qs,
    ...shownRank(university, fields),
    is_new: Number(programme.isNew),
    advance_batch: Number(programme.hasEarlyRound),
    has_camp: Number(programme.hasCamp),
    view_count_text: countText(programme.views),
    ...notes(programme),
  };
};
