import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { CollectionType } from './CollectionType';
import { isSameItem } from './changeFollow';

export type ShownItem = {
  cid: Id;
  collectType: CollectionType;
  /** The page's own flag. Whenever it changes, the server is asked again. */
  collect?: unknown;
  /** Hears whatever is learnt of the item, so that the page can show it too. */
  upDateCollectionStatus?: (isFollowed: boolean) => void;
};

/**
 * Whether the student follows or has collected an item: null until the server has answered, and for guests.
 * `change` tells what the app itself has done. The third value says that the server has been heard, also
 * when it refused. Only for observers: it reads who is signed in.
 */
export function useFollowStatus({
  cid,
  collectType,
  collect,
  upDateCollectionStatus,
}: ShownItem): [boolean | null, (isFollowed: boolean) => void, boolean] {
  const token = useUserStore().info?.token;
  const [isFollowed, setFollowed] = useState<boolean | null>(null);
  const [heardOf, setHeardOf] = useState<Id>();
  const changes = useRef(0);

  const learn = (isNow: boolean) => {
    setFollowed(isNow);
    upDateCollectionStatus?.(isNow);
  };
  const change = (isNow: boolean) => {
    // The answer may come when the student has logged out.
    if (!stores.userStore.info?.token) return;
    changes.current += 1;
    learn(isNow);
  };

  const ask = useEffectEvent(async (isNewest: () => boolean) => {
    const before = changes.current;
    const { code, data } = await api.getFollowStatus(cid, collectType);
    if (isNewest()) setHeardOf(cid);
    // What the server saw before the latest change no longer holds.
    if (code === 0 && isNewest() && changes.current === before) learn(isSet(data?.is_follow));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the item and the flag say when to ask
  useEffect(() => {
    if (!token || !cid) return;
    let isNewest = true;
    void ask(() => isNewest);
    return () => {
      isNewest = false;
    };
  }, [token, cid, collectType, collect]);

  const forget = useEffectEvent(() => {
    if (isFollowed) learn(false);
    setFollowed(null);
  });
  useEffect(() => {
    if (!token) forget();
  }, [token]);

  const hear = useEffectEvent((isNow: boolean) => change(isNow));
  /** A school that goes takes its programmes along, and a programme that comes brings its school. */
  const hearOfOther = useEffectEvent((type: number, isNow: boolean) => {
    const isMoved = isNow
      ? type === CollectionType.专业 && collectType === CollectionType.海外院校
      : type === CollectionType.海外院校 && collectType === CollectionType.专业;
    if (isMoved && isFollowed !== isNow) void ask(watchSession());
  });
  useEffect(
    () =>
      events.on('followStatusChange', ({ isFollow, ...item }) => {
        if (isSameItem(item, { id: cid, type: collectType })) hear(Boolean(isFollow));
        else hearOfOther(Number(item.type), Boolean(isFollow));
      }),
    [cid, collectType],
  );

  return [isFollowed, change, heardOf === cid];
}
