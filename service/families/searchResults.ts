/*
 * Covers the way into a search and its results: hot lists, suggestions, guesses, matching
 * universities and articles. A word first goes to schoolCalled, and if it names one school,
 * search/univInfo answers with a single detailed record instead of a list. Otherwise
 * findUniversities supplies the matches. University results also carry a consultant chosen by
 * adviserFor, and the calls that recommend schools rank them by views. All data is read only.
 */
import { LEAD_ADVISERS } from '../data/advisers.ts';
import { offersFrom } from '../data/adviserWork.ts';
import { CASES } from '../data/cases.ts';
import { nth } from '../data/dice.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { BOARDS } from '../data/ranks.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import type { Family } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { containsWord } from '../find/containsWord.ts';
import { findArticles } from '../find/findArticles.ts';
import { findUniversities } from '../find/findUniversities.ts';
import { schoolCalled } from '../find/schoolCalled.ts';
import { contentUrl } from '../hosts.ts';
import { articleRow } from '../rows/articleRow.ts';
import { universityRow } from '../rows/universityRow.ts';

const UNITED_STATES = 12;

/**
 * Compares objects by identity and keeps the order of first appearance. search/guess relies on
 * this: matches come first, and a popular university already among them is not repeated.
 */
const distinct = <T>(all: T[]) => [...new Set(all)];

/** The directions that are taught somewhere, and the universities at home that have cases. */
const DIRECTIONS = distinct(PROGRAMMES.map(({ direction }) => direction));
/**
 * search/suggestWords puts universities, directions and homes in this order and numbers the types
 * by position, so homes are type 3. Universities skip the name check there, because
 * findUniversities has matched them already, perhaps by another name.
 */
const HOMES = distinct(CASES.map(({ home }) => home));

/**
 * toSorted returns a new array, so the shared UNIVERSITIES keeps its own order for other callers.
 */
const byViews = (universities: University[]) =>
  universities.toSorted((one, other) => other.views - one.views);

/**
 * Regions are matched by their exact Chinese names, so a renamed region would silently drop out of
 * its list. `order` counts from 1 after the cut to ten.
 */
const hotList = (...regions: string[]) =>
  byViews(UNIVERSITIES.filter(({ region }) => regions.includes(region.name)))
    .slice(0, 10)
    .map(({ id, name }, place) => ({ id, name, type: 1, order: place + 1 }));

/** Words with a page of their own, and words to search for. */
const MAIN_LIST = [
  ['QS世界大学排名', 'rankdetail?id=1'],
  ['双非拿到的百强录取', 'featurepage?topic_id=3'],
  ['港三新二', ''],
  ['英国一年制硕士', 'innertab?tab=1&area_id=7'],
  ['留学费用怎么算', 'costcalculator'],
  ['商业分析', ''],
  ['免雅思', ''],
  ['香港录取案例', 'innertab?tab=2&area_id=11'],
  ['春季入学', ''],
  ['英国名校案例合集', 'caselist?id=1'],
];

/** A consultant who knows the university's region. */
function adviserFor(university: University) {
  // If no lead adviser covers the region, the choice falls back to all of them, so the list to
  // pick from is not emptied by the filter. The pick depends on the university's id and not on the
  // request or the user.
  const local = LEAD_ADVISERS.filter(({ regions }) => regions.includes(university.region.name));
  const adviser = nth(local.length ? local : LEAD_ADVISERS, university.id);
  const { id, name, avatar, tags, workYears } = adviser;
  return {
    id,
    name,
    avatar,
    desc: `${workYears}年留学申请经验`,
    tag: tags.slice(0, 3),
    help_count: offersFrom(university, adviser),
    booth_record_id: 1,
    exclusive_id: 0,
  };
}

/**
 * The detailed record for a word that names one school. Universities in the United States show
 * their U.S. News rank and others their QS rank; a rank of 0 or none becomes null.
 */
const exactSchool = (university: University) => ({
  univ_info: {
    univ_id: university.id,
    univ_name: university.name,
    univ_ename: university.ename,
    univ_logo: university.logo,
    univ_pic: university.cover,
    flag: university.region.flag,
    country_id: university.region.id,
    country_name: university.region.name,
    city_name: university.city,
    rank: (university.region.id === UNITED_STATES ? university.usNews : university.qs) || null,
  },
  menu_list: [1, 2, 7],
  booth_adviser: adviserFor(university),
});

/**
 * Looked up by a board's brand, so a new brand among the first four boards needs an entry here, or
 * its type will be undefined.
 */
const RANKED = { QS: '世界大学', 'U.S.News': '美国大学', Times: '英国大学' };

/** What leads to a search and what it finds, beside the lists of universities, programmes and cases. */
export const searchResults: Family = {
  'search/rankList': () => ({
    hot_rank_list: MAIN_LIST.map(([name, href], place) => ({ name, href, order: place + 1 })),
    hk_sg_rank_list: hotList('中国香港', '新加坡'),
    uk_aus_rank_list: hotList('英国', '澳大利亚'),
    us_rank_list: hotList('美国'),
  }),

  'search/suggestWords': ({ fields }) =>
    [findUniversities(fields), DIRECTIONS, HOMES].flatMap((kind, place) =>
      kind
        .filter((one) => 'abbr' in one || containsWord(fields.search_word, one.name))
        .slice(0, 5)
        .map(({ id, name }) => ({ id, cname: name, type: place + 1 })),
    ),

  /** Type 1 is a word that stands for nothing certain: the app then asks what may have been meant. */
  'search/appointEntity': ({ fields: { sure_relate_id, search_word } }) => ({
    search_type: sure_relate_id || schoolCalled(search_word) ? 2 : 1,
  }),

  'search/guess': ({ fields }) =>
    distinct([...findUniversities(fields).slice(0, 3), ...byViews(UNIVERSITIES)])
      .slice(0, 6)
      .map(({ id, name }) => ({ id, name, type: 1 })),

  'search/univInfo': ({ fields }) => {
    // An exact name wins over the list even when other universities contain the word too. Clients
    // tell the two answers apart by `type`: 1 holds one school, 2 holds a page of rows.
    const exact = schoolCalled(fields.search_word);
    if (exact) return { total: 1, type: 1, info: exactSchool(exact) };
    const page = pageOf(findUniversities(fields), fields);
    // Only the first row of a page carries a consultant; for the others the spread of false adds
    // nothing. The place is counted within the page, so page 2 has one as well.
    const data = page.data.map((university, place) => ({
      ...universityRow(university, fields),
      ...(place === 0 && { booth_adviser: adviserFor(university) }),
    }));
    // The finished rows replace the raw universities that `page` brought along, so `data` has to
    // come after the spread.
    return { total: page.total, type: 2, info: { ...page, data } };
  },

  'search/articles': ({ fields }) => pageOf(findArticles(fields).map(articleRow), fields),

  'search/noResultRecommend': () => ({
    booth_adviser: adviserFor(nth(UNIVERSITIES, 0)),
    recommend_keywords: byViews(UNIVERSITIES)
      .slice(0, 8)
      .map(({ id, name }) => ({ id, univ_name: name })),
  }),

  'mini/v2/university/topRanks': () =>
    BOARDS.slice(0, 4).map(({ id, brand, year }) => ({
      id,
      name: brand,
      type: RANKED[brand],
      rank_type: '综合排名',
      year,
      newest: Number(id === 1),
      img: contentUrl(`orv-app/find/rank-banner-${id}.png`),
    })),
};
