/** How far a page is scrolled, in percent. One that needs no scrolling has been read. */
export const readingProgress = (offset: number, content: number, view: number) =>
  content <= view ? 100 : (offset * 100) / (content - view);
