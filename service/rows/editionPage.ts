/*
 * Turns one year's edition of a ranking into its page: the texts and pictures, the rows, and the
 * tree of places by which rows can be filtered. The trees WORLD and CHINA are built once on
 * loading, and each of their entries names in `key` the row field that holds its value. rowsOf()
 * fills those same fields, so the keys and the field names must change together. Regions, schools
 * and programmes are compared by identity throughout.
 */
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { CATEGORIES, type Edition, type Place, type Ranking } from '../data/rankings.ts';
import { BRANDS, rankOf } from '../data/ranks.ts';
import { REGIONS } from '../data/regions.ts';
import { contentUrl } from '../hosts.ts';

const MAINLAND = { id: 1, name: '中国内地', flag: contentUrl('rankart/flag.png') };
const AREAS = [MAINLAND, ...REGIONS];

/**
 * Values run from 101 in the order written here. A region missing from these names gets no
 * continent, neither in the filter nor in its rows.
 */
const CONTINENTS = Object.entries({
  亚洲: '中国内地 中国香港 中国澳门 新加坡',
  欧洲: '英国 爱尔兰',
  北美洲: '美国 加拿大',
  大洋洲: '澳大利亚',
}).map(([label, names], index) => ({
  value: 101 + index,
  label,
  areas: AREAS.filter(({ name }) => names.split(' ').includes(name)),
}));

const PROVINCES = [...new Set(HOME_UNIVERSITIES.map(({ province }) => province))];
/**
 * Ids follow the first appearance of each province among the home universities, so reordering that
 * table changes them. The third province gets 203; an unknown name gets 200, as indexOf() gives
 * -1.
 */
const provinceId = (name: string) => 201 + PROVINCES.indexOf(name);
const CITIES = ['北京', '上海', '天津', '重庆'];

const everywhere = (label: string) => ({
  value: 0,
  label: '全部',
  children: [{ value: 0, label, key: '' }],
});

/**
 * The first child of a continent stands for all of it and is matched by continent_id, the others
 * by area_id.
 */
const WORLD = [
  everywhere('全球'),
  ...CONTINENTS.map(({ value, label, areas }) => ({
    value,
    label,
    children: [
      { value, label: `全部${label}`, key: 'continent_id' },
      ...areas.map(({ id, name }) => ({ value: id, label: name, key: 'area_id' })),
    ],
  })),
];

const CHINA = [
  everywhere('全部地区'),
  ...Object.entries({
    直辖市: CITIES,
    省区: PROVINCES.filter((name) => !CITIES.includes(name)),
  }).map(([label, names], index) => ({
    value: index + 1,
    label,
    children: names.map((name) => ({ value: provinceId(name), label: name, key: 'province_id' })),
  })),
];

/** A picture in the colours of a ranking's publisher. */
export const rankArt = (kind: string, { publisher, title }: Ranking) =>
  contentUrl(`rankart/${kind}/${publisher.id}/${title}.png`);

/** Rows name their ranking by this and their brand when they ask for their history. */
export const rowCategory = ({ kind, category }: Ranking) => kind?.id ?? category;

export const idsOf = ({ university, home, programme }: Place) => ({
  univ: university?.id ?? 0,
  college_id: home?.id ?? 0,
  major_id: programme?.id ?? 0,
});

/**
 * Fields that both places lack are equal as undefined, so a school's own place never matches that
 * of one of its programmes.
 */
const isSame = (one: Place, other: Place) =>
  one.university === other.university &&
  one.home === other.home &&
  one.programme === other.programme;

/** Far down, only the band of fifty is published. */
function bandOf(rank: number) {
  // Rank 512 rounds up to 550 and gives "501-550"; rank 500 still gives an empty text.
  const end = Math.ceil(rank / 50) * 50;
  return rank > 500 ? `${end - 49}-${end}` : '';
}

/** In a subject: the university's overall rank if it is among the first hundred, and a lead in its region. */
function tagsOf({ year, ranking }: Edition, place: Place, places: Place[]) {
  const { university } = place;
  // find() rather than includes(), since it gives the name back with the narrower type that
  // rankOf() is called with.
  const brand = BRANDS.find((name) => name === ranking.publisher.name);
  if (!university || !brand || !ranking.kind) return [];
  const overall = rankOf(university, { brand, year });
  // The first match is the leader only because rowsOf() has sorted the places by rank. Of two that
  // tie, just the first gets the tag.
  const leader = places.find((other) => other.university?.region === university.region);
  return [
    ...(overall > 0 && overall <= 100 ? [`综合排名第${overall}名`] : []),
    ...(leader === place ? [`${ranking.kind.name}专业${university.region.name}第1名`] : []),
  ];
}

function rowsOf(edition: Edition) {
  const { year, ranking } = edition;
  const places = ranking.placesIn(year).sort((one, other) => one.rank - other.rank);
  // Without an edition of the year before, nothing is found below and every change_rank is null.
  const before = ranking.years.includes(year - 1) ? ranking.placesIn(year - 1) : [];
  return places.map((place) => {
    const { rank, university, home, programme } = place;
    const school = university ?? home;
    const area = university?.region ?? MAINLAND;
    // A move from 12 to 9 gives a change_rank of 3, so positive means better. Null marks a
    // newcomer, 0 one that kept its rank.
    const last = before.find((other) => isSame(place, other));
    return {
      ...idsOf(place),
      uname: school?.name,
      ename: programme?.ename ?? school?.ename,
      major_cname: programme?.cname ?? '',
      jumpmajr: programme ? 1 : 0,
      cate_id: rowCategory(ranking),
      brand_id: ranking.publisher.id,
      rank,
      rank_alias: bandOf(rank),
      change_rank: last ? last.rank - rank : null,
      logo: school?.logo,
      flag: area.flag,
      area_name: home ? `中国${home.province}` : area.name,
      area_id: area.id,
      continent_id: CONTINENTS.find(({ areas }) => areas.includes(area))?.value,
      province_id: home ? provinceId(home.province) : 0,
      tags: tagsOf(edition, place, places),
    };
  });
}

export function editionPage(edition: Edition) {
  const { year, ranking } = edition;
  const { publisher, category, title, kind, years } = ranking;
  const list = rowsOf(edition);
  // every() is true of an empty list, so an edition without rows gets the Chinese filter.
  const isAtHome = list.every(({ college_id }) => college_id > 0);
  // A list from a single region abroad has nothing to choose between; one at home can still be
  // filtered by province.
  const hasRegions = isAtHome || new Set(list.map(({ area_id }) => area_id)).size > 1;
  // Lower case without dots makes "usnews" of "U.S.News". A ranking in category 1209 needs a kind,
  // or its name_chart would end in "undefined".
  return {
    name: publisher.name.toLowerCase().replaceAll('.', ''),
    name_chart: `${publisher.name}${category === 1209 ? kind?.name : ''}`,
    title: `${year}${title}`,
    desc:
      category === 1210
        ? ''
        : `${title}每年发布一次，从学术声誉、雇主评价、科研影响力和国际化程度等方面评价${publisher.reach}。名次旁的数字是与上一年相比的变化。\n排名只是选校的参考之一，请结合专业方向、课程设置和就业去向一起考虑。`,
    year,
    class: kind?.id ?? 0,
    rank_type: CATEGORIES[category],
    cate_id: category,
    brand_id: publisher.id,
    color_v3: publisher.color,
    gradientColor_v3: publisher.light,
    bgc: rankArt('banner', ranking),
    bgc_head: rankArt('head', ranking),
    bgc_statement: rankArt('statement', ranking),
    year_map: years.map((one) => ({ year: one, id: ranking.idOf(one) })),
    hasfilter: Number(hasRegions),
    arealist: isAtHome ? CHINA : WORLD,
    list,
  };
}
