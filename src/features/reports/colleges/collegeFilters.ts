/*
 * Holds the starting values of the college filters, the shape of the options to choose from, and
 * the step that turns ranks into filter groups.
 */
import type { FilterGroup, FilterOption } from '#/filters/types';

/** In the order in which the server takes them. */
export const NO_FILTERS = { province_code: '', features: '', brand_id: 1, tops: '' };

export type CollegeFilters = typeof NO_FILTERS & { rankName?: string | null };

type List<Row> = readonly Row[] | null;

export type CollegeOptions = {
  provinces?: List<FilterOption>;
  features?: List<FilterOption>;
  ranks?: List<{ id: number; name: string; children?: List<FilterOption> }>;
};

/**
 * Missing ranks give no groups, and a rank without children gives an empty one.
 */
export const rankGroups = ({ ranks }: CollegeOptions): FilterGroup[] =>
  (ranks ?? []).map(({ id, name, children }) => ({ key: id, name, child: children ?? [] }));
