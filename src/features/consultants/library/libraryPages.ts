import type { AdviserRow } from './AdviserRow';

export const PAGE_SIZE = 20;

export type LibraryAnswer = { booth_adviser?: unknown; adviser_list?: unknown };

/** Everybody once, where they are first met. */
function mergeAdvisers(...lists: (readonly AdviserRow[])[]): AdviserRow[] {
  const byId = new Map<string, AdviserRow>();
  for (const row of lists.flat()) {
    if (!byId.has(String(row.id))) byId.set(String(row.id), row);
  }
  return [...byId.values()];
}

const rowsIn = (field: unknown): AdviserRow[] =>
  Array.isArray(field) ? field.filter(Boolean) : [];

/** A tab's rows with one more page. The booth comes with every page, but stands only before the first. */
export function withPage(
  held: readonly AdviserRow[],
  answer: LibraryAnswer | null | undefined,
  { page, showsBooth }: { page: number; showsBooth: boolean },
) {
  const list = rowsIn(answer?.adviser_list);
  const booth = showsBooth ? rowsIn(answer?.booth_adviser) : [];
  const rows = mergeAdvisers(page === 1 ? booth : held, list);
  const hasGrown = page === 1 || rows.length > held.length;
  return { rows, isEnd: list.length < PAGE_SIZE || !hasGrown };
}
