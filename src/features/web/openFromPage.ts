import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { isDetailPage } from '#/navigation/pageInfo';
import type { PageToAppMessage } from './bridge/PageToAppMessage';

/** Pages write a missing address as a word, too. */
const isAddress = (url: string) => !['', 'tabs', 'undefined'].includes(url);

/**
 * Opens an address for a page. The form after the registration ends so as well: then the student's state is
 * asked for anew, and without an address the form closes.
 */
export function openFromPage(
  { url: given, isReplace, giftBag }: PageToAppMessage,
  close: () => void,
) {
  const url = given ?? '';
  const isFormDone = giftBag === 'giftBag';
  if (isFormDone) {
    const { appStore, userStore } = stores;
    void userStore.updateUserIntegral();
    void userStore.afterLoginAction(isDetailPage(url));
    void appStore.getSearchInfo(true);
    events.emit('eventEmitter', { type: 'squarerefresh' });
  }
  if (isAddress(url)) newRouteTo(url, isReplace !== true);
  else if (isFormDone) close();
}
