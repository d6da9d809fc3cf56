import type { Id } from '#/api/catalogue/Id';
import type { MarkGroup } from '../types';

/** Ids from addresses are texts. */
export const isSameId = (a: Id, b: Id) => String(a) === String(b);

export const holdsItem = ({ list }: MarkGroup, itemId: Id) =>
  (list ?? []).some(({ id }) => isSameId(id, itemId));

/** The groups with the item in those that are named, and in no other. */
export const moveItem = (groups: MarkGroup[], groupIds: Id[], itemId: Id): MarkGroup[] =>
  groups.map((group) => {
    const list = group.list ?? [];
    if (!groupIds.some((groupId) => isSameId(groupId, group.id))) {
      return { ...group, list: list.filter((item) => !isSameId(item.id, itemId)) };
    }
    return holdsItem(group, itemId)
      ? group
      : { ...group, list: [...list, { id: itemId, name: '测试' }] };
  });
