import type { FeedEntry, FeedItem } from '#/account/types';
import { isSet } from '#/core/values/isSet';
import { PROGRAMME, SCHOOL, type Subject } from './subject';

type Entries = readonly FeedEntry[];

export const isUpdate = (entry: FeedEntry): entry is FeedItem => 'id' in entry;

/** The feed after an unfollow. A school takes its programmes along; a group outlives its head. */
export function computeDynamicDatas(list: Entries, { id, type }: Subject): FeedEntry[] {
  const stays = ({ college_id, major_id, feeds_type }: FeedItem) =>
    type === SCHOOL
      ? String(college_id) !== String(id)
      : Number(feeds_type) !== PROGRAMME || String(major_id) !== String(id);

  const left = list.flatMap((entry): FeedEntry[] => {
    if (!isUpdate(entry)) return [entry];
    const members = entry.same_items ?? [];
    const kept = members.filter(stays);
    if (stays(entry))
      return [kept.length === members.length ? entry : { ...entry, same_items: kept }];
    const [head, ...rest] = kept;
    return head ? [{ ...head, isFold: true, same_items: rest }] : [];
  });
  // A feed doesn't open with the question how the student likes it.
  return left.filter((entry, index) => index > 0 || isUpdate(entry));
}

/** Without one update. A head takes its group along. */
export function withoutUpdate(list: Entries, id: number): FeedEntry[] {
  const isIt = (item: FeedItem) => item.id === id;
  const holder = list.filter(isUpdate).find((item) => isIt(item) || item.same_items?.some(isIt));
  return list.flatMap((entry) => {
    if (entry !== holder) return [entry];
    if (isIt(holder)) return [];
    return [{ ...holder, same_items: holder.same_items?.filter((item) => !isIt(item)) }];
  });
}

/** All other entries stay the same objects, so that they aren't drawn again. */
function withChanged<Entry extends FeedEntry>(
  list: readonly Entry[],
  id: number,
  change: (item: FeedItem) => Partial<FeedItem>,
): Entry[] {
  const place = list.findIndex((entry) => isUpdate(entry) && entry.id === id);
  return list.map((entry, index) =>
    index === place && isUpdate(entry) ? { ...entry, ...change(entry) } : entry,
  );
}

export const withFoldFlipped = <Entry extends FeedEntry>(list: readonly Entry[], id: number) =>
  withChanged(list, id, ({ isFold }) => ({ isFold: !isFold }));

export const withJoined = (list: Entries, id: number, isJoined: boolean) =>
  withChanged(list, id, ({ is_focus, count }) =>
    isSet(is_focus) === isJoined
      ? {}
      : { is_focus: isJoined, count: Number(count ?? 0) + (isJoined ? 1 : -1) },
  );
