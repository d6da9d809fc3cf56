import { HEIGHT } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { drawAhead } from './drawAhead';
import type { CardRange, MasonryColumns } from './MasonryColumns';

/** In screens: what the header leaves to the cards, until the list has been measured. */
const FIRST = 0.3;
/** A new list first shows what is in view; the one that stands in at the start is mostly replaced by then. */
const HEAD_START = 500;

/** Says which cards are drawn: those in view at once, those around them in batches. */
export class MasonryWindow {
  private range: CardRange = { from: 0, to: 0 };
  private view = { top: 0, height: FIRST * HEIGHT };
  private isNew = true;
  private onChange?: () => void;
  private cancelBatch?: () => void;
  private readonly columns: MasonryColumns;

  constructor(columns: MasonryColumns) {
    this.columns = columns;
  }

  readonly getRange = () => this.range;

  readonly subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    this.follow();
    return () => {
      this.onChange = undefined;
      this.stop();
    };
  };

  /** Tells nobody: whoever has other keys is drawing already. */
  setKeys(keys: readonly string[]) {
    if (!this.columns.setKeys(keys)) {
      this.stop();
      this.isNew = true;
      this.range = this.around(0);
    } else if (!this.isNew) {
      this.range = this.withBatch() ?? this.range;
    }
    this.awaitBatch();
  }

  /** @param top of what is on show, from the top of the cards */
  look(top: number, height: number) {
    this.view = { top, height };
    this.follow();
  }

  /** The student scrolls: the head start is over. */
  hurry() {
    if (this.isNew) this.stop();
    this.isNew = false;
  }

  /** After the view or a card has moved. */
  follow() {
    if (!this.isNew) this.draw(this.withView());
    this.awaitBatch();
  }

  private around(screens: number) {
    const { top, height } = this.view;
    return this.columns.between(top - screens * height, top + (1 + screens) * height);
  }

  private withView(): CardRange {
    const { from, to } = this.range;
    const seen = this.around(0);
    if (from <= seen.from && seen.to <= to) return this.range;
    const near = this.around(drawAhead.screens);
    if (to <= near.from || near.to <= from) return seen;
    return {
      from: Math.max(near.from, Math.min(from, seen.from)),
      to: Math.min(near.to, Math.max(to, seen.to)),
    };
  }

  /** Nothing while there are enough. Cards only leave when others come, which spares them a frame of their own. */
  private withBatch(): CardRange | null {
    const { from, to } = this.range;
    const near = this.around(drawAhead.screens);
    const [first, last] = [from - drawAhead.cards, to + drawAhead.cards];
    if (to < near.to) {
      return { from: Math.max(from, near.from), to: Math.min(last, this.columns.length) };
    }
    return from > near.from ? { from: Math.max(first, 0), to: Math.min(to, near.to) } : null;
  }

  private draw(range: CardRange) {
    if (range === this.range) return;
    this.range = range;
    this.onChange?.();
  }

  private awaitBatch() {
    if (!this.onChange || this.cancelBatch || !this.withBatch()) return;
    const drawBatch = () => {
      this.cancelBatch = undefined;
      this.isNew = false;
      this.draw(this.withBatch() ?? this.range);
      this.awaitBatch();
    };
    if (this.isNew) {
      this.cancelBatch = clock.after(HEAD_START, drawBatch);
    } else {
      // Drawing and painting then hold up one frame, not one each.
      const frame = requestAnimationFrame(drawBatch);
      this.cancelBatch = () => cancelAnimationFrame(frame);
    }
  }

  private stop() {
    this.cancelBatch?.();
    this.cancelBatch = undefined;
  }
}
