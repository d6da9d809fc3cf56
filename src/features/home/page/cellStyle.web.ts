/** Nothing in a card moves what is around it. Told so, the browser lays out less while the list grows. */
export const cellStyle = { contain: 'content' };
