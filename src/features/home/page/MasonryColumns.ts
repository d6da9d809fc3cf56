/** Places in the data; `to` is the first that doesn't belong to them. */
export type CardRange = { from: number; to: number };

export type MasonryColumn = {
  /** The places in the data of the cards that are drawn. */
  cards: number[];
  /** The heights of what is left out above and below them. */
  before: number;
  after: number;
};

type Place = { side: 0 | 1; top: number; bottom: number };

/**
 * Says where the cards of two columns stand. A card goes to the column that is shorter when it comes and stays
 * there, whatever its own height turns out to be.
 */
export class MasonryColumns {
  onMeasure = () => {};
  private keys: readonly string[] = [];
  private readonly sides = new Map<string, 0 | 1>();
  private readonly heights = new Map<string, number>();
  private readonly estimate: number;
  private known: Place[] | null = null;

  /** @param estimate the height of a card that hasn't been drawn yet */
  constructor(estimate: number) {
    this.estimate = estimate;
  }

  get length() {
    return this.keys.length;
  }

  heightOf(key: string) {
    return this.heights.get(key);
  }

  measure(key: string, height: number) {
    if (this.heights.get(key) === height) return;
    this.heights.set(key, height);
    this.known = null;
    this.onMeasure();
  }

  /** Answers whether it is still the same list. */
  setKeys(keys: readonly string[]): boolean {
    const isLonger = this.length > 0 && this.keys.every((key, index) => key === keys[index]);
    if (!isLonger) this.beginAnew(new Set(keys));
    this.keys = keys;
    this.known = null;
    return isLonger;
  }

  /** Only a card that stays keeps its height: it may still be drawn, and then doesn't tell it again. */
  private beginAnew(staying: ReadonlySet<string>) {
    this.sides.clear();
    for (const key of this.heights.keys()) if (!staying.has(key)) this.heights.delete(key);
  }

  /** The cards that fill both columns between two heights. */
  between(top: number, bottom: number): CardRange {
    const places = this.places();
    const to = places.findLastIndex((place) => place.top <= bottom) + 1;
    const from = places.findIndex((place) => place.bottom >= top);
    return { from: from < 0 ? to : from, to };
  }

  /** Both columns, when only these cards are drawn. */
  holding({ from, to }: CardRange): [left: MasonryColumn, right: MasonryColumn] {
    const columns: [MasonryColumn, MasonryColumn] = [
      { cards: [], before: 0, after: 0 },
      { cards: [], before: 0, after: 0 },
    ];
    for (const [index, place] of this.places().entries()) {
      const column = columns[place.side];
      if (index < from) column.before = place.bottom;
      else if (index < to) column.cards.push(index);
      else column.after += place.bottom - place.top;
    }
    return columns;
  }

  /** The cards of which at least a hundredth lies between two heights. */
  visible(top: number, bottom: number): number[] {
    return this.places().flatMap((place, index) => {
      const shown = Math.min(place.bottom, bottom) - Math.max(place.top, top);
      return shown > 0 && shown >= (place.bottom - place.top) / 100 ? index : [];
    });
  }

  private places(): Place[] {
    const ends: [number, number] = [0, 0];
    this.known ??= this.keys.map((key) => {
      const side = this.sides.get(key) ?? (ends[0] <= ends[1] ? 0 : 1);
      this.sides.set(key, side);
      const top = ends[side];
      const bottom = top + (this.heights.get(key) ?? this.estimate);
      ends[side] = bottom;
      return { side, top, bottom };
    });
    return this.known;
  }
}
