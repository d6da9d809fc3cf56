import { runInAction } from 'mobx';
import type { ApiResponse } from '#/api/types';
import { IS_ANDROID } from '#/core/device/platform';
import { getInstallCode } from '#/core/native/installCode';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { postAsIs } from '../client/post';
import { attributionFields, attributionHeaders, attributionIds } from './attributionRequest';
import { fetchAdvertisingIds } from './fetchAdvertisingIds';

/** Empty when something is still missing: the consent, or the device's id. */
type Result = ApiResponse | '';

const RETRY_DELAYS = [2_000, 10_000, 30_000];

export class AttributionReporter {
  private running: Promise<Result> | null = null;
  private lastReportedKey: string | null = null;
  private retryCount = 0;
  private cancelRetry: (() => void) | null = null;

  /** @param force gives back the retries that earlier failures have used up */
  async report(force: boolean): Promise<Result> {
    const { deviceId } = DEVICE_INFO;
    if (!deviceId || deviceId === 'unknown') return '';
    if (IS_ANDROID && !stores.appStore.isAgreement) return '';
    if (force) this.resetRetries();
    void this.refreshInstallCode();

    // One at a time. Whoever waited looks again: mostly its ids have been reported by then.
    if (this.running) {
      await this.running.catch(() => {});
      return this.report(force);
    }
    this.running = this.send().finally(() => {
      this.running = null;
    });
    return this.running;
  }

  private async send(): Promise<Result> {
    try {
      // As they are now: one that arrives during the wait starts a report of its own.
      const { promotion_code, caid } = stores.appStore;
      if (IS_ANDROID) await fetchAdvertisingIds();
      const ids = { ...attributionIds(stores), promotion_code, caid };
      if (!(IS_ANDROID ? ids.oaid : ids.idfv)) return '';

      const key = Object.values(ids).join('|');
      if (key === this.lastReportedKey) return { code: 0, data: null, message: '归因已上报' };

      // Only the number 0 says that the ids were taken.
      const answer = await postAsIs(
        'ad/attribute',
        attributionFields(ids),
        attributionHeaders(ids),
      );
      if (answer.code === 0) {
        this.lastReportedKey = key;
        this.resetRetries();
      } else {
        this.scheduleRetry();
      }
      return answer;
    } catch (error) {
      this.scheduleRetry();
      throw error;
    }
  }

  private scheduleRetry() {
    const delay = RETRY_DELAYS[this.retryCount];
    if (this.cancelRetry || delay === undefined) return;
    this.retryCount += 1;
    this.cancelRetry = clock.after(delay, () => {
      this.cancelRetry = null;
      this.report(false).catch(() => {});
    });
  }

  private resetRetries() {
    this.retryCount = 0;
    this.cancelRetry?.();
    this.cancelRetry = null;
  }

  private async refreshInstallCode() {
    const { appStore } = stores;
    if (appStore.promotion_code) return;
    try {
      const code = await getInstallCode();
      if (!code || appStore.promotion_code) return;
      runInAction(() => {
        appStore.promotion_code = code;
      });
      await this.report(true);
    } catch {
      // Each later report asks again.
    }
  }
}
