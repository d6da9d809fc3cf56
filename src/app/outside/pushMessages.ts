import { ClickTypes, sendAnylysisData } from '#/api/analytics';
import type { AppStore } from '#/app/AppStore';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { hideCard, showCard } from '#/core/toast/toastCards';
import { linkFields } from './outsideRoutes';
import type { PushMessage, PushPayload } from './PushMessage';

/** A push that comes while the student uses the app. */
export function showMessage(store: AppStore, { title, descript, extra = '' }: PushPayload): void {
  showCard({
    type: 'newsToast',
    text1: title,
    text2: descript,
    props: { time: clock.now() },
    onPress() {
      hideCard();
      void sendAnylysisData({ ...linkFields(extra), button_id: ClickTypes.OpenPushMessage });
      if (extra) void store.routeWhenNavigationReady(extra);
    },
  });
}

/** The message box holds one message; what comes meanwhile is dropped. */
export function pushMessage(store: AppStore, message: Partial<PushMessage>): void {
  if (store.message.show) return;
  store.message = { ...store.message, ...message, show: true };
  stores.popupSchedulerStore.show('message-box', {
    id: 'message-box',
    scope: { type: 'global' },
    dedupeKey: 'message-box',
    payload: { message: { ...store.message } },
    canShow: () => store.initialized === 'complete' && store.message.show,
    onDismiss(reason) {
      // Replaced by a newer message, which is to be shown.
      if (reason !== 'replaced') store.setMessageVisible(false);
    },
  });
}
