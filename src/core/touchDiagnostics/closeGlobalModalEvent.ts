declare module '#/core/events' {
  interface AppEvents {
    closeGlobalModalOverlays: undefined;
  }
}

/** Tells overlays that manage their own visibility to close. */
export const CLOSE_GLOBAL_MODAL_EVENT = 'closeGlobalModalOverlays';
