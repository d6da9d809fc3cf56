/*
 * Computes cached lists and categories as they are after reading. Each function returns new
 * objects and leaves the old ones unchanged, as cached query data must not be altered in place.
 * Repeating a change gives the same result, which patch in queries relies on.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { COLLEGE_NEWS, type Message, type MsgCategory, type MsgPage, messageId } from './records';

/**
 * Each page keeps the server's whole envelope, so the messages lie at page.data.data.
 */
export type CachedList = InfiniteData<ApiResponse<MsgPage>>;
export type CachedCategories = ApiResponse<MsgCategory[]>;

/**
 * A page without messages is passed on as it is.
 */
const withEach = (list: CachedList, change: (message: Message) => Message): CachedList => ({
  ...list,
  pages: list.pages.map((page) =>
    page.data?.data ? { ...page, data: { ...page.data, data: page.data.data.map(change) } } : page,
  ),
});

/** The message as it is once the one with `id` has been read. */
export function afterReading<Row extends Message>(message: Row, type: number, id: Id): Row {
  // Compared as text, so an id of 12 also matches '12'.
  if (String(messageId(type, message)) !== String(id)) return message;
  // The two kinds keep opposite flags: is_read becomes true, is_new false.
  return type === COLLEGE_NEWS ? { ...message, is_read: true } : { ...message, is_new: false };
}

export const withOneRead = (list: CachedList, type: number, id: Id) =>
  withEach(list, (message) => afterReading(message, type, id));

/**
 * Sets both flags, so it needn't know the category.
 */
export const withAllRead = (list: CachedList) =>
  withEach(list, (message) => ({ ...message, is_new: false, is_read: true }));

/**
 * Types are compared as numbers, as '7' and 7 may both occur.
 */
export const withCategoryRead = (categories: CachedCategories, type: Id): CachedCategories => ({
  ...categories,
  data: categoriesOf(categories.data).map((category) =>
    Number(category.type) === Number(type) ? { ...category, read_point: false } : category,
  ),
});

/** The server writes "none" as null or as an empty record. */
export const categoriesOf = (data?: MsgCategory[] | null) => (Array.isArray(data) ? data : []);
