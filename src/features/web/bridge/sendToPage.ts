import { getPushIsOpen } from '#/core/native/getPushIsOpen';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { originOf } from '#/navigation/web/webAddress';
import type { AppToPageMessage, pageMessage } from './pageMessage';

type Post = (text: string, origin?: string) => void;

/**
 * Tells a page something. Which page is on show may change until the phone has answered, so `addressOf` is
 * asked then; an answer goes to the page that asked, whatever is on show.
 */
export async function sendToPage(
  message: AppToPageMessage,
  addressOf: () => string,
  post: Post,
  write: typeof pageMessage,
): Promise<void> {
  const isPushOpen = await getPushIsOpen().catch(() => false);
  const address = addressOf();
  const origin = isOwnPage(address) ? originOf(address) : undefined;
  post(write(message, address, isPushOpen), origin);
}
