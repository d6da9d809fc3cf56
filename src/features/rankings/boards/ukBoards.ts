/*
 * Defines what a UK board is asked by and how its classes are offered. Link parameters become a
 * complete numeric query through `readQuery`, and titles and sharing are worded from such a query.
 * Groups and classes are flattened into choices that carry an id and a `rank_type`, and
 * `isApplied` matches a choice with a query by both.
 */
import type { MajorClassGroup } from '#/api/appConfig';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import type { Loose } from '#/core/values/Loose';
import type { ShareParams } from '#/navigation/share/ShareParams';

/** By `rank_from`, from 1. */
export const BOARD_NAMES = ['热申榜', '录取榜', '慎申榜', '易申榜'];

/**
 * Values of `rank_type`: they tell whether `relate_id` is to be read as a group or as a class.
 */
const WHOLE_GROUP = 3;
const ONE_CLASS = 2;

/** In the order of the request. `relate_id` is a group's or a class's, as `rank_type` says. */
export const DEFAULT_QUERY = {
  rank_year: 2023,
  rank_type: WHOLE_GROUP,
  rank_from: 1,
  relate_id: 6,
};

/**
 * The default is declared without `as const`, so the fields are plain numbers and other years or
 * boards fit the type.
 */
export type UkQuery = typeof DEFAULT_QUERY;
export type UkAcceptedParams = Partial<Record<keyof UkQuery, Id>>;

export type UkRow = { major_id: Id } & Loose<
  Record<'univ_logo' | 'univ_name' | 'major_cname' | 'major_ename', string> &
    Record<'class_big_name' | 'class_small_name', string> &
    Record<'apply_count' | 'pass_count' | 'difficult_rate' | 'accept_rate', Id>
>;

export type UkBoard = Loose<{ rank_list: UkRow[]; is_have: boolean; tips: string }>;

/**
 * `parseInt` reads leading digits, so '12abc' gives 12. An unreadable or missing value becomes
 * NaN, and `||` puts the default in its place, as it does for 0. No upper limit is checked, so a
 * `rank_from` of 9 stays 9.
 */
export function readQuery(params: UkAcceptedParams): UkQuery {
  const read = (name: keyof UkQuery) =>
    Number.parseInt(String(params[name]), 10) || DEFAULT_QUERY[name];
  return {
    rank_year: read('rank_year'),
    rank_type: read('rank_type'),
    rank_from: read('rank_from'),
    relate_id: read('relate_id'),
  };
}

/** How records name a board. */
export const queryName = ({ rank_year, rank_from, rank_type, relate_id }: UkAcceptedParams) =>
  [rank_year, rank_from, rank_type, relate_id].join('_');

/**
 * `rank_from` 2 reads index 1, '录取榜'. A number without a board leaves the title without a board
 * name.
 */
export const boardTitle = ({ rank_from }: UkQuery) => `英国留学${BOARD_NAMES[rank_from - 1] ?? ''}`;

export type ClassChoice = { id: number; name: string; rank_type: number };

type ClassGroup = Omit<MajorClassGroup, 'name'> & { name: string | null };

/** A group as a whole, then each of its classes. */
export const choicesOf = ({ id, children }: ClassGroup, wholeName: string): ClassChoice[] => [
  { id, name: wholeName, rank_type: WHOLE_GROUP },
  ...(children ?? []).map((child) => ({ ...child, rank_type: ONE_CLASS })),
];

/**
 * Each group's own chip stands directly before those of its classes. The position in this flat
 * list is also the index by which the strip scrolls.
 */
export const chipsOf = (groups: readonly ClassGroup[]) =>
  groups.flatMap((group) => choicesOf(group, `全部${group.name ?? ''}`));

/**
 * The id is made a number first, so a text '6' would match as well. `rank_type` has to agree too:
 * the query 6 with type 3 matches group 6 and not class 6.
 */
export const isApplied = (
  { id, rank_type }: ClassChoice,
  query: Pick<UkQuery, 'relate_id' | 'rank_type'>,
) => Number(id) === query.relate_id && rank_type === query.rank_type;

/**
 * The query travels in the mini-program path, while the web link is the bare prefix. The four
 * fields are numbers and need no escaping.
 */
export function ukShare(query: UkQuery): ShareParams {
  const { rank_year, rank_from, rank_type, relate_id } = query;
  return {
    shareTitle: `${rank_year}年${boardTitle(query)}`,
    shareText: 'Orvane留学-英国留学申录榜',
    shareIcon: contentUrl('orv-app/univ/share-uk-apply.png'),
    shareLink: ShareUrlPrefix(),
    shareWXMinPath: `/subpages/ukaccepted/list?rank_from=${rank_from}&rank_type=${rank_type}&rank_year=${rank_year}&relate_id=${relate_id}&from=app`,
  };
}
