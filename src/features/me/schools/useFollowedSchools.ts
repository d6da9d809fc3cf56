import { useCallback, useRef, useState } from 'react';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { FollowedSchool } from '#/api/records/home';
import { watchSession } from '#/core/state/inThisSession';
import { useUserStore } from '#/core/state/useStores';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import { CollectionType } from '#/ui/detail/CollectionType';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { usePressGuard } from '#/ui/usePressGuard';
import type { MeRecord } from '../useMeRecord';
import { type FollowedId, withoutItem } from './withoutItem';

const askLatest = latestOnly(() => api.chooseFollowList<FollowedSchool[]>());

const NONE: FollowedSchool[] = [];

/**
 * The universities that the student follows, each with the followed programmes. Only for observers, since it
 * follows who is signed in. Draw `alert` in the screen.
 */
export function useFollowedSchools(record: MeRecord) {
  const { info } = useUserStore();
  const [schools, setSchools] = useState<FollowedSchool[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [isManaged, setManaged] = useState(false);

  // The page outlives a logout: the next student must not see the last one's schools.
  const [owner, setOwner] = useState(info?.id_guest);
  if (owner !== info?.id_guest) {
    setOwner(info?.id_guest);
    setSchools(null);
    setManaged(false);
  }

  // An answer that was under way still names them.
  const removedSinceAsked = useRef<FollowedId[]>([]);
  const getChooseFollowList = useCallback(async () => {
    const isCurrent = watchSession();
    removedSinceAsked.current = [];
    setFailed(false);
    const answer = await askLatest();
    if (!answer || !isCurrent()) return;
    setFailed(answer.code !== 0);
    if (answer.code === 0)
      setSchools(removedSinceAsked.current.reduce(withoutItem, answer.data ?? NONE));
  }, []);

  const { unfollow, alert } = useUnfollow();
  const remove = usePressGuard(
    (item: FollowedId, onRemoved: () => void) => {
      const name = item.type === CollectionType.海外院校 ? '学校' : '专业';
      const tell = (clickType: number, step: string) =>
        record(clickType, { related_id: item.id, module_name: step + name });

      tell(ClickTypes.WillUnfollow, '将要取消关注');
      void unfollow(item, {
        onConfirm: () => tell(ClickTypes.UnFollow, '取消关注'),
        onKeep: () => tell(ClickTypes.UnFollowModalCancel, '取消取消关注'),
        onAnswer({ code, message }) {
          if (code !== 0) {
            toast.text(message);
            return;
          }
          toast.text('移出成功');
          onRemoved();
        },
      });
    },
    1000,
    'run',
  );

  return {
    schools: (info?.token && schools) || NONE,
    isKnown: !info?.token || schools !== null,
    hasFailed,
    getChooseFollowList,
    alert,
    isManaged,
    toggleManaged: () => setManaged((isOn) => !isOn),
    /** Asks first. `onRemoved` lets the item leave the screen, and `removeFollowItem` then takes it out of the list. */
    remove,
    removeFollowItem(item: FollowedId) {
      removedSinceAsked.current.push(item);
      setSchools((list) => list && withoutItem(list, item));
    },
  };
}

export type FollowedSchools = ReturnType<typeof useFollowedSchools>;
