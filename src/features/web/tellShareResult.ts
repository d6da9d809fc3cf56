import type { ShareResult } from '#/navigation/share/ShareParams';
import type { Reply } from './bridge/receiveMessage';

/** Tells the page that asked for a share how it ended. */
export const tellShareResult =
  (reply: Reply): ShareResult =>
  (shareType, shareState) =>
    reply('shareMsg', { shareType, shareState });
