/**
 * Cache lifetimes in milliseconds, for filter options and for lists.
 */
export const DAY = 86_400_000;

export const OPTION_TIMES = { staleTime: 30 * DAY, gcTime: 30 * DAY };
export const LIST_TIMES = { staleTime: 30 * 60_000, gcTime: DAY };
