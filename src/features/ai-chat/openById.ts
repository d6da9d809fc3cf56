/*
 * Opens one of the listed routes with an id as its query, so callers need not build the address
 * themselves.
 */
import { toQueryString } from '#/core/addresses/queryString';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { Id } from './records';

type Route = 'aipicklist' | 'aipicksetting' | 'aipickdetail' | 'major' | 'case';

export const openById = (route: Route, id: Id) => newRouteTo(`${route}?${toQueryString({ id })}`);
