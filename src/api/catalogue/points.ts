/*
 * Forwards requests about the points shop, addresses and member levels to `post`, each independent
 * of the others.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Points mall, addresses, member levels and rewards. */
export const points = {
  getExchangefirst: <T>(fields: Fields = {}) => post<T>('v1/shop/exchangefirst', fields),
  getExchangesecond: <T>(fields: Fields = {}) => post<T>('v1/shop/exchangesecond', fields),
  addresses: <T>(fields: Fields = {}) => post<T>('v1/shop/addresses', fields),
  addressadd: <T>(fields: Fields = {}) => post<T>('v1/shop/addressadd', fields),
  addressedit: <T>(fields: Fields = {}) => post<T>('v1/shop/addressedit', fields),
  addressdel: <T>(fields: Fields = {}) => post<T>('v1/shop/addressdel', fields),
  // Both arguments have the same type, so swapping them still compiles: the first goes out as
  // `id`, the second as `address_id`.
  setGiftAddress: <T>(id: Id, address_id: Id) =>
    post<T>('replay/reward/materialReceive', { id, address_id }),
  getTop10List: <T>() => post<T>('/guestlevel/app/rank'),
  getVipRights: <T>() => post<T>('guestlevel/right/infoList'),
  // The size field is called `size` here, not `page_size` or `per_page` as in other lists.
  getContributeRecord: <T>(page = 1, size = 20) =>
    post<T>('guestlevel/app/detailList', { page, size }),
};
