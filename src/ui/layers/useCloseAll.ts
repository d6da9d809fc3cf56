import { useEffect, useEffectEvent } from 'react';
import { events } from '#/core/state/events';
import { CLOSE_GLOBAL_MODAL_EVENT } from '#/core/touchDiagnostics';

/**
 * Runs `hide` when the app clears the screen of everything that lies over the pages. That takes the locks
 * away and runs no callback of a pop-up, so whoever keeps a visible state or a flag lowers it here.
 */
export function useCloseAll(hide: () => void) {
  const onCloseAll = useEffectEvent(hide);
  useEffect(() => events.on(CLOSE_GLOBAL_MODAL_EVENT, () => onCloseAll()), []);
}
