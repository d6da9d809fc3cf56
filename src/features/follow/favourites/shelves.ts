import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { stores } from '#/core/state/stores';
import type { Loose } from '#/core/values/Loose';
import { CollectionType } from '#/ui/detail/CollectionType';
import type { ServerPage } from '#/ui/lists/readPage';
import { ALL, type CollectItem, type TypeTab } from './CollectItem';
import type { Place } from './favouriteLinks';

/** All that differs between the list of all favourites and a group of them. */
export type Shelf = {
  place: Place;
  /** What every record of the screen carries. */
  record: { f_related_id?: Id };
  /** Those behind 全部, or how to ask for them: null after a failure. */
  tabs: TypeTab[] | (() => Promise<TypeTab[] | null>);
  load(type: number, page: number): Promise<ApiResponse<ServerPage<CollectItem>>>;
  /** A group only lets go of an item. Without this, the item is given up. */
  takeOut?(item: CollectItem): Promise<ApiResponse>;
};

type GroupPage = Loose<{ list: CollectItem[]; current_page: Id; pages: Id }>;

async function getAlltype() {
  const { code, data } = await api.getCollectionHeaderType<TypeTab[]>();
  if (code !== 0) return null;
  // A lone type's tab would show the same as 全部.
  return Array.isArray(data) && data.length > 1 ? data : [];
}

export const allFavourites: Shelf = {
  place: 'list',
  record: {},
  tabs: getAlltype,
  load: (type, page) => api.getCollectionListV3(type, page),
};

export const favouritesGroup = (id: Id): Shelf => ({
  place: 'group',
  record: { f_related_id: id },
  tabs: [
    { type: CollectionType.文章, type_name: '资讯' },
    { type: CollectionType.案例, type_name: '案例' },
    { type: CollectionType.录取数据, type_name: '录取报告' },
  ],
  async load(type, page) {
    const answer = await api.getMarkListByIdAndTypeV2<GroupPage>(
      id,
      type === ALL.type ? '' : type,
      page,
    );
    const { list, current_page, pages } = answer.data ?? {};
    return { ...answer, data: { data: list, current_page, last_page: pages } };
  },
  async takeOut({ cid, type }) {
    const answer = await api.deleteMarksByIdsAndTypeV2([{ cid, type }], id);
    if (answer.code === 0) void stores.userStore.getMarkList();
    return answer;
  },
});
