import type { FeedEntry } from '#/account/types';
import { stores } from '#/core/state/stores';
import { computeDynamicDatas } from './feedEdits';
import type { Subject } from './subject';

const leave = (datas: FeedEntry[]) => stores.userStore.setIsRefresh({ refresh: true, datas });

/** The feed loads anew when the student next comes to it. */
export const leaveReload = () => leave([]);

/** The feed keeps its place and only loses these updates. What waits already is pruned further. */
export function leaveUnfollow(dropped: Subject, screen: { isFocused: () => boolean }) {
  const { isRefresh, dynamicDatas } = stores.userStore;
  // The page that is on its way may hold them too.
  if (dynamicDatas.loading) leaveReload();
  else leave(computeDynamicDatas(isRefresh.refresh ? isRefresh.datas : dynamicDatas.list, dropped));
  // Who went back before the server's answer may be looking at the feed already.
  if (!screen.isFocused()) takeHandover();
}

export const dropHandover = () => stores.userStore.setIsRefresh({ refresh: false, datas: [] });

/** The feed takes over what other screens have left for it. */
export function takeHandover() {
  const { userStore } = stores;
  const { refresh, datas } = userStore.isRefresh;
  if (!refresh) return;
  dropHandover();
  if (datas.length === 0) return void userStore.getFourFollowList(true);
  void userStore.getTopFourFollowList();
  userStore.setDynamicList(datas);
}
