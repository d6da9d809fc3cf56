/*
 * Holds the rules for choosing classes as pure functions over a `ClassChoice`. `ids` always has
 * the classes themselves, also those of a whole group, while `whole` only says which groups are
 * shown as one chip. `tapClass` keeps the two in step, and `isLit` and `classLabel` read them
 * together.
 */
import { holds, idsIn, toggle, without } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import type { FilterOption } from '#/filters/types';

export type MajorClassGroup = { name: string; child?: readonly FilterOption[] | null };
type Groups = readonly MajorClassGroup[];

/** The classes in the order of picking, and the places of the groups whose 不限 is lit. */
export type ClassChoice = { ids: string; whole: readonly number[] };

export const NO_CLASSES: ClassChoice = { ids: '', whole: [] };

/**
 * Ids become strings, the form they have in the joined `ids`.
 */
export const classIds = (group?: MajorClassGroup) =>
  (group?.child ?? []).map(({ id }) => String(id));

const getSelectedAllIndexes = (ids: string, groups: Groups) =>
  groups.flatMap((group, index) => {
    const all = classIds(group);
    // `every` is true for an empty list, so without the check of the length a group with no
    // classes would count as whole.
    return all.length > 0 && all.every((id) => holds(ids, id)) ? [index] : [];
  });

/** A group whose classes are all applied comes back as its 不限. */
export const classChoiceOf = (groups: Groups, ids: string): ClassChoice => ({
  ids,
  whole: getSelectedAllIndexes(ids, groups),
});

/** Without `id` the chip is the group's 不限. */
export const isLit = ({ ids, whole }: ClassChoice, group: number, id?: FilterOption['id']) =>
  id === undefined ? whole.includes(group) : !whole.includes(group) && holds(ids, id);

export function tapClass(
  groups: Groups,
  choice: ClassChoice,
  group: number,
  id?: FilterOption['id'],
): ClassChoice {
  // The group's own classes are split from the rest here, because a tap on 不限 replaces them and
  // leaves other groups alone.
  const all = classIds(groups[group]);
  const wasWhole = choice.whole.includes(group);
  const whole = choice.whole.filter((index) => index !== group);
  const others = without(choice.ids, ...all);
  // In a whole group a tap narrows the choice to that one class: '1,11' with a tap on 11 gives
  // '11', not '1'.
  if (id !== undefined) return { ids: toggle(wasWhole ? others : choice.ids, id), whole };
  if (wasWhole) return { ids: others, whole };
  // The classes are taken out and put back at the end, so none appears twice: from '21' a tap on
  // the group of 1 and 11 gives '21,1,11'.
  return { ids: [...idsIn(others), ...all].join(','), whole: [...whole, group] };
}

/** A whole group counts as one choice. */
export function classLabel(groups: Groups, { ids, whole }: ClassChoice): string {
  // Classes of whole groups are taken off first. '21,1,11' with group 0 whole leaves 21, so the
  // count is 1 + 1 = 2.
  const singles = idsIn(without(ids, ...whole.flatMap((index) => classIds(groups[index]))));
  const count = whole.length + singles.length;
  if (count === 0) return '';
  const [firstWhole] = whole;
  if (firstWhole !== undefined)
    return count === 1 ? (groups[firstWhole]?.name ?? '') : `类别（${count}）`;
  if (count === 1)
    return optionName(
      groups.flatMap(({ child }) => child ?? []),
      ids,
    );
  // Several single classes take the name of the group that holds them all: '11,1' gives 商科（2）,
  // while '1,2' spans two groups and gives 类别（2）.
  const common = groups.find((group) => singles.every((id) => classIds(group).includes(id)));
  return `${common?.name ?? '类别'}（${count}）`;
}
