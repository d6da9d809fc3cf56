import type { MajorClassGroup } from '#/api/appConfig';
import { holds, idsIn } from '#/filters/frame/chosen';
import {
  type ChosenClass,
  type ClassFields,
  confirm,
  start,
  tap,
} from '#/filters/panels/majors/classes';

export type ClassChoice = ClassFields & { cate_name: string };

export const NO_CHOICE: ClassChoice = { major_first_cate: '', major_cate_ids: '', cate_name: '' };

export const hasChoice = ({ major_first_cate, major_cate_ids }: ClassFields) =>
  major_first_cate !== '' || major_cate_ids !== '';

export const isMarked = ({ major_first_cate, major_cate_ids }: ClassFields, { id }: ChosenClass) =>
  holds(major_first_cate, id) || holds(major_cate_ids, id);

/** A chip of the history acts as its chip in the panel does. */
export function withChipTapped(
  choice: ClassFields,
  chip: ChosenClass,
  groups: readonly MajorClassGroup[],
): ClassChoice {
  const what =
    chip.type === 'major_first_cate'
      ? { group: { ...chip, children: chip.children ?? [] } }
      : { group: { id: chip.parent_id, name: '', children: [] }, child: chip };
  return confirm(tap(start(choice), what).state, groups);
}

/** What the filter's title reads in place of 筛选. */
export function titleOf({ cate_name }: ClassChoice) {
  if (cate_name.includes('（')) return cate_name.replace('类别', '筛选');
  return cate_name.length > 4 ? `${cate_name.slice(0, 3)}...` : cate_name;
}

/** The classes of which other universities' programmes are asked for: a whole group stands for all of its own. */
export function similarClasses(choice: ClassFields, groups: readonly MajorClassGroup[]) {
  const ofGroups = idsIn(choice.major_first_cate).flatMap(
    (chosen) => groups.find(({ id }) => String(id) === chosen)?.children.map(({ id }) => id) ?? [],
  );
  return [...ofGroups, ...idsIn(choice.major_cate_ids)].join(',');
}
