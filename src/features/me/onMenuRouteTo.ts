import { ClickTypes } from '#/api/analytics';
import type { MeMenuEntry } from '#/api/records/app';
import { openMeiqia } from '#/core/native/openMeiqia';
import { stores } from '#/core/state/stores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { MeRecord } from './useMeRecord';

const SERVICE_CHAT = 'pathar://kefu';
const HISTORY = 'pathar://browsingHistory';
/** Says where students come from who log in to see their history, which then opens on the schools. */
const HISTORY_LOGIN = addressTo('login', { module_tag: 24, redirectUrl: 'browsingHistory?type=1' });

/** The lists of the application store from which an entry can come, as it numbers them. */
export const MenuSource = { icons: 0, firstGroup: 1 } as const;

const jumpKefu = () => void openMeiqia('我的页面');

export function onMenuRouteTo(
  entry: MeMenuEntry,
  source: (typeof MenuSource)[keyof typeof MenuSource],
  record: MeRecord,
): void {
  const { appStore, onePassStore, userStore } = stores;
  const { module_id, pos, need_login } = entry;
  const url = entry.url ?? '';
  if (isSet(entry.is_show_red)) void appStore.closeRedDot(entry, source);
  if (url === SERVICE_CHAT) {
    record(ClickTypes.Kefu);
    jumpKefu();
    return;
  }
  record(ClickTypes.RedDot, { related_id: module_id, position_id: pos });
  if (userStore.info || !isSet(need_login)) newRouteTo(url);
  else if (url === HISTORY) newRouteTo(HISTORY_LOGIN);
  else void onePassStore.login(url);
}
