import type { CatalogueEntry } from '../records';

/** The position of the entry in which a page lies; of several that begin together, the first. -1 before all. */
export function markedEntry(catalogue: readonly CatalogueEntry[], page: number) {
  const starts = catalogue.map((entry) => Number(entry.page));
  return starts.indexOf(Math.max(...starts.filter((start) => start <= page)));
}
