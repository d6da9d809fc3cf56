/*
 * Goes to the `case` route with the id in its query string.
 */
import type { Id } from '#/api/catalogue/Id';
import { toQueryString } from '#/core/addresses/queryString';
import { newRouteTo } from '#/navigation/newRouteTo';

export const openCase = (id: Id) => newRouteTo(`case?${toQueryString({ id })}`);
