/*
 * Holds an observable copy of the server's preference record and sends changes back. A flip of the
 * switch shows at once and is settled when the last outstanding flip is answered. Reads and flips
 * share two counters, so a slow read cannot undo a newer tap. Saved areas are not patched in
 * locally but read again from the server.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { AreaOption } from '#/account/types';
import { api } from '#/api/catalogue';
import { watchSession } from '#/core/state/inThisSession';
import { latestOnly } from '#/core/time/latestOnly';
import { oneAtATime } from '#/core/time/oneAtATime';
import { toast } from '#/core/toast/toast';
import { announceChange } from '../notices';
import { readPreference, type UserPreference } from './readPreference';

/** The switch, the directions and the areas of one student, as the server has them. */
export class RecommendationSettings {
  /**
   * Undefined until a read succeeds; later failures keep the last good record.
   */
  saved?: UserPreference = undefined;
  hasFailed = false;
  areaOptions: AreaOption[] = [];
  /** What the switch shows. */
  status: 0 | 1 = 1;
  /** What the server is known to hold of it. */
  private confirmed: 0 | 1 = 1;
  /**
   * Equal to answeredFlips when no flip is waiting for its answer.
   */
  private flips = 0;
  private answeredFlips = 0;
  private readonly ask = latestOnly(readPreference);
  private readonly inTurn = oneAtATime();

  constructor() {
    // autoBind lets toggleSwitch be passed as a bare prop. The two refs are replaced whole, never
    // changed in place.
    makeAutoObservable(
      this,
      { saved: observableRef, areaOptions: observableRef },
      { autoBind: true },
    );
  }

  async onGetPreference() {
    // Taken before the request. With one flip under way this is 0 while `flips` is 1, so the
    // switch is left alone even if that flip is answered during the read.
    const flipsKnown = this.answeredFlips;
    this.hasFailed = false;
    const saved = await this.ask();
    if (saved === undefined) return;
    runInAction(() => {
      // An error shows only when there is no earlier record to display.
      this.hasFailed = !saved && !this.saved;
      if (!saved) return;
      this.saved = saved;
      // The answer may be older than a flip that was on its way, or came since.
      if (flipsKnown === this.flips) this.status = this.confirmed = saved.status;
    });
  }

  async getArea() {
    if (this.areaOptions.length > 0) return;
    const { code, data } = await api.preference.areas<AreaOption[]>();
    runInAction(() => {
      if (code === 0 && Array.isArray(data)) this.areaOptions = data;
    });
  }

  toggleSwitch(status: 0 | 1) {
    this.status = status;
    this.flips += 1;
    // Watched from the tap, not from the flip's turn in the queue, so a flip that waited through a
    // change of student is not sent.
    const isSameStudent = watchSession();
    return this.inTurn(async () => {
      if (!isSameStudent()) return;
      const { code, message } = await api.preference.create({ status });
      runInAction(() => {
        this.answeredFlips += 1;
        // A refusal leaves `confirmed` at the last accepted value, to which the switch then
        // returns.
        if (code === 0) this.confirmed = status;
        else toast.error(message);
        // After two quick taps and one answer this compares 1 with 2, so the switch keeps showing
        // the latest tap.
        if (this.answeredFlips === this.flips) this.status = this.confirmed;
      });
    });
  }

  async saveCountry(intention_area: string) {
    const { code, message } = await api.preference.create({ intention_area });
    if (code !== 0) return toast.error(message);
    void this.onGetPreference();
    announceChange();
  }
}
