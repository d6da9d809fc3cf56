import type { MajorClassGroup } from '#/api/appConfig';

/** The server sends a group that has no members without their list. */
export const withChildren = <Group extends { children: unknown[] }>(group: Group): Group => ({
  ...group,
  children: group.children ?? [],
});

/** The four main classes as students know their order: 商科, 社科, 工科, 理科. `withFurther` keeps the others behind them. */
export const classGroups = (
  data: readonly MajorClassGroup[],
  withFurther = false,
): MajorClassGroup[] =>
  [data[0], data[2], data[1], data[3], ...(withFurther ? data.slice(4) : [])]
    .filter((group) => group !== undefined)
    .map(withChildren);
