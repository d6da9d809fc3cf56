import { _getUserInfo } from '#/api/client/getUserInfo';
import type { ApiResponse, Fields } from '#/api/types';
import { network } from '#/core/device/network';
import { clock } from '#/core/time/clock';
import { NO_REPLY } from '../noReply';
import { getAnalyticsHeaders } from './analyticsHeaders';
import { canSendAnalytics } from './canSendAnalytics';
import { postToRecordHost } from './postToRecordHost';

type QueuedRecord = { params: Fields; headers: Fields; refusals: number };

const RETRY_WAITS = [2000, 4000, 8000, 16_000];
const FLUSH_DELAY = 25_000;
const MOST_QUEUED = 80;
/** A record that the server has refused so often would be refused for ever. */
const MOST_REFUSALS = 5;

const postRecord = (params: Fields, headers: Fields) =>
  postToRecordHost('/api/behavior/user', params, headers);

/** Who a record is about. A later try must not book it on whoever is signed in by then. */
async function getOwnerHeaders() {
  const { token, id_guest } = await _getUserInfo();
  return { Authorization: token ?? '', uid: id_guest ?? '' };
}

async function isOffline(): Promise<boolean> {
  try {
    return (await network.current()).isConnected === false;
  } catch {
    return false;
  }
}

/** Gets behaviour records to the server: now, after a while, or when the network is back. */
export class RecordSender {
  private queue: QueuedRecord[] = [];
  private isFlushScheduled = false;
  private isListening = false;

  async postAnalyticsWithRetry(record: Fields): Promise<ApiResponse> {
    this.ensureAnalyticsRecoveryListeners();
    const headers = { ...getAnalyticsHeaders(), ...(await getOwnerHeaders()) };

    let answer = await postRecord(record, headers);
    for (const wait of RETRY_WAITS) {
      if (answer.code === 0) break;
      await clock.sleep(wait);
      answer = await postRecord(record, headers);
    }

    if (answer.code === 0) {
      void this.flushAnalyticsFailedQueue();
    } else {
      // A copy in depth: what the caller passed may change while the record waits.
      this.enqueueAnalyticsFailed({
        ...JSON.parse(JSON.stringify({ params: record, headers })),
        refusals: 0,
      });
      this.scheduleAnalyticsFlush();
    }
    return answer;
  }

  private async flushAnalyticsFailedQueue(): Promise<void> {
    if (this.queue.length === 0 || !canSendAnalytics()) return;
    if (await isOffline()) return this.scheduleAnalyticsFlush();

    // Taken at once: another flush may start while this one waits for answers.
    for (const record of this.queue.splice(0)) {
      const { code } = await postRecord(record.params, record.headers);
      if (code === 0) continue;
      // A failure on the way says nothing of the record.
      const refusals = record.refusals + (code === NO_REPLY ? 0 : 1);
      if (refusals < MOST_REFUSALS) this.enqueueAnalyticsFailed({ ...record, refusals });
    }
    if (this.queue.length > 0) this.scheduleAnalyticsFlush();
  }

  private enqueueAnalyticsFailed(record: QueuedRecord) {
    this.queue.push(record);
    if (this.queue.length > MOST_QUEUED) this.queue.shift();
  }

  private scheduleAnalyticsFlush() {
    if (this.isFlushScheduled) return;
    this.isFlushScheduled = true;
    clock.after(FLUSH_DELAY, () => {
      this.isFlushScheduled = false;
      void this.flushAnalyticsFailedQueue();
    });
  }

  /** Starts with the first record, because Android may not ask for the network before the consent. */
  private ensureAnalyticsRecoveryListeners() {
    if (this.isListening) return;
    this.isListening = true;
    try {
      network.onChange(({ isConnected }) => {
        if (isConnected !== false) void this.flushAnalyticsFailedQueue();
      });
    } catch {}
  }
}
