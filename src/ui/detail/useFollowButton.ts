import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ClickTypes } from '#/api/analytics';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { useWhenOnTop } from '../page/useWhenOnTop';
import { changeFollow, type FollowOptions } from './changeFollow';
import { isFollowType } from './followRules';
import type { FooterRecord } from './footerRecord';
import { type ShownItem, useFollowStatus } from './useFollowStatus';
import { useUnfollow } from './useUnfollow';

/**
 * The one follow button of a detail page, wherever it is pressed. A guest's press leads through the login and
 * follows then.
 */
export function useFollowButton(item: ShownItem, record: FooterRecord) {
  const { cid, collectType } = item;
  const isFollow = isFollowType(collectType);
  const isGuest = !useUserStore().info?.token;
  const [isFollowed, change] = useFollowStatus(item);
  const { unfollow, alert } = useUnfollow();
  const [notice, setNotice] = useState<'added' | 'removed' | null>(null);
  const isSending = useRef(false);
  const whenOnTop = useWhenOnTop();

  const about = { id: cid, type: collectType };
  const follow = async (options?: FollowOptions) => {
    isSending.current = true;
    const answer = await changeFollow(about, true, options);
    isSending.current = false;
    return answer;
  };
  const showAdded = async () => {
    if (isFollow && (await stores.pushStore.showFollowNotificationPrompt())) return;
    setNotice('added');
  };

  // After the login, the callback and the server's answer come in either order.
  const [isWanted, setWanted] = useState(false);
  const followAfterLogin = useEffectEvent(async () => {
    setWanted(false);
    if (isFollowed || isSending.current) return;
    const answer = await follow({ isQuiet: true });
    if (answer?.code !== 0) return;
    change(true);
    // A new student fills in the registration form first. Pop-ups hear of the page on top only just after it.
    whenOnTop(() => void Promise.resolve().then(showAdded));
  });
  const canFollow = isWanted && isFollowed !== null;
  useEffect(() => {
    if (canFollow) void followAfterLogin();
  }, [canFollow]);
  useEffect(() => {
    if (isGuest) setWanted(false);
  }, [isGuest]);

  const likeIt = async (position = '底部') => {
    const place = { module_name: `${position}位置收藏按钮` };
    if (isGuest) {
      record(ClickTypes.Login, place);
      void stores.onePassStore.login('', () => setWanted(true));
    } else if (isSending.current) {
      return;
    } else if (isFollowed) {
      await unfollow(about, {
        onConfirm: () => record(isFollow ? ClickTypes.UnFollow : ClickTypes.CancelCollect, place),
        onAnswer: ({ code, message }) => (code === 0 ? setNotice('removed') : toast.error(message)),
      });
    } else {
      record(isFollow ? ClickTypes.Follow : ClickTypes.Collection, place);
      const answer = await follow();
      if (answer?.code === 0) await showAdded();
      else if (answer) toast.error(answer.message);
    }
  };

  return { isFollowed: isFollowed ?? false, likeIt, notice, setNotice, alert };
}
