/*
 * Works out, from the record of one edition, what a ranking's detail shows: the region in force,
 * the rows left after filtering, whether comparison and history are offered, and the texts and
 * link to share. The functions are pure, and the region that areaIn settles on has the form that
 * displayedRows filters by.
 */
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { withoutNulls } from '#/core/values/withoutNulls';
import type { ShareParams } from '#/navigation/share/ShareParams';
import type { RankArea, RankLibInfo, RankRow } from '../records';

export const OVERALL = '综合排名';
export const OTHER = '其他排名';
export const QS = 1;

export const ALL_AREAS: RankArea = { value: 0, label: '全部地区', key: '' };

/** The chosen region, or all where this edition doesn't offer it. */
export function areaIn({ hasfilter, arealist }: RankLibInfo, chosen: RankArea) {
  // A missing flag becomes NaN, which isn't above 0, so no region is offered and the choice falls
  // back to ALL_AREAS.
  const offered = Number(hasfilter) > 0 ? (arealist ?? []) : [];
  return (
    offered
      .flatMap(({ children }) => children ?? [])
      .find(({ value, label }) => value === chosen.value && label === chosen.label) ?? ALL_AREAS
  );
}

export function displayedRows(
  list: readonly RankRow[],
  keyword: string,
  { key, value, label }: RankArea,
) {
  // An empty field lets the rows of all regions through. Otherwise both sides are compared as
  // text, so a value of 3 matches '3'.
  const field = label === '全球' || label === ALL_AREAS.label ? '' : key;
  return list.filter(
    (row) =>
      (!field || String(row[field]) === String(value)) &&
      `${row.uname ?? ''}${row.major_cname ?? ''}`.includes(keyword),
  );
}

/** Schools are compared by the newest overall ranking of QS. */
export const showsPk = ({ brand_id, year, year_map, rank_type }: RankLibInfo) =>
  Number(brand_id ?? QS) === QS &&
  rank_type === OVERALL &&
  Number(year) === Number(year_map?.[0]?.year);

export const showsHistory = ({ year_map }: RankLibInfo) => (year_map?.length ?? 0) > 3;

export function shareOf(id: Id, info: RankLibInfo): ShareParams {
  const {
    name = '',
    title = '',
    year = '',
    class: classId = '',
    rank_type,
    bgc,
  } = withoutNulls(info);
  // OTHER pads the class to six digits, further types leave it as it is: for the year 2024 and
  // class 42 the link ends in 2024000042 or 202442.
  const suffix =
    rank_type === OVERALL ? '' : String(classId).padStart(rank_type === OTHER ? 6 : 0, '0');
  return {
    shareIcon: bgc || contentUrl('orv-app/share-logo.png'),
    shareText: title,
    shareTitle: `点击查看${title}排名详情`,
    shareWXMinPath: `/subpages/rank/detail?id=${id}`,
    shareLink: `${ShareUrlPrefix()}/${encodeURIComponent(name)}/${year}${suffix}`,
  };
}
