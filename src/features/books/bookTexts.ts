/*
 * Words a book's page count, readers and reading progress for display.
 */
import type { HandbookItem } from './records';

export const countsText = ({ pages, reading }: HandbookItem) =>
  `${pages ?? 0}页 | ${reading ?? 0}人查看`;

export function readShareText({ pages, max_reading_page }: HandbookItem) {
  const furthest = Number(max_reading_page ?? 0);
  const all = Number(pages);
  // Page 30 of 120 gives 已读25%.
  return furthest === all ? '已读完' : `已读${Math.round((furthest * 100) / (all || 1))}%`;
}
