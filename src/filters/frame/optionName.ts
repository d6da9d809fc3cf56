import type { FilterOption } from '../types';

/** The name of a chosen option; "" where the options don't have it, or not yet. */
export const optionName = (options: readonly FilterOption[], chosen: unknown): string =>
  options.find(({ key, id }) => String(key ?? id) === String(chosen))?.name ?? '';
