/*
 * Turns calls about follows, news feeds and bookmarks into `post` requests, without holding state.
 * Methods with named arguments build the body themselves; those with `fields` pass the caller's
 * object on, so a missing field goes unnoticed here. Path prefixes and versions are mixed, so a
 * method's neighbours are no guide to its own path.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Followed schools and programmes, and favourites. */
export const follows = {
  follow: <T>(focus_item_id: Id, type: Id, status: number) =>
    post<T>('focus/frontend/Index/follow', { focus_item_id, type, status }),
  // The answer's type is fixed here instead of being chosen by the caller. `is_follow` is optional
  // and `unknown`, so it has to be checked or converted before use.
  getFollowStatus: (focus_item_id: Id, type: Id) =>
    post<{ is_follow?: unknown }>('focus/frontend/Index/getFollowStatus', { focus_item_id, type }),
  getFollowList: <T>(fields: Fields = {}) => post<T>('focus/frontend/Index/getFollowList', fields),
  getFollowNumTotal: <T>() => post<T>('focus/frontend/Index/getFollowNumTotal'),
  // The spread follows the default, so the caller's size wins: `{}` sends 20 and `{ page_size: 5
  // }` sends 5.
  getFollowRecommendList: <T>(fields: Fields = {}) =>
    post<T>('focus/frontend/Common/getFollowRecommendList', { page_size: 20, ...fields }),
  batchFollow: <T>(items: Fields[], status: number) =>
    post<T>('app/focus/frontend/Index/batchFollow', { items, status }),
  chooseFollowList: <T>() => post<T>('app/focus/frontend/Index/chooseFollowList'),
  followCountMajorByUninv: <T>(fields: Fields = {}) =>
    post<T>('app/focus/frontend/Index/followCountMajorByUninv', fields),
  getFollowNews: <T>(fields: Fields = {}) => post<T>('focus/frontend/home/followedFeeds', fields),
  getUnFollowRecommendNews: <T>(fields: Fields = {}) =>
    post<T>('focus/frontend/home/recommendFeeds', fields),
  // Both `last_` values are sent even when left out, as empty strings. The page size of 10 can't
  // be changed by the caller.
  getFollowNewsByIdType: <T>(
    id: Id,
    feeds_type: Id,
    last_feeds_id: Id = '',
    last_create_time: Id = '',
  ) =>
    post<T>('focus/frontend/home/detailIndex', {
      id,
      feeds_type,
      last_feeds_id,
      last_create_time,
      per_page: 10,
    }),
  getMoreRestNews: <T>(fields: Fields = {}) => post<T>('focus/frontend/home/restNews', fields),
  getFollowedMajorCollege: <T>() => post<T>('focus/frontend/home/followedMajorCollege'),
  dislike: <T>(id: Id) => post<T>('focus/frontend/home/dislike', { id }),
  homeSetting: <T>() => post<T>('focus/frontend/home/homeSetting'),
  homeView: <T>() => post<T>('focus/frontend/home/homeView'),
  saveSatisfaction: <T>(fields: Fields = {}) => post<T>('focus/frontend/satisfaction/add', fields),
  getIsComplete: <T>() => post<T>('focus/frontend/satisfaction/isComplete'),

  addMark: <T>(cid: Id, bookmark: Id, type: Id) =>
    post<T>('collection/add', { cid, bookmark, type }),
  getMarkListV2: <T>(fields: Fields = {}) => post<T>('v2/collect/getremarklist', fields),
  getMarkListByIdAndTypeV2: <T>(remark_id: Id, type: Id, page: number, count = 20) =>
    post<T>('v2/collect/getcollectionlists', { page, count, remark_id, type }),
  markaddV2: <T>(fields: Fields = {}) => post<T>('v2/collect/addremark', fields),
  markdelV2: <T>(remark_id: Id) => post<T>('v2/collect/delbookmark', { remark_id }),
  deleteMarksByIdsAndTypeV2: <T>(items: Fields[], bookmark: Id) =>
    post<T>('v2/collection/batchdel', { items, bookmark }),
  // `copy` only picks the path and is not sent. Leaving it out, or passing 0 or false, moves the
  // items, so a caller who wants a copy must pass 1 or true.
  copyMarksToOther: <T>(
    items: Fields[],
    bookmark: Id,
    newbookmark: Id,
    copy: number | boolean = 0,
  ) =>
    post<T>(copy ? 'v2/collection/copy' : 'v2/collection/move', { items, bookmark, newbookmark }),
  // A type of -1 goes out as an empty string, while 3 stays 3. `String` makes the number -1 and
  // the text '-1' count alike, since an `Id` can be either.
  getCollectionListV3: <T>(type: Id, page: number, page_size = 20) =>
    post<T>('v3/collect/list', { page, page_size, type: String(type) === '-1' ? '' : type }),
  getCollectionHeaderType: <T>() => post<T>('v3/collect/headList'),
};
