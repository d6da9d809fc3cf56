/*
 * Gets the phone's push id and reports it to the server together with the push and badge settings.
 * Polling, retries and direct calls all meet in updataCid, which lets one report run at a time and
 * folds the calls made meanwhile into one follow-up. The timers, the lock and the key of the last
 * accepted report live on the AppStore.
 */
import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import type { AppStore } from '#/app/AppStore';
import { checkBadgeEnabled } from '#/core/native/badge';
import { getCid } from '#/core/native/getCid';
import { getPushIsOpen } from '#/core/native/getPushIsOpen';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';

const FIRST_POLL = 400;
const POLL_INTERVAL = 2000;
const MAX_POLLS = 90;
const MAX_RETRIES = 8;
/** A push service that never answers must not hold up the reports that follow. */
const LONGEST_SILENCE = 3000;

const answer = (code: number, message: string): ApiResponse => ({ code, message, data: {} });

/** The push service registers the phone at its leisure, so its id is asked for again and again. */
export function startCidReportPolling(store: AppStore, force: boolean): void {
  store.stopCidReportPolling();
  cancelRetry(store);
  store.cidUploadRetryCount = 0;
  // Read after the stop above, which raises the session: a poll still awaiting its report then
  // sees another number and plans no successor.
  const session = store.cidPollSession;
  let polls = 0;

  // Only the first poll carries the force; if the later ones did too, each would send the same
  // report again.
  const pollAfter = (delay: number, isForced: boolean) =>
    runInAction(() => {
      store.cidPollTimer = clock.after(delay, async () => {
        polls += 1;
        await store.updataCid(isForced);
        if (store.cidPollSession === session && polls < MAX_POLLS) pollAfter(POLL_INTERVAL, false);
      });
    });
  pollAfter(force ? 0 : FIRST_POLL, force);
}

export function stopCidReportPolling(store: AppStore): void {
  store.cidPollSession += 1;
  store.cidPollTimer?.();
  store.cidPollTimer = null;
}

/** Tells the server where it can reach this student, one report at a time. */
export async function updataCid(store: AppStore, force: boolean): Promise<ApiResponse> {
  if (store.syncingCid) {
    store.cidReportPending = true;
    store.cidReportPendingForce ||= force;
    return answer(409, 'CID 上报进行中');
  }
  store.syncingCid = true;
  try {
    return await report(store, force);
  } catch {
    return answer(400, 'CID 上报异常');
  } finally {
    runInAction(() => endReport(store));
  }
}

/** Whoever asked meanwhile gets one report together. */
function endReport(store: AppStore) {
  // Both flags are copied and cleared before the follow-up starts, so that calls made during it
  // are counted anew.
  const { cidReportPending, cidReportPendingForce } = store;
  store.syncingCid = false;
  store.cidReportPending = false;
  store.cidReportPendingForce = false;
  if (cidReportPending) void store.updataCid(cidReportPendingForce);
}

async function report(store: AppStore, force: boolean): Promise<ApiResponse> {
  const cid = (await clock.within(LONGEST_SILENCE, getCid(), '')).trim();
  if (!cid) return answer(400, 'CID 尚未就绪');
  runInAction(() => {
    store.cid = cid;
  });

  const open_push = (await getPushIsOpen()) ? 1 : 0;
  const open_mark = await checkBadgeEnabled();
  const student = stores.userStore.info?.id_guest ?? 'guest';
  // The student is part of the key, so a login gets the same phone reported again:
  // guest:client-0--1 becomes 5:client-0--1.
  const key = `${student}:${cid}-${open_push}-${open_mark}`;
  if (!force && key === store.lastReported) {
    // An accepted report does not end the polling itself; the next poll finds its key here and
    // does.
    store.stopCidReportPolling();
    return answer(0, 'CID 已上报');
  }

  const result = await api.updateCid({ cid, open_push, open_mark });
  runInAction(() => {
    if (result.code === 0) {
      cancelRetry(store);
      store.lastReported = key;
      store.cidUploadRetryCount = 0;
    } else {
      retryLater(store);
    }
  });
  return result;
}

function cancelRetry(store: AppStore) {
  store.cidRetryTimer?.();
  store.cidRetryTimer = null;
}

function retryLater(store: AppStore) {
  store.cidUploadRetryCount += 1;
  if (store.cidUploadRetryCount > MAX_RETRIES) return;
  cancelRetry(store);
  // The first wait is 2000 + 2000 × 1, so 4 seconds, and the eighth is 18; a ninth refusal in a
  // row has already returned above.
  store.cidRetryTimer = clock.after(2000 + 2000 * store.cidUploadRetryCount, () => {
    runInAction(() => {
      store.cidRetryTimer = null;
    });
    // Forced, because a refused report can have the same key as the last accepted one and would
    // then be skipped.
    void store.updataCid(true);
  });
}
