const TYPES = {
  海外院校: 1,
  专业: 2,
  案例: 3,
  讲座: 4,
  实习: 5,
  文章: 7,
  竞赛库: 8,
  暑校: 9,
  录取数据: 10,
  本科院校: 11,
} as const;

type TypeName = keyof typeof TYPES;
export type CollectionType = (typeof TYPES)[TypeName];

const names = Object.fromEntries(
  Object.entries(TYPES).map(([name, type]) => [type, name]),
) as Record<CollectionType, TypeName>;

/** What can be followed or collected, as the server numbers it. It also gives the name of a number. */
export const CollectionType = { ...TYPES, ...names };
