/** A frame that may not overscroll keeps wheel and finger from the page around it. */
export const overscroll = '';
