import { isTyping } from '#/core/device/isTyping';
import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';

/** True while anything lies over the screens or the student types: timed prompts wait until it is false. */
export const isPopupDisplayBlocked = (store = stores.popupSchedulerStore): boolean =>
  globals.SHOW_MODAL || store.isBlocked || store.activePopup !== null || isTyping();
