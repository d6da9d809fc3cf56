import type { Fields } from '../family.ts';

export type Page<T> = { data: T[]; total: number; current_page: number; last_page: number };

/**
 * The page of `rows` that the app asks for, by any of the names that it has for a page's size. Size "0" asks
 * for the total alone.
 */
export function pageOf<T>(rows: T[], fields: Fields): Page<T> {
  const size = Number(fields.page_size || fields.per_page || fields.count || 20);
  const page = Number(fields.page || 1);
  return {
    data: rows.slice((page - 1) * size, page * size),
    total: rows.length,
    current_page: page,
    last_page: size ? Math.max(1, Math.ceil(rows.length / size)) : 1,
  };
}
