import { IS_IOS } from '#/core/device/platform';
import { openMeiqia } from '#/core/native/openMeiqia';
import { clock } from '#/core/time/clock';

/** Opens the chat over a page. On iPhones one that is still loading would go on over it. */
export async function openChat(
  from: string,
  message?: string,
  stopLoading?: () => void,
): Promise<void> {
  if (IS_IOS && stopLoading) clock.after(100, stopLoading);
  await openMeiqia(from, message);
}
