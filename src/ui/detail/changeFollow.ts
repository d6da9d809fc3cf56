import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { events } from '#/core/state/events';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';

declare module '#/core/state/events' {
  interface AppEvents {
    /** An item is now followed or collected, or no longer. Its id and type may be numbers or texts. */
    followStatusChange: Item & { isFollow: boolean };
  }
}

/** Each `CollectionType` counts its ids apart. */
type Item = { id: Id; type: Id };

export const isSameItem = (one: Item, other: Item) =>
  String(one.id) === String(other.id) && Number(one.type) === Number(other.type);

export type FollowOptions = {
  /** Nobody is told by event: the button that asks shows it by itself. */
  isQuiet?: boolean;
  /** How the feed of updates takes the change. */
  updateFeed?: () => void;
};

/** Otherwise a button that stays as it was says nothing of why. */
export const tellRefusal = ({ code, message }: ApiResponse) => {
  if (code !== 0) toast.error(message);
};

const reloadFeed = () => void stores.userStore.getFourFollowList(true);

/**
 * Follows or collects an item, or gives it up, and tells everybody who shows it. Without an answer the student
 * has logged out meanwhile. What is given up goes through `useUnfollow`, which asks first.
 */
export async function changeFollow(
  { id, type }: Item,
  isFollow: boolean,
  { isQuiet = false, updateFeed = reloadFeed }: FollowOptions = {},
) {
  const isSameStudent = watchSession();
  const answer = await api.follow(id, type, Number(isFollow));
  if (!isSameStudent()) return;
  if (answer.code === 0) {
    if (!isQuiet) events.emit('followStatusChange', { id, type, isFollow });
    updateFeed();
  }
  return answer;
}
