import { createContext, useContext } from 'react';
import { type Stores, stores } from './stores';

/** Hosted pages address a store by these names, so they never change. */
const NAMES = [
  'appStore',
  'userStore',
  'homeStore',
  'imageStore',
  'acodeStore',
  'audioStore',
  'pushStore',
  'popupSchedulerStore',
  'wenjuanPopupStore',
  'pkStore',
] as const satisfies (keyof Stores)[];

export type GlobalStore = Pick<Stores, (typeof NAMES)[number]>;

/** The ten stores that hosted pages may call: a view of `stores`, which holds more. */
export const globalStore = Object.defineProperties(
  {},
  Object.fromEntries(NAMES.map((name) => [name, { enumerable: true, get: () => stores[name] }])),
) as GlobalStore;

export const StoreContext = createContext(globalStore);
/** @offered */
export const useStore = () => useContext(StoreContext);
