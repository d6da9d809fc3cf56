/*
 * Gives the rows one handler that follows or unfollows the row it is handed, going by that row's
 * `isFollow`. It doesn't edit any list itself. The screen must draw `alert`, which belongs to the
 * unfollowing.
 */
import { useNavigation } from '@react-navigation/native';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { changeFollow, tellRefusal } from '#/ui/detail/changeFollow';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { useLasting } from '#/ui/useLasting';
import { usePressGuard } from '#/ui/usePressGuard';
import { leaveReload, leaveUnfollow } from '../handover';
import { followRecords, subject } from '../subject';
import type { FollowTarget } from './FollowTarget';

/** The button of every row. A row that is given up stays, so that the student can take it back. */
export function useFollowToggle(post: PostRecord) {
  const { unfollow, alert } = useUnfollow();
  const navigation = useNavigation();

  const toggle = async (row: FollowTarget) => {
    // Without a token nothing is recorded or sent, and the login screen opens instead.
    if (!stores.userStore.info?.token) return newRouteTo('login');
    const about = subject(row.id, row.type);
    const records = followRecords(post, about);
    if (row.isFollow) {
      records.willUnfollow();
      const updateFeed = () => leaveUnfollow(about, navigation);
      await unfollow(about, { ...records.steps, updateFeed });
    } else {
      records.follow();
      const answer = await changeFollow(about, true, { updateFeed: leaveReload });
      if (answer) tellRefusal(answer);
    }
  };

  // Lasting, because memoised rows hold it as a prop and a new function would redraw them all. One
  // guard serves every row, so its limit is shared between them.
  return { toggle: useLasting(usePressGuard(toggle, 1500, 'run')), alert };
}
