import type { MajorClassGroup } from '#/api/appConfig';
import type { Id } from '#/api/catalogue/Id';
import { isAmerican } from '#/api/regions';
import { idsIn } from '#/filters/frame/chosen';
import { ClassOption } from '#/filters/listFilterTables';
import type { ColumnsChoice } from '#/filters/panels/ticks/TwoColumns';
import { tickLabel } from '#/filters/panels/ticks/ticks';

/** The filters that are several ids, joined by ",". */
export type TickField =
  'sub_area_name' | 'bmajortype' | 'gpa' | 'city' | 'province_id' | 'college_rank';

/** What a list is filtered by, and where its panels open again. Each type of list uses its own fields. */
export type Filters = Partial<Record<TickField, string>> & {
  area_id?: Id;
  rankIndex?: number;
  rank_type?: Id;
  rank_params?: string;
  /** Null for all groups. */
  majorIndex?: number | null;
  majorString?: string;
  major_first_cate?: number;
  major_small_id?: string | null;
  scrollY?: number;
  articleType?: number;
  order?: Id;
};

/** What a panel hands over. Without a label its title shows again. */
export type Choice = { filters: Filters; label: string; dropsOthers?: boolean };

/** The American ranking is the second, and holds until another is chosen. */
export const areaChoice = (area_id: Id, label: string): Choice => ({
  filters: { area_id, rankIndex: isAmerican(area_id) ? 1 : 0 },
  label,
  dropsOthers: true,
});

/** A group without classes stands for all of it: programmes and cases name the group, reports its classes. */
export function classChoice(
  groups: readonly MajorClassGroup[],
  { index, ids, offset }: Omit<ColumnsChoice, 'isReset'>,
): Choice {
  const group = index === null ? undefined : groups[index];
  const word = ClassOption.at(index ?? -1) ?? '';
  const classes = groups.flatMap(({ children }) => children ?? []);
  return {
    filters: {
      majorIndex: index,
      majorString: ids,
      scrollY: offset,
      major_first_cate: group?.id,
      major_small_id: ids || (group?.children?.map(({ id }) => id).join() ?? null),
    },
    label: idsIn(ids).length > 0 ? tickLabel(word, classes, ids) : group ? word : '',
  };
}

export type Category = { id: number; name: string };

/** No category, or the chosen one again, means all. */
export const categoryChoice = ({ articleType }: Filters, category?: Category): Choice =>
  category && category.id !== articleType
    ? { filters: { articleType: category.id }, label: category.name }
    : { filters: { articleType: undefined }, label: '' };
