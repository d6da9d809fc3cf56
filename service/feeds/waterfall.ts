import { type AdmissionCase, CASES } from '../data/cases.ts';
import { dice, nth } from '../data/dice.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import { contentUrl } from '../hosts.ts';
import { countText } from '../rows/countText.ts';
import { durationText } from '../rows/durationText.ts';
import { feeText } from '../rows/feeText.ts';

const picture = (kind: string, name: string) => contentUrl(`${kind}/600x640/${name}.png`);

const owner = ({ name, logo }: University) => ({ school_name: name, school_emblem: logo });

const schoolCard = (university: University) => ({
  obj_type: '1',
  id: String(university.id),
  name: university.name,
  pic_list: [1, 2, 3].map((number) => picture('campus', `${university.name} ${number}`)),
  title_text: university.highlight,
  area_text: `${university.region.name}·${university.city}`,
  univ_tag: university.groups.join(','),
  qs: university.qs,
  sort: university.qs,
  sort_name: 'QS排名',
  view_count: countText(university.views),
  ...owner(university),
});

/** What speaks for a programme: the first of these that is true and hasn't just been said. */
function praise(programme: Programme, index: number): string {
  const { direction, languages, hasInterview, isNew, hasEarlyRound, months, average } = programme;
  const { university, startsInSpring, hasCamp } = programme;
  const reasons = [
    isNew && `新开的${direction.name}硕士，第一批申请者更有机会`,
    hasEarlyRound && `提前批10月截止，${direction.name}方向想早点拿录取的看这里`,
    languages.cet6 && `六级${languages.cet6}分就能申请，不用再考雅思`,
    startsInSpring && `春季也能入学的${direction.name}项目，不必再等一年`,
    hasCamp && `夏令营表现好可以提前拿到${direction.name}录取`,
    !hasInterview && `不用面试，材料决定一切的${direction.name}硕士`,
    months <= 12 && `一年读完${direction.name}，明年就能参加秋招`,
    months >= 18 && `${durationText(months)}学制，${direction.name}的实习时间更充裕`,
    `均分${average}就可以试试的${university.name}${direction.name}`,
    `${direction.studyClass.name}同学收藏最多的${university.city}项目`,
  ].filter((reason) => typeof reason === 'string');
  return nth(reasons, index);
}

const programmeCard = (programme: Programme, index: number) => ({
  obj_type: '2',
  id: String(programme.id),
  name: programme.cname,
  pic_list: [picture('campus', `${programme.university.name} ${programme.id}`)],
  title_text: praise(programme, index),
  area_text: `${programme.university.region.name}·${programme.university.city}`,
  major_cname_abbr: programme.direction.cname,
  edu_year: durationText(programme.months),
  fee_text: feeText(programme),
  view_count: countText(programme.views),
  ...owner(programme.university),
});

const caseCard = (one: AdmissionCase) => ({
  obj_type: '3',
  id: String(one.id),
  name: one.headline,
  pic_list: [picture('letter', `${one.programme.university.abbr} ${one.id}`)],
  title_text: one.teaser,
  college_name: one.home.name,
  gpa: `均分${one.gpa}`,
  view_count: countText(dice(`views ${one.id}`).between(200, 14_000)),
  ...owner(one.programme.university),
});

const byViews = (one: { views: number }, other: { views: number }) => other.views - one.views;

const PROGRAMMES_BY_VIEWS = [...PROGRAMMES].sort(byViews);

/** The home page's feed. It has an end, which is far away: whoever gets there starts again. */
export const WATERFALL = [...UNIVERSITIES]
  .sort(byViews)
  .flatMap((university, index) => [
    programmeCard(nth(PROGRAMMES_BY_VIEWS, index * 2), index * 2),
    caseCard(nth(CASES, index * 3)),
    caseCard(nth(CASES, index * 3 + 1)),
    schoolCard(university),
    caseCard(nth(CASES, index * 3 + 2)),
    programmeCard(nth(PROGRAMMES_BY_VIEWS, index * 2 + 1), index * 2 + 1),
  ]);
