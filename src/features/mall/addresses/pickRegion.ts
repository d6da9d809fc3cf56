import type { Id } from '#/api/catalogue/Id';

export type RegionNode = { id: Id; name: string; children?: readonly RegionNode[] | null };

/** One level of the sheet. Its id is "" until a region of its list is picked. */
export type RegionTab = { name: string; id: Id; list: readonly RegionNode[] };

export const openTab = (list: readonly RegionNode[]): RegionTab => ({
  name: '请选择',
  id: '',
  list,
});

/** The tabs after a pick, which is complete when the last one has an id. An only child is picked at once. */
export function pickRegion(
  tabs: readonly RegionTab[],
  tabIndex: number,
  itemIndex: number,
): RegionTab[] | null {
  const list = tabs[tabIndex]?.list;
  const region = list?.[itemIndex];
  if (!list || !region) return null;
  const picked = [...tabs.slice(0, tabIndex), { name: region.name, id: region.id, list }];
  const children = region.children ?? [];
  if (children.length === 0) return picked;
  const next = [...picked, openTab(children)];
  return children.length === 1 ? pickRegion(next, tabIndex + 1, 0) : next;
}
