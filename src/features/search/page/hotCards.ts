/*
 * Turns the answer with the hot lists into cards with titles, in the fixed order of LISTS.
 * Nameless items and empty lists drop out, and the main list may take in one more word from the
 * advertisement.
 */
import type { Id } from '#/api/catalogue/Id';

export type HotItem = {
  id?: Id | null;
  name: string;
  type?: number | null;
  order?: Id | null;
  /** In the main list. */
  href?: string | null;
};

const LISTS = [
  { field: 'hot_rank_list', title: '热搜主榜' },
  { field: 'hk_sg_rank_list', title: '港新榜单' },
  { field: 'uk_aus_rank_list', title: '英澳榜单' },
  { field: 'us_rank_list', title: '美国榜单' },
] as const;

/**
 * The position in LISTS, so the main list has to stay first there.
 */
export const MAIN_LIST = 0;

export type HotLists = Partial<Record<(typeof LISTS)[number]['field'], HotItem[] | null>>;

/** Of the advertisement through which a new student came. */
type Creative = Record<string, unknown> | null;

function withHotWord(items: readonly HotItem[], creative: Creative): readonly HotItem[] {
  if (!creative?.hotword_name) return items;
  const name = String(creative.hotword_name);
  const order = Number(creative.hotword_priority);
  // The word's own earlier entry goes first, so that it isn't listed twice.
  const others = items.filter((item) => item.name !== name);
  // Takes the place of the first item whose order is at least the priority: with orders 1, 2, 3 a
  // priority of 2 lands second. A missing or unreadable priority goes to the end, but null counts
  // as 0 and goes to the front.
  const after = Number.isFinite(order)
    ? others.findIndex((item) => Number(item.order) >= order)
    : -1;
  const place = after < 0 ? others.length : after;
  const word = { ...creative, name, href: String(creative.page_url ?? ''), order };
  return [...others.slice(0, place), word, ...others.slice(place)];
}

export const hotCards = (lists: HotLists, creative: Creative) =>
  LISTS.map(({ field, title }, id) => {
    // Ids are given before the empty lists are filtered out, so they don't shift.
    const items = Array.isArray(lists[field]) ? lists[field].filter(({ name }) => name) : [];
    return { id, title, items: id === MAIN_LIST ? withHotWord(items, creative) : items };
  }).filter(({ items }) => items.length > 0);
