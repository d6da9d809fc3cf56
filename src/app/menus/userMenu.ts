import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { MenuEntry, MenuGroup, UserMenu } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';
import { CacheManager } from '#/core/cache/CacheManager';
import { rememberUser } from '#/core/rememberUser';

const CACHED_MENU = { key: 'userMenuData', version: '1.0.0' };

/** The lists that `closeRedDot` counts: the me tab's icons, the icons of a group, the menu. */
const ICONS = 0;
const GROUP = 1;
const MENU = 2;

const hasRedDot = ({ is_show_red }: MenuEntry) => Boolean(is_show_red);

const list = <T>(value: T[] | undefined): T[] => (Array.isArray(value) ? value : []);

function showMenu(store: AppStore, menu: UserMenu) {
  runInAction(() => {
    store.menu = list(menu.menu);
    store.icons = list(menu.icons);
    store.other = list(menu.other);
    store.meAd = list(menu.ad);
    store.booth_adviser = menu.booth_adviser ?? null;
    store.computedRedDot();
    store.initStatus = 'success';
  });
}

/** The me tab's menus. What was cached shows at once, the server's answer after it. */
export async function getMenu(store: AppStore, force: boolean): Promise<void> {
  const isCurrent = rememberUser();
  try {
    const cached = force ? null : await CacheManager.get<UserMenu>(CACHED_MENU);
    if (cached && isCurrent()) showMenu(store, cached);

    const { code, data } = await api.userMenu<UserMenu>();
    if (!isCurrent()) return;
    if (code === 0) {
      const { menu, other, icons, ad, booth_adviser } = data;
      const answer = { menu, other, icons, ad, booth_adviser };
      await CacheManager.set(CACHED_MENU, answer);
      if (isCurrent()) showMenu(store, answer);
      return;
    }
  } catch {}
  const isEmpty = [store.menu, store.other, store.icons].every(({ length }) => length === 0);
  if (isEmpty && isCurrent()) {
    runInAction(() => {
      store.initStatus = 'error';
    });
  }
}

export function computedRedDot(
  store: AppStore,
  icons: MenuEntry[],
  menu: MenuEntry[],
  other: MenuGroup[],
): void {
  const entries = [
    ...list(icons),
    ...list(other).flatMap((group) => list(group.icons)),
    ...list(menu),
  ];
  const me = entries.filter(hasRedDot).length;
  if (me !== store.bottomBarDots.me) store.updataMeDots(me);
}

/** Takes an entry's red dot away once the server knows that it was seen. */
export async function closeRedDot(
  store: AppStore,
  { module_id }: MenuEntry,
  from: number,
  group: number,
): Promise<void> {
  const isCurrent = rememberUser();
  const { code } = await api.recordRedDots({ read_module_id: module_id });
  if (code !== 0 || !isCurrent()) return;
  const read = (entries: MenuEntry[]) =>
    entries.map((entry) =>
      entry.module_id === module_id ? { ...entry, is_show_red: false } : entry,
    );
  runInAction(() => {
    store.updataMeDots(Math.max(0, store.bottomBarDots.me - 1));
    if (from === ICONS) store.icons = read(store.icons);
    if (from === MENU) store.menu = read(store.menu);
    if (from === GROUP) {
      store.other = store.other.map((entry, index) =>
        index === group ? { ...entry, icons: read(entry.icons) } : entry,
      );
    }
  });
}

type ReadTypes = { info?: unknown; server?: unknown; my?: unknown };

export async function getOneReadType(store: AppStore): Promise<void> {
  const isCurrent = rememberUser();
  const { code, data } = await api.getOneReadType<ReadTypes>();
  if (code !== 0 || !isCurrent()) return;
  runInAction(() => {
    store.bottomBarDots = {
      home: data.info ? 1 : 0,
      apply: 0,
      course: data.server ? 1 : 0,
      me: data.my ? store.bottomBarDots.me : 0,
    };
  });
}
