/*
 * Turns the follow status of one subject into one button state and one press handler that either
 * joins or leaves. Joining goes through `useSubmit` and reports a refusal as a toast; leaving goes
 * through `useUnfollow`, with records for the student's confirming or keeping.
 */
import { useNavigation } from '@react-navigation/native';
import { toast } from '#/core/toast/toast';
import { changeFollow } from '#/ui/detail/changeFollow';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useFollowStatus } from '#/ui/detail/useFollowStatus';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { usePressGuard } from '#/ui/usePressGuard';
import { leaveUnfollow } from '../handover';
import { followRecords, type Subject } from '../subject';

/** The homepage's two join buttons. For observers only; draw `alert` in the screen. */
export function useJoin(about: Subject, post: PostRecord) {
  const [isJoined] = useFollowStatus({ cid: about.id, collectType: about.type });
  const { unfollow, alert } = useUnfollow();
  const navigation = useNavigation();
  const records = followRecords(post, about);

  const join = useSubmit(async () => {
    // Recorded before the request, so the tap counts whatever the answer is.
    records.follow();
    const answer = await changeFollow(about, true);
    if (answer && answer.code !== 0) toast.text(answer.message);
  });

  const unjoin = () => {
    records.willUnfollow();
    const updateFeed = () => leaveUnfollow(about, navigation);
    return unfollow(about, { ...records.steps, updateFeed });
  };

  // One guard wraps both directions, so a join and an unjoin in quick succession share its limit.
  const onPress = usePressGuard(() => void (isJoined ? unjoin() : join.submit()), 1000, 'run');
  return { button: { isJoined: Boolean(isJoined), onPress }, alert };
}
