import { runInAction } from 'mobx';
import type { AppStore } from '#/app/AppStore';
import { MeiqiaModule } from '#/core/native/modules';
import { clock } from '#/core/time/clock';

/** The chat needs a moment before it counts a message that has just come. */
const CHAT_DELAY = 3000;

export async function getMQUnreadMessages(store: AppStore, delayed: boolean): Promise<void> {
  if (delayed) await clock.sleep(CHAT_DELAY);
  const unread = await MeiqiaModule.getUnreadMessages().catch(() => 0);
  runInAction(() => {
    store.unReadMessageNum = Number(unread) || 0;
  });
}

/** The chat may listen only after the privacy consent, and once is enough. */
export function initPrivacyDependentServices(store: AppStore): void {
  if (store.privacyDependentServicesInited) return;
  store.privacyDependentServicesInited = true;
  try {
    MeiqiaModule.ListenMeiqiaMsg();
  } catch {
    // Without the chat everything else must still start.
  }
  void store.getMQUnreadMessages();
}
