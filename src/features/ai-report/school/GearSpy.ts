import { makeAutoObservable } from 'mobx';
import { adaptW, IS_IOS } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { GEARS, type Gear } from '../gears';

/** What stays free above a section that has been scrolled to. */
export const TOP_GAP = adaptW(14);

const ATTEMPTS = 15;
/** Browsers tell a movement's last place once more, after its end. */
const LAST_EVENT_FOLLOWS = 200;
const SHORTEST_LOCK = IS_IOS ? 600 : 800;

type List = { topOf: (gear: Gear) => number | undefined; scrollTo: (y: number) => void };

/** Which pin is marked: the one tapped while the list moves there, and otherwise the section at the top. */
export class GearSpy {
  active: Gear;
  private isLocked = true;
  private offset = 0;
  private cancel = () => {};
  private readonly list: List;

  constructor(gear: Gear, list: List) {
    this.active = gear;
    this.list = list;
    makeAutoObservable<this, 'list' | 'cancel'>(
      this,
      { list: false, cancel: false },
      { autoBind: true },
    );
  }

  scrollToCate(gear: Gear) {
    this.cancel();
    this.active = gear;
    this.isLocked = true;
    this.ensureScrollToCate(gear, 1);
  }

  unlockScrollLock() {
    this.isLocked = false;
    this.cancel();
  }

  onRest() {
    if (!this.isLocked) return;
    this.cancel();
    this.cancel = clock.after(LAST_EVENT_FOLLOWS, this.unlockScrollLock);
  }

  /** Whether the event counted. */
  onScroll(y: number): boolean {
    if (this.isLocked) return false;
    this.offset = y;
    const probe = y + TOP_GAP + 1;
    this.active = GEARS.findLast((gear) => (this.list.topOf(gear) ?? Infinity) <= probe) ?? 1;
    return true;
  }

  /** A section tells its top only some frames after it is drawn. */
  private ensureScrollToCate(gear: Gear, attempt: number) {
    const top = this.list.topOf(gear);
    if (top !== undefined) {
      const target = Math.max(0, top - TOP_GAP);
      const travel = Math.min(1200, Math.floor(Math.abs(target - this.offset) / 2));
      this.cancel = clock.after(SHORTEST_LOCK + travel, this.unlockScrollLock);
      this.list.scrollTo(target);
    } else if (attempt < ATTEMPTS) {
      const frame = requestAnimationFrame(() => this.ensureScrollToCate(gear, attempt + 1));
      this.cancel = () => cancelAnimationFrame(frame);
    } else {
      this.unlockScrollLock();
    }
  }
}
