declare module '#/core/state/events' {
  interface AppEvents {
    closeGlobalModalOverlays: undefined;
  }
}

/** Tells overlays that manage their own visibility to close. */
export const CLOSE_GLOBAL_MODAL_EVENT = 'closeGlobalModalOverlays';
