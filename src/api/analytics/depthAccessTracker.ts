import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { parseServerTime } from '#/core/time/serverTime';

type Item = { type: 'school' | 'major' | 'case'; id: string | number };

const HOUR = 3_600_000;
const DEEP = 2;

export class DepthAccessTracker {
  private records: Item[] = [];
  private hasReported = false;

  /** A detail page was shown. */
  async trackAccess(type: Item['type'], id: Item['id']): Promise<void> {
    const { info } = stores.userStore;
    if (!info?.token || !info.creat_at || this.hasReported) return;
    const isNew = clock.now() - parseServerTime(info.creat_at) <= HOUR;
    if (!isNew || this.records.some((item) => item.type === type && item.id === id)) return;
    this.records.push({ type, id });
    if (this.records.length >= DEEP) await this.reportDepthAccess();
  }

  async reportDepthAccess(): Promise<void> {
    const { code } = await api.reportDepthAccess();
    if (code !== 0) return;
    this.hasReported = true;
    this.records = [];
  }

  reset(): void {
    this.records = [];
    this.hasReported = false;
  }
}

/**
 * Tells the service when a student looks at two different items within the first hour: the sign that
 * the ad which brought them was worth its price.
 */
export const depthAccessTracker = new DepthAccessTracker();
