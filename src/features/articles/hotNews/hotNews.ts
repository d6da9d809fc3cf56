import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ServerPage } from '#/ui/lists/readPage';

export type HotNewsItem = {
  id: Id;
  /** The label of its day. */
  time?: string | null;
  cover?: string | null;
  title?: string | null;
  desc?: string | null;
  reading?: number | null;
  reading_format?: string | null;
};

type HotNewsPage = ServerPage<HotNewsItem> & { lastPage?: number | string | null };

/** A date's heading, or with an item one of its issues. */
export type HotNewsLine = { date: string; item?: HotNewsItem; displayOrder: number };

export const hotNewsPages = {
  load: (page: number) => api.getHotspotReport<HotNewsPage>({ page, page_size: 10 }),
  read: ({ data, total, last_page, lastPage }: HotNewsPage, page: number) => ({
    rows: data ?? [],
    total: Number(total ?? 0),
    end: !data?.length || page >= Number(last_page || lastPage || 1),
  }),
  onFail: 'goOn',
} as const;

/** The issues under their dates, numbered down to 1. A date that comes again joins its first group. */
export function issueLines(items: readonly HotNewsItem[], total: number): HotNewsLine[] {
  const groups = new Map<string, HotNewsItem[]>();
  for (const item of items) {
    const date = item.time ?? '';
    groups.set(date, [...(groups.get(date) ?? []), item]);
  }
  let next = total || items.length;
  return [...groups].flatMap(([date, news]) => [
    { date, displayOrder: 0 },
    ...news.map((item) => ({ date, item, displayOrder: next-- })),
  ]);
}

export const readCount = ({ reading, reading_format }: HotNewsItem) =>
  (Number(reading) >= 10_000 && reading_format) || (reading ?? 0);
