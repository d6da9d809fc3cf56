import { takeData } from '#/account/user/takeData';
import { api } from '#/api/catalogue';
import type { MeMenuData, MeMenuEntry, MenuGroup } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';
import { CacheManager } from '#/core/cache/CacheManager';
import { inThisSession } from '#/core/state/inThisSession';
import { isSet } from '#/core/values/isSet';
import { listOf } from '#/core/values/listOf';

const CACHED_MENU = { key: 'userMenuData', version: '1.0.0' };

/** The lists that `closeRedDot` counts: the me tab's icons, the icons of a group, the menu. */
const ICONS = 0;
const GROUP = 1;
const MENU = 2;

const hasRedDot = ({ is_show_red }: MeMenuEntry) => isSet(is_show_red);

function showMenu(store: AppStore, menu: MeMenuData) {
  store.menu = listOf(menu.menu);
  store.icons = listOf(menu.icons);
  store.other = listOf(menu.other);
  store.meAd = listOf(menu.ad);
  store.booth_adviser = menu.booth_adviser ?? null;
  store.computedRedDot();
  store.initStatus = 'success';
}

/** The me tab's menus. What was cached shows at once, the server's answer after it. */
export async function getMenu(store: AppStore, force: boolean): Promise<void> {
  const show = inThisSession((menu: MeMenuData) => showMenu(store, menu));
  const keep = inThisSession((menu: MeMenuData) => CacheManager.set(CACHED_MENU, menu));
  const fail = inThisSession(() => {
    const isEmpty = [store.menu, store.other, store.icons].every(({ length }) => length === 0);
    if (isEmpty) store.initStatus = 'error';
  });
  try {
    const cached = force ? null : await CacheManager.get<MeMenuData>(CACHED_MENU);
    if (cached) show(cached);

    const { code, data } = await api.userMenu<MeMenuData>();
    if (code === 0 && data) {
      const { menu, other, icons, ad, booth_adviser } = data;
      const answer = { menu, other, icons, ad, booth_adviser };
      await keep(answer);
      show(answer);
      return;
    }
  } catch {}
  fail();
}

export function computedRedDot(
  store: AppStore,
  icons: MeMenuEntry[],
  menu: MeMenuEntry[],
  other: MenuGroup[],
): void {
  const entries = [
    ...listOf(icons),
    ...listOf(other).flatMap((group) => listOf(group.icons)),
    ...listOf(menu),
  ];
  const me = entries.filter(hasRedDot).length;
  if (me !== store.bottomBarDots.me) store.updataMeDots(me);
}

/** Takes an entry's red dot away once the server knows that it was seen. */
export async function closeRedDot(
  store: AppStore,
  { module_id }: MeMenuEntry,
  from: number,
  group: number,
): Promise<void> {
  const read = (entries: MeMenuEntry[]) =>
    entries.map((entry) =>
      entry.module_id === module_id ? { ...entry, is_show_red: false } : entry,
    );
  await takeData(api.recordRedDots({ read_module_id: module_id }), () => {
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

export const getOneReadType = (store: AppStore): Promise<void> =>
  takeData(api.getOneReadType<ReadTypes>(), (unread) => {
    // Only the tabs whose dot has changed are drawn anew.
    Object.assign(store.bottomBarDots, {
      home: isSet(unread?.info) ? 1 : 0,
      apply: 0,
      course: isSet(unread?.server) ? 1 : 0,
      me: isSet(unread?.my) ? store.bottomBarDots.me : 0,
    });
  });
