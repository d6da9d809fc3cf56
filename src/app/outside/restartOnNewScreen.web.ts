/** A browser's window may have any size: the app stands in a frame there. */
export const restartOnNewScreen = () => {};
