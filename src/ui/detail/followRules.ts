import { CollectionType } from './CollectionType';

/** Schools and programmes are followed: they join the school list. Everything else is a favourite. */
export const isFollowType = (type: CollectionType) =>
  type === CollectionType.海外院校 || type === CollectionType.专业;

/** How to ask before an item is given up. `count` programmes go with a school, or null while that isn't known. */
export function followAlertKind(type: CollectionType, count: number | null) {
  if (type === CollectionType.海外院校 && (count === null || count > 0)) return 'univFollow';
  return isFollowType(type) ? 'follow' : 'collect';
}

/** By the ids of the United Kingdom, Australia, Singapore and Hong Kong: school, programme, case. */
const GROUP_LINKS: Record<string, [number, number, number]> = {
  7: [27, 29, 31],
  9: [28, 30, 32],
  10: [9, 11, 13],
  11: [8, 10, 12],
};

/** The contact link that leads to the study group of an item's country. */
export const groupLinkId = (type: CollectionType, countryId?: number | string) =>
  GROUP_LINKS[String(countryId)]?.[type - 1];

/** A foot's `chatInfo`: it offers the group of a country that has one. */
export const studyGroupOf = (country_id?: number | string | null) => ({
  isShow: Number(country_id) in GROUP_LINKS,
  country_id: country_id ?? '',
});
