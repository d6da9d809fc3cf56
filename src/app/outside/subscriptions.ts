import { Image } from 'expo-image';
import { runInAction } from 'mobx';
import { AppState } from 'react-native';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';
import { IS_IOS } from '#/core/device/platform';
import { GetuiModule, RNIOSExportJsToReact } from '#/core/native/modules';
import { onNativeEvent } from '#/core/native/nativeEvents';
import { platformModule } from '#/core/native/platformModules';
import { systemApp } from '#/core/native/systemApp';
import { clock } from '#/core/time/clock';
import { unwrapAppLink } from '#/navigation/appLinks';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { followDeepLink } from './followDeepLink';
import { listenToPushes } from './listenToPushes';
import { readRecord } from './readRecord';
import { recordAppState } from './recordAppState';
import { restartOnNewScreen } from './restartOnNewScreen';

/** The launch's own question comes too early for some iPhones. */
const DEVICE_INFO_DELAY = 3000;
/** One share to Xiaohongshu may be confirmed several times. */
const SHARE_ECHO = 500;

const SHORTCUTS: Record<string, string> = {
  search: 'searchv2',
  report: 'report',
  course: 'enhance',
};

/** Everything that reaches the app from outside, for as long as it runs. */
export function subscriptions(store: AppStore): void {
  AppState.addEventListener('memoryWarning', () => freeMemory(store));
  restartOnNewScreen();
  recordAppState(store);
  listenForDeviceIds(store);
  listenToBridge(store);
  listenToPushes(store);

  // What happened before was kept for this moment.
  attempt(() => GetuiModule.markPushBridgeReady());
  attempt(() => RNIOSExportJsToReact.markBridgeReady());
}

function attempt(call: () => void) {
  try {
    call();
  } catch {}
}

function freeMemory(store: AppStore) {
  store.openHiddenWebview('');
  Image.clearMemoryCache().catch(() => {});
}

function listenForDeviceIds(store: AppStore) {
  onNativeEvent('oaidReady', (payload) => {
    const { oaid, vaid, aaid } = readRecord(payload);
    if (!oaid) return;
    store.setOaid({ oaid: String(oaid), vaid: String(vaid ?? ''), aaid: String(aaid ?? '') });
    void reportDy(true);
  });
  if (IS_IOS) clock.after(DEVICE_INFO_DELAY, store.readIosDeviceInfo);
}

function listenToBridge(store: AppStore) {
  const openLink = (link: unknown) => {
    if (typeof link === 'string' && link) void store.routeWhenNavigationReady(link);
  };
  onNativeEvent('shortcut', (name) => openLink(SHORTCUTS[String(name)]));
  onNativeEvent('chat', () => countChatMessage(store));
  onNativeEvent('pathar', openLink);
  onNativeEvent('ulink', openLink);
  onNativeEvent('xhsshare', () => confirmShare(store));
  onNativeEvent('deeplink', (link) => followDeepLink(store, link));
  if (platformModule('RNIOSExportJsToReact')) return;
  // Expo Go starts the app with an address of its own.
  systemApp.onLink((link) => unwrapAppLink(link) && openLink(link));
}

function countChatMessage(store: AppStore) {
  const time = new Date(clock.now()).toString();
  store.pushMessage({ type: 'CHAT', title: `来自客服的消息-${time}` });
  runInAction(() => {
    store.chatMessageNum += 1;
  });
  void store.getMQUnreadMessages();
}

function confirmShare(store: AppStore) {
  if (store.shareDebounce) return;
  const cancel = clock.after(SHARE_ECHO, () => {
    runInAction(() => {
      store.shareDebounce = null;
    });
    void store.shareSuccess(store.pageInfo, ShareChannel.xiaohongshu);
  });
  runInAction(() => {
    store.shareDebounce = cancel;
  });
}
