import { toQueryString } from '#/core/addresses/queryString';
import type { RouteName } from './routes';
import type { RouteParams } from './screenProps';
import type { TabName } from './tabs';

/** A screen of the app, by its route. */
export type ScreenName = RouteName | TabName;

/** What a screen reads, as far as it says so. An address makes texts of the values. */
export type AddressParams<Name> = Name extends keyof RouteParams
  ? { [Key in keyof RouteParams[Name]]?: unknown }
  : Record<string, unknown>;

/** The address of a screen with its parameters, for `newRouteTo` and for whatever opens it later. */
export const addressTo = <Name extends ScreenName>(name: Name, params: AddressParams<Name>) =>
  `${name}?${toQueryString(params)}` as string;
