import { EventTypes, PageNames, postClick } from '#/api/analytics';
import { getPushIsOpen } from '#/core/native/getPushIsOpen';
import { systemApp } from '#/core/native/systemApp';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';

const KEY = 'followPushDailyCase';
const READING_TIME = 6000;

const dayOf = (time: number) => formatDate('yyyy-MM-dd', new Date(time));

/**
 * Once a day, offers notifications to a student who has read the updates for a while and gets none. The answer
 * ends the wait: nothing shows on another page.
 */
export function offerNotifications(show: () => void): () => void {
  let isOver = !systemApp.hasNotifications;
  let stopWaiting = () => {};

  const judegePushOpen = async () => {
    const { value } = await appStorage.getItem(KEY);
    if (isOver) return;
    const isOpen = await getPushIsOpen().catch(() => false);
    const wasToday = typeof value === 'number' && dayOf(value) === dayOf(clock.now());
    if (isOver || isOpen || wasToday) return;
    stopWaiting = clock.after(READING_TIME, () => {
      show();
      void postClick(EventTypes.PageEvent, PageNames.Follow, { module_name: '关注引导弹窗' });
      void appStorage.setItem(KEY, clock.now());
    });
  };
  void judegePushOpen();

  return () => {
    isOver = true;
    stopWaiting();
  };
}
