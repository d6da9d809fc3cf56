import type { MenuEntry, MenuGroup } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';

export function getMenu(_store: AppStore, _force: boolean): Promise<void> {
  throw new Error('not built yet');
}

export function computedRedDot(
  _store: AppStore,
  _icons: MenuEntry[],
  _menu: MenuEntry[],
  _other: MenuGroup[],
): void {
  throw new Error('not built yet');
}

export function closeRedDot(
  _store: AppStore,
  _entry: MenuEntry,
  _list: number,
  _group: number,
): Promise<void> {
  throw new Error('not built yet');
}

export function getOneReadType(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}
