import { holds, idsIn, toggle } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import type { FilterOption } from '#/filters/types';

/** Ticked ids, joined by ",". "" stands for 不限; nothing means that the student hasn't chosen yet. */
export type Ids = string | null | undefined;

export const idOf = ({ key, id }: FilterOption) => String(key ?? id);

/** Ids that no option has are dropped. */
export const inListOrder = (options: readonly FilterOption[], ids: Ids) =>
  options
    .map(idOf)
    .filter((id) => holds(ids, id))
    .join(',');

/** All chips are as good as none. */
export function tapChip(options: readonly FilterOption[], ids: Ids, chip: FilterOption) {
  const next = inListOrder(options, toggle(ids, idOf(chip)));
  return idsIn(next).length === options.length ? '' : next;
}

/** What stands in the place of a filter's title: the one option's name, "地区(2)", or nothing. */
export function tickLabel(title: string, options: readonly FilterOption[], ids: Ids) {
  const { length } = idsIn(ids);
  return length > 1 ? `${title}(${length})` : optionName(options, ids);
}

/** The same for lists that tell a confirmed 不限 from no choice yet. */
export const appliedLabel = (title: string, options: readonly FilterOption[], ids: Ids) =>
  ids === '' ? '不限' : tickLabel(title, options, ids);

/** As that, counting only ids that the options have. */
export const knownLabel = (title: string, options: readonly FilterOption[], ids: Ids) =>
  appliedLabel(title, options, ids && (inListOrder(options, ids) || null));

export function rankLabel(name: string, ranges: readonly FilterOption[], ids: string) {
  const { length } = idsIn(ids);
  if (length === 0) return name;
  return length === 1 ? `${name} ${optionName(ranges, ids)}` : `${name}(${length})`;
}
