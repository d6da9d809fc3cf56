/*
 * Carries out what a student does to an entry: fold, join or leave, unfollow, dislike. The
 * requests come first and the store's list is edited after them; only folding is local. The
 * arrow's menu belongs to the parent, so `changeShadow` remembers the item and the handle's two
 * methods act on it later.
 */
import { when } from 'mobx';
import { useImperativeHandle, useRef } from 'react';
import type { FeedEntry, FeedItem } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { changeFollow } from '#/ui/detail/changeFollow';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useLasting } from '#/ui/useLasting';
import {
  computeDynamicDatas,
  isUpdate,
  withFoldFlipped,
  withJoined,
  withoutUpdate,
} from '../feedEdits';
import { leaveReload } from '../handover';
import { followRecords, messageName, type Subject, subjectOf } from '../subject';
import type { FollowProps } from './FollowProps';

const keepName = '取消关注弹窗中的取消按钮';

/**
 * Read anew at each use, since the list may have been replaced while a request was under way.
 */
const entries = () => stores.userStore.dynamicDatas.list;

const tellFailure = ({ code }: ApiResponse) => {
  if (code !== 0) toast.error('操作失败！');
};

/** An empty list never reaches its end, so it wouldn't ask for the pages that there still are. */
function showRest(rest: FeedEntry[]) {
  const { userStore } = stores;
  // A survey doesn't count as content. If the last update goes while more pages exist, the feed is
  // loaded again; at the end, the rest is shown as it is.
  if (rest.some(isUpdate) || userStore.dynamicDatas.isEnd) userStore.setDynamicList(rest);
  else void userStore.getDynamicList(userStore.isPermission, true);
}

/** Also out of a page that is on its way: it was asked for before the unfollow. */
function prune(about: Subject) {
  const { userStore } = stores;
  const drop = () => showRest(computeDynamicDatas(entries(), about));
  if (userStore.dynamicDatas.loading) {
    // Checked when the page has arrived: if nothing is followed any more, the list holds
    // recommendations, and those must not be pruned.
    const dropAgain = inThisSession(() => userStore.isPermission && drop());
    when(() => !userStore.dynamicDatas.loading, dropAgain);
  }
  drop();
}

const onOpenClose = (id: number) => stores.userStore.setDynamicList(withFoldFlipped(entries(), id));

/** What a student does to the feed's entries. Draw `alert` in the screen. */
export function useFeedActions(
  { ref, saveFollowShadowInfo, setShowShadow }: FollowProps,
  post: PostRecord,
) {
  const menuItem = useRef<FeedItem>(null);
  const { unfollow, alert } = useUnfollow();

  const changeShadow = useLasting((pageY: number, item: FeedItem) => {
    menuItem.current = item;
    saveFollowShadowInfo?.(pageY);
  });

  const giveUp = (item: FeedItem) => {
    setShowShadow?.(false);
    const about = subjectOf(item);
    const records = followRecords(post, about, { keepName });
    records.willUnfollow();
    void unfollow(about, {
      ...records.steps,
      updateFeed() {
        void stores.userStore.getTopFourFollowList();
        prune(about);
      },
      onAnswer: tellFailure,
    });
  };

  const dislike = useSubmit(async (_leave, item: FeedItem) => {
    const module_name = messageName(item.module_type, subjectOf(item).id);
    post({ button_id: ClickTypes.DisLike, related_id: item.id, module_name });
    const take = inThisSession((answer: ApiResponse) => {
      // Returns before the menu is closed, so after a failure it is still open for another try.
      if (answer.code !== 0) return tellFailure(answer);
      showRest(withoutUpdate(entries(), item.id));
      setShowShadow?.(false);
    });
    take(await api.dislike(item.id));
  });

  // Without a dependency list the handle is renewed at each render, so it doesn't call outdated
  // functions. Before any menu was opened, both methods do nothing.
  useImperativeHandle(ref, () => ({
    onUnfollow: () => menuItem.current && giveUp(menuItem.current),
    onFollowNoLike: () => menuItem.current && dislike.submit(menuItem.current),
  }));

  const onFollow = useLasting(async (item: FeedItem) => {
    const { id, major_id, college_id } = item;
    const is_focus = isSet(item.is_focus);
    const about = subjectOf(item);
    // The programme goes before the school: with `major_id` 12 and `college_id` 5 the record says
    // 12, and with `major_id` 0 it says 5.
    const records = followRecords(post, about, {
      keepName,
      related_id: major_id || college_id,
      f_major: major_id,
      f_university: college_id,
    });
    // Unlike `giveUp`, this keeps the entry and only turns its mark, so the row doesn't vanish
    // under the finger. The reload is left for later.
    const updateFeed = () => {
      stores.userStore.setDynamicList(withJoined(entries(), id, !is_focus));
      leaveReload();
    };
    if (is_focus) {
      records.willUnfollow();
      await unfollow(about, { ...records.steps, updateFeed, onAnswer: tellFailure });
    } else {
      records.follow();
      const answer = await changeFollow(about, true, { updateFeed });
      // There may be no answer at all, and then nothing is said.
      if (answer) tellFailure(answer);
    }
  });

  // `changeShadow` stays undefined if the parent has no menu, and the cards then leave out their
  // arrow.
  return {
    actions: { onOpenClose, onFollow, changeShadow: saveFollowShadowInfo && changeShadow },
    alert,
  };
}
