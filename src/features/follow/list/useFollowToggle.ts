import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { useLasting } from '#/ui/useLasting';
import { usePressGuard } from '#/ui/usePressGuard';
import { leaveReload, leaveUnfollow } from '../handover';
import { followRecords, subject } from '../subject';
import { type FollowTarget, withFollowState } from './FollowTarget';

/** The button of every row. A row that is given up stays, so that the student can take it back. */
export function useFollowToggle(lists: PagedRows<FollowTarget>[], post: PostRecord) {
  const { unfollow, alert } = useUnfollow('soon');

  const toggle = async (row: FollowTarget) => {
    if (!stores.userStore.info?.token) return newRouteTo('login');
    const about = subject(row.id, row.type);
    const records = followRecords(post, about);
    const isFollow = !row.isFollow;
    const onAnswer = inThisSession(({ code }: ApiResponse) => {
      if (code !== 0) return;
      for (const { edit } of lists) edit((rows) => withFollowState(rows, { ...about, isFollow }));
      if (isFollow) leaveReload();
      else leaveUnfollow(about);
    });
    if (isFollow) {
      records.follow();
      onAnswer(await api.follow(about.id, about.type, 1));
    } else {
      records.willUnfollow();
      await unfollow(about, { ...records.steps, onAnswer });
    }
  };

  return { toggle: useLasting(usePressGuard(toggle, 1500, 'run')), alert };
}
