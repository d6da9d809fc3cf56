import type { HandbookDetail } from './records';

/** What a share says of a book, wherever it leads. */
export const bookShare = (book?: HandbookDetail | null) => ({
  shareTitle: book?.name_hb ?? '',
  shareText: book?.intro ?? '',
  shareIcon: book?.cover_hb ?? '',
});
