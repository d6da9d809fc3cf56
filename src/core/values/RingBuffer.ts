/** A log that keeps its latest entries only, the oldest first. */
export class RingBuffer<T> {
  private entries: T[] = [];
  private size: number;

  constructor(size: number) {
    this.size = size;
  }

  get last(): T | undefined {
    return this.entries.at(-1);
  }

  add(entry: T) {
    this.entries.push(entry);
    if (this.entries.length > this.size) this.entries.shift();
  }

  latest(count = this.size): T[] {
    return this.entries.slice(-count);
  }
}
