import { OAIDPackageModule } from '#/core/native/modules';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';

/** Some phones never answer, and the report is worth sending late but not never. */
const LONGEST_WAIT = 12_000;

/** Phones whose module lacks the first operation answer to the second. */
async function askPhone() {
  const ids = await OAIDPackageModule.getDeviceIds(true, true, true);
  return ids?.oaid ? ids : await OAIDPackageModule.getIdsValid();
}

/** Puts the Android advertising ids into the application store, unless they are there. */
export async function fetchAdvertisingIds(): Promise<void> {
  if (stores.appStore.oaid) return;
  try {
    const ids = await clock.within(LONGEST_WAIT, askPhone(), null);
    if (ids) stores.appStore.setOaid(ids);
  } catch {
    // Without an id the report is left out; the next occasion asks again.
  }
}
