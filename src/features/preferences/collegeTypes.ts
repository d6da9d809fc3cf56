/** A record's `is_abroad`. */
export type CollegeType = 0 | 1;

export const COLLEGE_TYPES = ['国内本科', '海外本科'] as const;

/**
 * The string "0" gives 0, as it becomes a number first.
 */
export const collegeTypeOf = (is_abroad: unknown): CollegeType => (Number(is_abroad) ? 1 : 0);
