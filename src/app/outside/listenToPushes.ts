/*
 * Subscribes to the phone's push events and sends each to one of two ends: a tap opens its page, a
 * plain delivery shows a card. Both share the last tapped payload, by which Android recognises a
 * delivery that only repeats a tap.
 */
import type { AppStore } from '#/app/AppStore';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import { onNativeEvent } from '#/core/native/nativeEvents';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { openTab } from '#/navigation/openTab';
import { openPush } from './openPush';
import { waitForNavigator } from './outsideRoutes';
import { readPush } from './readPush';
import { readRecord } from './readRecord';

/** Androids also deliver a tapped notification as a message, which must not show once more. */
const TAP_ECHO = 5000;

export function listenToPushes(store: AppStore): void {
  let tapped = { payload: '', at: 0 };

  const updateBadge = () => {
    stores.userStore.updateNewBadge().catch(() => {});
  };

  function showPush(payload: unknown) {
    // After a tap at 10,000 ms, the same payload counts as an echo until 14,999 ms and as a new
    // message from 15,000 ms.
    const isEcho = payload === tapped.payload && clock.now() - tapped.at < TAP_ECHO;
    if (IS_ANDROID && (store.appState !== 'active' || isEcho)) return;
    store.showMessage(readPush(payload));
  }

  async function handleTap(channel: string, payload: unknown) {
    updateBadge();
    // Noted before anything is awaited, so that an echo is recognised even while the page is still
    // opening.
    if (IS_ANDROID && typeof payload === 'string') tapped = { payload, at: clock.now() };
    try {
      await openPush(store, channel, readPush(payload));
    } catch {
      if (await waitForNavigator()) openTab('me');
    }
  }

  onNativeEvent('receiveRemoteNotification', (event) => {
    const notification = readRecord(event);
    // An iPhone nests both fields in userInfo; Android has them at the top.
    const { payload, offLine } = IS_IOS ? readRecord(notification.userInfo) : notification;
    if (notification.type === 'notificationClicked') {
      void handleTap('receiveRemoteNotification', payload);
    } else if (notification.type === 'payload') {
      updateBadge();
      // Sent while the phone was offline, so it lies in the notification centre already.
      if (offLine !== 'YES') showPush(payload);
    }
  });

  if (!IS_IOS) return;
  onNativeEvent('clickRemoteNotification', (event) => {
    const notification = readRecord(event);
    void handleTap('clickRemoteNotification', notification.payload || notification);
  });
}
