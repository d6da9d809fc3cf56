/*
 * Turns a string of chosen job ids into a title: one job's name, or a group's name with the count.
 */
import type { PositionGroup } from '#/api/appConfig';
import { idsIn } from '#/filters/frame/chosen';

/** What the title of the filter reads. */
export function employmentName(
  position_subtypes: string,
  groups: readonly PositionGroup[],
): string {
  const chosen = idsIn(position_subtypes);
  const namesIn = ({ children }: PositionGroup) =>
    children.filter(({ id }) => chosen.includes(String(id))).map((job) => job.name_subtype);
  if (chosen.length < 2) return groups.flatMap(namesIn)[0] ?? '';
  // A group lends its name when it holds all the chosen ids; otherwise 就业 stands in.
  const only = groups.find((group) => namesIn(group).length === chosen.length);
  return `${only?.name_cate ?? '就业'}（${chosen.length}）`;
}
