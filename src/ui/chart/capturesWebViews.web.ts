/** A sandboxed frame comes out blank. */
export const capturesWebViews = false;
