/**
 * Properties for a box that shows only while a field has the focus. In browsers a press would take the focus
 * first, and the box would be gone before the press ends.
 */
export const keepsFocus: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
