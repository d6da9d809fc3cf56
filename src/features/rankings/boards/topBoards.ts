/*
 * Describes the top boards of a region, fetches them and words their sharing. The region ids
 * decide title, banner and board names through `regionOf`, which `topListShare` also uses, so both
 * give the same title. The two fetching functions return a code, a message and data, and a
 * non-zero code marks the failure.
 */
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { isAmerican, isBritish, Region } from '#/api/regions';
import type { Loose } from '#/core/values/Loose';
import type { ShareParams } from '#/navigation/share/ShareParams';

export const DEFAULT_YEAR = 2022;
/**
 * Two regions written as one text, which is handled as a region of its own.
 */
export const HONG_KONG_AND_SINGAPORE = `${Region.Singapore},${Region.HongKong}`;

export type TopListParams = Partial<Record<'country_ids' | 'year' | 'tab' | 'ranktype', Id>>;

export type YearEntry = { id: Id; name: string };

export type BoardRow = { major_aply: Id } & Loose<
  Record<'major_name' | 'major_ename' | 'logo', string> & Record<'apply_rank' | 'rank', Id>
>;

/**
 * What the British and the Hong Kong and Singapore boards have in common; the American ones differ
 * in each of these fields.
 */
const REGIONAL = {
  boards: ['主申榜', '录取榜'],
  rankingtype: 1,
  rankField: 'rank',
  hasTips: true,
} as const;

export function regionOf(country_ids?: Id) {
  if (isAmerican(country_ids)) {
    return {
      title: '美国顶级项目榜',
      banner: 'assets/top-head-2-4.png',
      boards: ['DS项目', 'CS项目'],
      rankingtype: 2,
      rankField: 'apply_rank',
      hasTips: false,
    } as const;
  }
  return isBritish(country_ids)
    ? { ...REGIONAL, title: '英国地区排行榜', banner: 'assets/top-head-1-4.png' }
    : { ...REGIONAL, title: '港新地区排行榜', banner: 'assets/top-head-3-4.png' };
}

/**
 * The text '0' is truthy and needs its own check; 0, an empty text and undefined fall to the first
 * tab by themselves.
 */
export const firstTab = (tab?: Id) => (tab && tab !== '0' ? 1 : 0);

/** Both boards of a year, or the first failure. */
export async function getAllList(country_ids: Id | undefined, year: Id) {
  // The requests run side by side, but `Promise.all` keeps their order, so the board of type 1
  // comes first even if it arrives last.
  const answers = await Promise.all(
    [1, 2].map((type) => api.getAllTopList<BoardRow[]>(country_ids, year, type)),
  );
  // With no failure `find` gives undefined and the defaults make code 0. The data always holds two
  // lists; a refused board contributes an empty one.
  const { code = 0, message = '' } = answers.find((answer) => answer.code !== 0) ?? {};
  return { code, message, data: answers.map(({ data }) => (Array.isArray(data) ? data : [])) };
}

export async function getRankDetails(country_id: Id, year: Id) {
  const answer = await api.getDSList<BoardRow[]>(country_id, year);
  // Just a success without a list is rewritten as a failure. A refusal by the server passes
  // through with its own message.
  const isBroken = answer.code === 0 && !Array.isArray(answer.data);
  return isBroken ? { code: 1, message: '榜单数据有误，请重试', data: null } : answer;
}

export function topListShare(
  country_ids: Id | undefined,
  year: YearEntry,
  tab: number,
): ShareParams {
  const { title } = regionOf(country_ids);
  // The link names one region, so the joined pair and a missing region both become Singapore.
  const region =
    !country_ids || country_ids === HONG_KONG_AND_SINGAPORE ? Region.Singapore : country_ids;
  return {
    shareTitle: `Orvane留学${year.name}${title}`,
    shareText: `Orvane留学重磅发布${title}，你的理想专业上榜了吗？`,
    shareLink: `${ShareUrlPrefix()}/applyranking/${region}/${year.id}/${tab + 1}`,
  };
}
