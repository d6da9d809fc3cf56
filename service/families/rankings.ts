/*
 * Answers the app's ranking calls: filter trees, the library list, single edition pages, groups by
 * kind and a rank history. Several handlers narrow EDITIONS through findEditions and then shape
 * what is left, either directly or through groupsOf. Nothing here changes the shared data. The
 * order of EDITIONS matters to clients, because newestrank takes its first three entries as they
 * stand and flags the first as newest.
 */
import { ADVISERS } from '../data/advisers.ts';
import { CATEGORIES, EDITIONS, type Edition, editionById, RANKINGS } from '../data/rankings.ts';
import { type Family, type Fields, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { containsWord } from '../find/containsWord.ts';
import { contentUrl } from '../hosts.ts';
import { editionPage, idsOf, rankArt, rowCategory } from '../rows/editionPage.ts';
import { placedAdviser } from '../rows/placedAdviser.ts';

/**
 * An absent, empty or numeric 0 filter lets every value through. The text '0' is truthy, so it
 * matches only a value of 0. Number() lets a query text such as '2024' equal the number 2024.
 */
const isOpenOr = (wanted: unknown, value: number) => !wanted || Number(wanted) === value;

const findEditions = ({ cate_id, year, brand_id }: Fields) =>
  EDITIONS.filter(
    ({ ranking: { category, publisher }, ...edition }) =>
      isOpenOr(cate_id, category) &&
      isOpenOr(year, edition.year) &&
      isOpenOr(brand_id, publisher.id),
  );

/**
 * Groups come out in the order in which their keys first appear, and members keep their order:
 * years 2025, 2024, 2025 give 2025 with two members, then 2024 with one. The Set compares objects
 * by identity, so grouping by publisher needs its editions to share one publisher object.
 */
function groupsOf<Key>(editions: Edition[], keyOf: (edition: Edition) => Key) {
  const keys = [...new Set(editions.map(keyOf))];
  return keys.map((key) => ({ key, members: editions.filter((one) => keyOf(one) === key) }));
}

/**
 * A level of the filter tree. `under` builds the next level from a group's members and gets no
 * `under` itself, so the tree ends after two levels and the leaves have undefined children.
 */
type Options = (editions: Edition[], under?: Options) => object[];

const years: Options = (editions, under) =>
  groupsOf(editions, ({ year }) => year).map(({ key, members }) => ({
    label: String(key),
    value: key,
    children: under?.(members),
  }));

const brands: Options = (editions, under) =>
  groupsOf(editions, ({ ranking }) => ranking.publisher).map(({ key, members }) => ({
    label: key.name,
    value: key.id,
    children: under?.(members),
  }));

const titleOf = ({ year, ranking }: Edition) => `${year}${ranking.title}`;

/** The library of rankings. */
export const rankings: Family = {
  'rank/v3/filters': ({ fields }) => {
    const editions = findEditions(fields);
    return {
      year: { children: years(editions, brands) },
      brand: { children: brands(editions, years) },
    };
  },

  'rank/v3/rankliblist': ({ fields }) =>
    pageOf(
      findEditions(fields).map((edition) => ({
        id: edition.id,
        title: titleOf(edition),
        year: edition.year,
        cover: rankArt('cover', edition.ranking),
        color: edition.ranking.publisher.color,
      })),
      fields,
    ),

  'rank/v3/newestrank': () =>
    EDITIONS.slice(0, 3).map(({ id, year, ranking }, index) => ({
      id,
      year,
      name: ranking.publisher.name,
      title: ranking.publisher.reach.replace('大学', ''),
      rank_type: CATEGORIES[ranking.category],
      bgv3: rankArt('card', ranking),
      npv3: contentUrl('rankart/newest.png'),
      newest: Number(index === 0),
    })),

  'rank/rankLibInfo': ({ fields }) => {
    const edition = editionById(Number(fields.id));
    return edition ? editionPage(edition) : new Refusal('该排名不存在');
  },

  'rank/rankLibClass': ({ fields }) =>
    groupsOf(
      findEditions(fields).filter(({ ranking }) => ranking.kind),
      ({ ranking }) => ranking.kind?.group,
    ).map(({ key, members }) => ({
      name: key,
      items: members.map(({ id, ranking: { kind } }) => ({
        id,
        class_rs: kind?.id,
        cname_rs: kind?.name,
      })),
    })),

  'rank/v3/rankchart': ({ fields }) => {
    // Without brand_id or cate_id the comparison is with NaN, which equals nothing, so the call is
    // refused.
    const ranking = RANKINGS.find(
      (one) =>
        one.publisher.id === Number(fields.brand_id) && rowCategory(one) === Number(fields.cate_id),
    );
    if (!ranking) return new Refusal('暂无历年排名');
    // An absent id counts as 0, so university 12 alone becomes '12,0,0'. The text is compared with
    // the joined values of idsOf, which therefore must list university, college and major in this
    // order.
    const asked = [fields.univ_id, fields.college_id, fields.major_id]
      .map((id) => Number(id ?? 0))
      .join();
    const rankIn = (year: number) =>
      ranking.placesIn(year).find((place) => Object.values(idsOf(place)).join() === asked)?.rank;
    // The years are copied first because reverse() works in place and would turn round the shared
    // ranking. A year without a place gets null, as JSON would drop an undefined rank.
    return {
      list: [...ranking.years].reverse().map((year) => ({ year, rank: rankIn(year) ?? null })),
    };
  },

  'rank/rankCommend': ({ fields }) =>
    EDITIONS.map((edition) => ({ id: edition.id, title: titleOf(edition) }))
      .filter(({ title }) => containsWord(fields.key, title))
      .slice(0, 20),

  /** Clients have a consultant already. */
  'rank/rankLibInfoAdviser': ({ user }) =>
    user?.info.isign ? [] : ADVISERS.slice(0, 1).map((adviser) => placedAdviser(adviser, 0)),
};
