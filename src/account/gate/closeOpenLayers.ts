import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';

const TIME_TO_CLOSE = 500;

/** iPhones show no native page while a layer of the app is open, and all locks are free afterwards. */
export async function closeOpenLayers(): Promise<void> {
  const { appStore, pushStore, imageStore } = stores;
  const isOpen = [
    globals.SHOW_MODAL,
    appStore.message.show,
    appStore.clueForm.show,
    appStore.showShare,
    appStore.showTopMenu,
    pushStore.notificationMission.show,
    pushStore.mission3.show,
    imageStore.isModalOpen,
  ].some(Boolean);
  if (!isOpen) return;
  appStore.closeTransientGlobalModals();
  await clock.sleep(TIME_TO_CLOSE);
}
