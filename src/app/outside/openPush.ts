/*
 * Opens the page that belongs to a tapped push, chosen by its type. The launch is marked and the
 * notice reported first; then an address goes through the store's routing, while other pages wait
 * for the navigator themselves. Types without a page end early.
 */
import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { AppStore } from '#/app/AppStore';
import { openMeiqia } from '#/core/native/openMeiqia';
import { clock } from '#/core/time/clock';
import { openTab } from '#/navigation/openTab';
import { RootNavigation } from '#/navigation/RootNavigation';
import { waitForNavigator } from './outsideRoutes';
import type { PushPayload } from './PushMessage';

/** The server only notes that the notice was read: a slow answer must not hold the student up. */
const NOTICE_WAIT = 3000;

/** Opens what a tapped notification is about. */
export async function openPush(
  store: AppStore,
  channel: string,
  { type, extra, id_notice }: PushPayload,
): Promise<void> {
  const route = extra?.trim() ?? '';
  store.bootSplashDiagnostics.markPushLaunch(channel, {
    notification_type: type ?? 'unknown',
    has_notice_id: Boolean(id_notice),
    has_route: route !== '',
  });
  if (id_notice) await clock.within(NOTICE_WAIT, api.unReadAppMsgNo({ id_notice }), null);

  if (type === 'IM' || type === 'MATE' || type === 'ORDER') return;
  if (type === 'HTML') {
    if (route) await openPushRoute(store, route);
    return;
  }
  if (!(await waitForNavigator())) return;
  if (type === 'TEXT') RootNavigation.navigate('notifyMsg', { type: 6, name: '奖励消息' });
  else if (type === 'CHAT') await openMeiqia('通过个推消息打开');
  else openTab('me');
}

async function openPushRoute(store: AppStore, route: string) {
  // Must be set before the routing call, which recognises a push by comparing its address with
  // this field. Otherwise the address would open without waiting for the launch records, and
  // without a click record.
  runInAction(() => {
    store.pendingPushUrl = route;
  });
  await store.routeWhenNavigationReady(route);
}
