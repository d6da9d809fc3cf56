/** Phones send no click after a drag. */
export const dropDragClick = () => {};
