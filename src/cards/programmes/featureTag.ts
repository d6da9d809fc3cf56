import type { MajorListRow } from './MajorListRow';

/** In the order in which they win. `id` is the feature's in the lists' filter. */
const TAGS = [
  { name: 'camp', field: 'has_camp', id: 4, width: 35 },
  { name: 'advance', field: 'advance_batch', id: 2, width: 35 },
  { name: 'new', field: 'is_new', id: 1, width: 42 },
] as const;
/** It has no tag, so a list filtered by it may show any. */
const SPRING_INTAKE = 3;

export type FeatureTag = (typeof TAGS)[number];

/** The one feature that a row shows on its logo. A list filtered by features shows only those. */
export function featureTag(
  row: MajorListRow,
  special_list?: string | null,
): FeatureTag | undefined {
  const chosen = special_list ? special_list.split(',').map(Number) : [];
  const isAnyAllowed = chosen.length === 0 || chosen.includes(SPRING_INTAKE);
  return TAGS.find(
    ({ field, id }) => Number(row[field]) === 1 && (isAnyAllowed || chosen.includes(id)),
  );
}
