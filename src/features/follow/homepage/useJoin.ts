import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { events } from '#/core/state/events';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useFollowStatus } from '#/ui/detail/useFollowStatus';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { usePressGuard } from '#/ui/usePressGuard';
import { leaveUnfollow } from '../handover';
import { followRecords, type Subject } from '../subject';

/** The homepage's two join buttons. For observers only; draw `alert` in the screen. */
export function useJoin(about: Subject, post: PostRecord, onChange: () => void) {
  const [isJoined] = useFollowStatus({ cid: about.id, collectType: about.type });
  const { unfollow, alert } = useUnfollow('soon');
  const records = followRecords(post, about);

  /** The buttons hear it like everybody else. */
  const tellAll = (isFollow: boolean) => {
    onChange();
    events.emit('followStatusChange', { ...about, isFollow });
  };

  const join = useSubmit(async () => {
    records.follow();
    const take = inThisSession(({ code, message }: ApiResponse) => {
      if (code !== 0) return toast.text(message);
      tellAll(true);
      void stores.userStore.getFourFollowList(true);
    });
    take(await api.follow(about.id, about.type, 1));
  });

  const unjoin = () => {
    records.willUnfollow();
    return unfollow(about, {
      ...records.steps,
      onAnswer: inThisSession(({ code }: ApiResponse) => {
        if (code !== 0) return;
        tellAll(false);
        leaveUnfollow(about);
      }),
    });
  };

  const onPress = usePressGuard(() => void (isJoined ? unjoin() : join.submit()), 1000, 'run');
  return { button: { isJoined: Boolean(isJoined), onPress }, alert };
}
