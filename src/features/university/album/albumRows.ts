import type { Id } from '#/api/catalogue/Id';

/** A chip. Both numbers are 0 for the one that shows everything. */
export type Category = { type: number; source: number };

export type AlbumItem = Category & {
  id: Id;
  /** Its caption. */
  tag_name?: string | null;
  file_url?: string | null;
  file_full_url?: string | null;
  file_cover?: string | null;
  file_length?: string | null;
};

export type Album = {
  types?: readonly (Category & { type_text: string })[] | null;
  list?: readonly AlbumItem[] | null;
};

export const EVERYTHING: Category = { type: 0, source: 0 };

export const isPhoto = ({ source }: Category) => Number(source) === 1;
export const isVideo = ({ source }: Category) => Number(source) === 2;

export const isSameCategory = (one: Category, other: Category) =>
  Number(one.type) === Number(other.type) && Number(one.source) === Number(other.source);

export const itemsIn = (items: readonly AlbumItem[], category: Category) =>
  isSameCategory(category, EVERYTHING)
    ? items
    : items.filter((item) => isSameCategory(item, category));

/** `index` is its place among the items on show. */
export type Tile = { item: AlbumItem; index: number };

/** A video fills a row; whatever else shares one with its neighbour. */
export function albumRows(items: readonly AlbumItem[]): Tile[][] {
  const rows: Tile[][] = [];
  items.forEach((item, index) => {
    const row = rows.at(-1);
    const hasRoom = row?.length === 1 && !row.some((tile) => isVideo(tile.item));
    if (hasRoom && !isVideo(item)) row.push({ item, index });
    else rows.push([{ item, index }]);
  });
  return rows;
}
