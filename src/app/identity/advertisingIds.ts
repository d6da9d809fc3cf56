import { runInAction } from 'mobx';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import { GDTModule, OAIDPackageModule } from '#/core/native/modules';
import { platformModule } from '#/core/native/platformModules';
import { clock } from '#/core/time/clock';

/** Some phones never answer. An id that comes later is still kept, for the next report. */
const LONGEST_SILENCE = 3000;
const ASK_AGAIN_AFTER = 100;

type CaidAnswer = Parameters<Parameters<typeof GDTModule.getCaid>[0]>[0];

/** Answers whether the iPhone's advertising id is known now. */
export async function refreshCaid(store: AppStore): Promise<boolean> {
  if (IS_ANDROID || store.caid) return store.caid !== '';
  return clock.within(LONGEST_SILENCE, askForCaid(store), false).catch(() => false);
}

async function askForCaid(store: AppStore) {
  const { code, data } = await new Promise<CaidAnswer>((resolve) => GDTModule.getCaid(resolve));
  const ids = code === 0 ? data.map(({ value }) => value).filter(Boolean) : [];
  if (ids.length === 0) return false;
  runInAction(() => {
    store.caid = ids.join(',');
  });
  void reportDy(true);
  return true;
}

/** Answers whether the Android phone's advertising id is known now. */
export async function refreshOaid(store: AppStore): Promise<boolean> {
  if (IS_IOS || store.oaid) return store.oaid !== '';
  return clock.within(LONGEST_SILENCE, askForOaid(store), false).catch(() => false);
}

async function askForOaid(store: AppStore) {
  const ids = await OAIDPackageModule.getIdsValid();
  if (!ids?.oaid) return false;
  store.setOaid(ids);
  return true;
}

/** Only the phone's own module can have an id later on: a browser need not wait for one. */
const canComeLater = () => platformModule(IS_IOS ? 'GDTModule' : 'OAIDPackageModule') !== undefined;

/** What a new student sees first depends on the id, so the launch gives the phone a little time. */
export async function waitAdvertisingIdReady(store: AppStore, timeout: number): Promise<boolean> {
  const refresh = IS_IOS ? store.refreshCaid : store.refreshOaid;
  const end = clock.now() + timeout;
  while (clock.now() < end) {
    if (await clock.within(end - clock.now(), refresh(), false)) return true;
    if (!canComeLater()) return false;
    await clock.sleep(ASK_AGAIN_AFTER);
  }
  return false;
}
