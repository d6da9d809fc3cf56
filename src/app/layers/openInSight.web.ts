import { newRouteTo } from '#/navigation/newRouteTo';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { webAddress } from '#/navigation/web/webAddress';

/**
 * In a browser the pages of others can only show the student what to do. After a long wait for the address it may
 * forbid a new tab. Answers whether the page is in sight; the service's own do their work unseen.
 */
export function openInSight(url: string): boolean {
  if (!webAddress(url) || isOwnPage(url)) return false;
  const tab = window.open(url);
  if (tab) tab.opener = null;
  else newRouteTo(url);
  return true;
}
