/*
 * Sends the chosen programmes as one follow request and turns the answer into a count and a toast
 * that is shown only when the caller runs `tell`. Programmes that were followed leave the user's
 * candidates and are announced through `followStatusChange`. The answer carries counts but no ids,
 * so after a partial success each programme's own status is asked first.
 */
import { api } from '#/api/catalogue';
import { events } from '#/core/state/events';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import type { BatchFollowCandidate } from './BatchFollowCandidate';
import { removeBatchFollowCandidates } from './batchFollowCandidates';
import { recordBatchFollow } from './recordBatchFollow';

type Counts = { success_num?: number; fail_num?: number };

/** How many are followed now, and how to tell the student. */
type Outcome = { followed: number; tell: () => void };

const FAILED = '操作失败，请重试';

/** Follows them in one request. */
export async function followProgrammes(
  programmes: BatchFollowCandidate[],
  userKey: string,
): Promise<Outcome> {
  const isSameUser = watchSession();
  const items = programmes.map(({ id, type }) => ({ id: Number(id), type }));
  const { code, message, data } = await api.batchFollow<Counts | null>(items, 1);
  // The account changed while the request was out: nothing is noted for it and `tell` stays
  // silent.
  if (!isSameUser()) return { followed: 0, tell: () => {} };
  if (code !== 0) return { followed: 0, tell: () => toast.error(message || FAILED) };

  const note = (programme: BatchFollowCandidate) => {
    const { id, type } = programme;
    removeBatchFollowCandidates(userKey, [programme]);
    events.emit('followStatusChange', { id, type, isFollow: true });
  };
  /** The answer doesn't say which of them have failed. */
  const noteIfFollowed = async (programme: BatchFollowCandidate) => {
    const { id, type } = programme;
    const { code, data } = await api.getFollowStatus(id, type);
    if (code === 0 && isSet(data?.is_follow) && isSameUser()) note(programme);
  };

  void stores.userStore.getFourFollowList(true);
  const { success_num: followed = 0, fail_num: failed = 0 } = data ?? {};
  // With 2 followed and 1 failed, each programme is checked by itself; with 3 and 0 all are noted
  // at once. The checks aren't awaited, so the outcome can return before the candidates are
  // updated.
  if (followed > 0) programmes.forEach(failed > 0 ? noteIfFollowed : note);
  recordBatchFollow(`批量添加选校弹窗添加了:${programmes.map(({ id }) => id).join(',')}`);
  return { followed, tell: () => tellCounts(followed, failed) };
}

/**
 * A successful code without counts arrives here as 0 and 0 and ends in the error toast.
 */
function tellCounts(followed: number, failed: number) {
  if (failed > 0) toast.text(`已添加${followed}所，${failed}所添加失败，可稍后重试`);
  else if (followed > 0) toast.done('添加成功，后续动态更新将第一时间提醒你');
  else toast.error(FAILED);
}
