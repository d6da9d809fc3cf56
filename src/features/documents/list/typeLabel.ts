import { idsIn } from '#/filters/frame/chosen';
import { tickLabel } from '#/filters/panels/ticks/ticks';
import type { DocTypeOption } from '../records';

export const TYPE_TITLE = '文档分类';

/** What stands in the place of the type tab's title; "" while nothing is chosen. */
export function typeLabel(types: readonly DocTypeOption[], ids?: string) {
  if (ids === '') return '全部';
  const label = tickLabel(TYPE_TITLE, types, ids);
  return idsIn(ids).length === 1 && label.length > 4 ? `${label.slice(0, 3)}...` : label;
}
