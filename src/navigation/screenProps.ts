import type { ComponentType } from 'react';
import type { RouteDefaults, RouteName } from './routes';
import type { TabName } from './tabs';

/**
 * What each screen reads of its parameters. The feature that owns the screen says so beside it:
 * `declare module '#/navigation/screenProps' { interface RouteParams { photoalbum: { id: string } } }`.
 * Parameters from an address are texts.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

type ParamsOf<Name> = RouteDefaults & (Name extends keyof RouteParams ? RouteParams[Name] : object);

export type ScreenProps<Name extends RouteName | TabName> = {
  route: { key: string; name: Name; params: ParamsOf<Name> };
};

/** A feature's `screens.ts` exports one of these; `app/screens.ts` joins them. */
export type ScreenTable = { [Name in RouteName]?: ComponentType<ScreenProps<Name>> };
