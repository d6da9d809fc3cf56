import type { Id } from './catalogue/Id';

/** Where students go, by the server's ids. */
export const Region = {
  Britain: 7,
  Australia: 9,
  Singapore: 10,
  HongKong: 11,
  UnitedStates: 12,
  Macau: 13,
} as const;

type RegionId = Id | null | undefined;

/** Records have the id as a number, addresses and filters as a text. */
export const isAmerican = (region: RegionId) => Number(region) === Region.UnitedStates;
export const isBritish = (region: RegionId) => Number(region) === Region.Britain;
