/*
 * Serves home universities in two groups of calls over the same colleges: their results boards and
 * a library with profiles, majors and material. Lists go through findColleges, which filters by
 * province and level, and then through paging. Answers on a single college go through about, which
 * turns an id into a college or a refusal. Majors are counted from the college's cases on each
 * call, whereas the order by offers is worked out once on loading.
 */
import {
  COLLEGES,
  casesOf,
  materialOf,
  offersOf,
  PROVINCES,
  provinceId,
} from '../data/colleges.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import { HOME_UNIVERSITIES, type HomeUniversity } from '../data/homeUniversities.ts';
import { type Call, type Family, type Fields, forUser, Refusal } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { idsIn } from '../fields/idsIn.ts';
import { pageOf } from '../fields/pageOf.ts';
import { tierOption } from '../find/findCases.ts';
import { contentUrl, pageUrl } from '../hosts.ts';
import { articleRow } from '../rows/articleRow.ts';
import { boardPage, boardRow, boardSummary } from '../rows/boardPage.ts';
import { caseRecord } from '../rows/caseRecord.ts';

const LEVELS = ['985院校', '211院校', '普通本科'].map((name, index) => ({ id: index + 1, name }));
/**
 * The upper bound of a range is read out of its name by collegeRows, so the names must keep the
 * form of two numbers around a hyphen, in ascending order.
 */
const RANGES = ['1-10', '11-30', '31-50', '51-100', '101-150'].map((name, index) => ({
  id: index + 1,
  name,
}));
/**
 * The position is the key: collegeRows uses 0 or 1, while the client sees and sends 1 or 2.
 */
const RANKINGS = ['综合排名', '留学热度'];

const sumOf = (college: HomeUniversity) => boardSummary(college).offer_count;
/**
 * Sorted as a copy, because HOME_UNIVERSITIES is shared and its own order is used elsewhere. A
 * college's position plus 1 is its rank by offers.
 */
const BY_OFFERS = [...HOME_UNIVERSITIES].sort((one, other) => sumOf(other) - sumOf(one));

/** An answer about the college whose id is in `field`. */
const about =
  (field: string, answer: (college: HomeUniversity) => unknown) =>
  ({ fields }: Call) => {
    // A missing or unreadable id becomes NaN, which equals no id, and so ends in the refusal.
    const college = COLLEGES.find(({ id }) => id === Number(fields[field]));
    return college ? answer(college) : new Refusal('该高校暂未收录');
  };

/** Those abroad only for whoever asks for their level. */
const findColleges = (provinces: unknown, levels: unknown) =>
  (idsIn(levels).length > 0 ? COLLEGES : HOME_UNIVERSITIES).filter(
    (college) => anyOf(provinces)(provinceId(college)) && anyOf(levels)(tierOption(college.tier)),
  );

/**
 * The tiers in a row's features build on each other: a 985 college shows all three labels, a 211
 * college shows 211 and 双一流, and a 双一流 college just its own. Any other tier shows none.
 */
function collegeRows({ province_code, features, brand_id, tops }: Fields) {
  // Anything but 2 means the comprehensive ranking.
  const brand = Number(brand_id) === 2 ? 1 : 0;
  // Takes the first range whose upper bound isn't exceeded: rank 42 passes over 10 and 30 and
  // stops at 50, which is id 3. Ranks beyond 150 give 0.
  const rangeOf = (rank: number) =>
    RANGES.find(({ name }) => rank <= Number(name.split('-')[1]))?.id ?? 0;
  // Ranks are set before the filter by range and come from the full order, so filtering leaves
  // gaps and doesn't renumber the colleges.
  return findColleges(province_code, features)
    .map((college) => ({ college, rank: brand ? BY_OFFERS.indexOf(college) + 1 : college.rank }))
    .filter(({ rank }) => anyOf(tops)(rangeOf(rank)))
    .sort((one, other) => one.rank - other.rank)
    .map(({ college: { id, logo, name, ename, province, tier }, rank }) => ({
      id,
      logo,
      college_cname: name,
      college_ename: ename,
      rankdesc: `${RANKINGS[brand]}第${rank}名`,
      address: province,
      features: ['985', '211', '双一流'].filter((_, index, tiers) =>
        tiers.slice(0, index + 1).includes(tier),
      ),
    }));
}

/**
 * Just the two names and the province vary. The other sentences are the same for every college and
 * don't follow its cases or offers.
 */
const introduction = ({ name, ename, province }: HomeUniversity) =>
  `${name}（${ename}）位于${province}，是一所学科门类较为齐全的高校，本科教学覆盖商科、工科、社科与理科等多个领域。学校重视通识教育与科研训练，与多所海外大学建有交换和联合培养项目，在校生可以通过暑期学校、学期交换等方式提前了解海外课堂。近年来，选择出国（境）深造的毕业生稳步增加，去向以英国、中国香港、新加坡和澳大利亚为主，申请方向集中在金融、计算机与数据科学。各海外院校对本校的均分要求不尽相同，建议结合下方的院系案例与留学去向，尽早规划实习、科研和语言考试。`;

/** Each case counts once: a major stands in its first school, and one that no school lists in the first of all. */
function majorRows(college: HomeUniversity) {
  // One entry for each case, repeats included, since success_num counts them.
  const studied = casesOf(college).map(({ homeMajor }) => homeMajor);
  // The set merges majors that several schools list or several cases share. The known majors come
  // first, then those that just the cases name. The ids are positions in this set, so they hold
  // within one college's answer and may differ between colleges.
  const names = new Set([...STUDY_CLASSES.flatMap(({ homeMajors }) => homeMajors), ...studied]);
  return [...names].map((name, index) => ({
    id: index + 1,
    name,
    school_id: (
      STUDY_CLASSES.find(({ homeMajors }) => homeMajors.includes(name)) ?? STUDY_CLASSES[0]
    )?.id,
    success_num: studied.filter((one) => one === name).length,
  }));
}

const material = (college: HomeUniversity, isVideo: boolean, shown: number) => {
  // The total covers all the material, though the list is cut to what is shown.
  const all = materialOf(college, isVideo);
  return { list: all.slice(0, shown).map(articleRow), total: all.length };
};

/** Chinese universities, and the results boards that they have under the same ids. */
export const colleges: Family = {
  'record/province': () => PROVINCES,
  'record/index': ({ fields }) =>
    pageOf(findColleges(fields.province_id, fields.college_rank).map(boardRow), fields),
  'record/detail': about('id', boardPage),
  'record/recommend': about('id', (college) => {
    // A college that isn't in this list takes nothing out of it, and the suggestions are then
    // simply its first entries.
    const others = HOME_UNIVERSITIES.filter((one) => one !== college);
    return {
      list: others.slice(0, 3).map(boardSummary),
      school_name: others.slice(0, 5).map(({ name }) => name),
    };
  }),

  'collegelib/options': () => ({
    ranks: RANKINGS.map((name, index) => ({ id: index + 1, name, children: RANGES })),
    features: LEVELS,
    provinces: PROVINCES,
  }),
  'collegelib/achievements': () =>
    HOME_UNIVERSITIES.slice(0, 6).map(({ id, name }) => ({
      id,
      pic: contentUrl(`boardcard/450x390/${name}.png`),
      college_name: name,
    })),
  'collegelib/collegelist': ({ fields }) => pageOf(collegeRows(fields), fields),
  'collegelib/checkusercollegeid': forUser(({ user }) => {
    // Without a preference the id is NaN and the student is refused, as is one whose university
    // isn't among the domestic ones.
    const own = HOME_UNIVERSITIES.find(({ id }) => id === Number(user.info.preference?.college_id));
    return own ? { id: own.id } : new Refusal('您的本科学校暂未收录');
  }),

  'collegelib/app/baseInfo': about('school_id', (college) => ({
    icon: college.logo,
    base: {
      id: college.id,
      college_cname: college.name,
      college_ename: college.ename,
      location: college.province,
      college_desc: introduction(college),
      enter_report_url: casesOf(college).length === 0 ? '' : pageUrl(`booklet/${college.id}`),
    },
  })),
  'collegelib/app/allMajors': about('school_id', (college) => {
    const destinations = offersOf(college).map(({ university: { id, name, ename }, count }) => ({
      id_univ: id,
      cname_univ: name,
      ename_univ: ename,
      count,
    }));
    const majors = majorRows(college);
    // Each major has one school_id, so no case is added twice: majors with 3 and 2 cases give
    // their school 5.
    const casesIn = (id: number) =>
      majors.reduce(
        (sum, { school_id, success_num }) => sum + (school_id === id ? success_num : 0),
        0,
      );
    // Schools and majors with the most cases come first. STUDY_CLASSES is shared and must be
    // sorted as a copy, while majors was built for this call and can be sorted in place.
    return {
      gone: { list: destinations.slice(0, 6) },
      major: {
        schools: STUDY_CLASSES.toSorted((one, other) => casesIn(other.id) - casesIn(one.id)).map(
          ({ id, school }) => ({ id, name: school }),
        ),
        majors: majors.sort((one, other) => other.success_num - one.success_num),
      },
    };
  }),
  'collegelib/app/showSuccess': about('school_id', (college) =>
    casesOf(college)
      .slice(0, 5)
      .map((one) => ({
        ...caseRecord(one),
        univrank_news: one.programme.university.qs
          ? `QS世界排名第${one.programme.university.qs}`
          : '',
        url: pageUrl(`school/offer/${one.id}`),
      })),
  ),
  'collegelib/app/material': about('school_id', (college) => ({
    video: material(college, true, 2),
    article: material(college, false, 5),
  })),
};
