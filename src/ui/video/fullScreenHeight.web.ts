/** A window can't be turned, so every video gets all of it. */
export const fullScreenHeight = (_isVertical: boolean) => window.innerHeight;
