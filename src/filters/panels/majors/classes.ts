/*
 * Keeps chosen classes as two strings of ids, one for whole classes and one for sub-classes, next
 * to a list of the tapped items. `change` applies a tap and `tap` adds the fields to count. At the
 * end `confirm` gives the strings with a title, or `pick` gives numbers with names.
 */
import type { MajorClassGroup } from '#/api/appConfig';
import { idsIn, toggle, without } from '#/filters/frame/chosen';
import type { ListFilterQuery } from '#/filters/types';

/** Whole classes, whose 不限 is on, and single sub-classes. */
export type ClassFields = { major_first_cate: string; major_cate_ids: string };

type SubClass = MajorClassGroup['children'][number];

/** What was tapped while the panel was open. */
export type ChosenClass =
  | (MajorClassGroup & { type: 'major_first_cate' })
  | (SubClass & { type: 'major_cate_ids'; parent_id: MajorClassGroup['id'] });

export type Classes = ClassFields & { chosen: readonly ChosenClass[] };
/** A sub-class, or the whole class. */
export type ClassTap = { group: MajorClassGroup; child?: SubClass } | 'reset';

/**
 * A missing field becomes an empty string and a number becomes text. It also leaves `chosen` out,
 * so that the list is not sent with a count.
 */
export const fieldsOf = ({ major_first_cate, major_cate_ids }: ListFilterQuery): ClassFields => ({
  major_first_cate: String(major_first_cate ?? ''),
  major_cate_ids: String(major_cate_ids ?? ''),
});

/**
 * `chosen` is empty even if the query brings ids, as it lists taps only.
 */
export const start = (query: ListFilterQuery): Classes => ({ ...fieldsOf(query), chosen: [] });

export function tap(state: Classes, what: ClassTap): { state: Classes; count: ClassFields } {
  const next = change(state, what);
  return { state: next, count: fieldsOf(next) };
}

function change(state: Classes, what: ClassTap): Classes {
  if (what === 'reset') return start({});
  const { group, child } = what;
  const { major_first_cate, major_cate_ids } = state;
  // A class and its own sub-classes replace each other. If class 5 has 51 and 52, tapping 51 takes
  // out 5 and toggles 51; tapping 不限 toggles 5 and takes out 51 and 52. The 0 for any class goes
  // in both cases, or it would stay beside a real choice.
  const fields = child
    ? {
        major_first_cate: without(major_first_cate, group.id),
        major_cate_ids: without(toggle(major_cate_ids, child.id), 0),
      }
    : {
        major_first_cate: toggle(major_first_cate, group.id),
        major_cate_ids: without(major_cate_ids, 0, ...group.children.map(({ id }) => id)),
      };
  const item: ChosenClass = child
    ? { ...child, type: 'major_cate_ids', parent_id: group.id }
    : { ...group, type: 'major_first_cate' };
  // The type is compared too, since a class and a sub-class may have the same id. Taking the item
  // out first keeps it from being listed twice.
  const others = state.chosen.filter((one) => one.type !== item.type || one.id !== item.id);
  // `type` is also the name of the field to look in. The filter drops an item that was just
  // switched off, and those that the tap replaced.
  return {
    ...fields,
    chosen: [...others, item].filter(({ type, id }) => idsIn(fields[type]).includes(String(id))),
  };
}

/** What the title of the filter reads. */
function nameOf(state: ClassFields, groups: readonly MajorClassGroup[]): string {
  const classes = idsIn(state.major_first_cate);
  const children = idsIn(state.major_cate_ids);
  const count = classes.length + children.length;
  const namesIn = (group: MajorClassGroup) =>
    group.children.filter(({ id }) => children.includes(String(id))).map(({ name }) => name);

  if (count === 0) return '';
  if (count === 1) {
    // An id that is in none of the groups leaves the title empty.
    const whole = groups.find(({ id }) => classes.includes(String(id)));
    return whole?.name ?? groups.flatMap(namesIn)[0] ?? '';
  }
  // Two sub-classes of one class read as its name with（2）. A whole class adds to `count` but not
  // to `namesIn`, so a mix reads 类别（2）.
  const only = groups.find((group) => namesIn(group).length === count);
  return `${only?.name ?? '类别'}（${count}）`;
}

export const confirm = (state: ClassFields, groups: readonly MajorClassGroup[]) => ({
  ...fieldsOf(state),
  cate_name: nameOf(state, groups),
  classY: 0,
});

/** For forms, which send numbers, and 0 for any class. */
export function pick(
  { major_first_cate, major_cate_ids }: ClassFields,
  groups: readonly MajorClassGroup[],
) {
  // No ids give `[0]` and no names. An id that is not in the groups keeps its number but adds no
  // name, so the two lists can differ in length.
  const ids = idsIn(major_cate_ids);
  const children = groups.flatMap((group) => group.children);
  return {
    major_first_cate,
    major_cate_ids: ids.length > 0 ? ids.map(Number) : [0],
    major_cate_names: ids.flatMap((chosen) =>
      children.filter(({ id }) => String(id) === chosen).map(({ name }) => name),
    ),
  };
}
