import type { Id } from '#/api/catalogue/Id';
import type { FollowedSchool } from '#/api/records/home';
import { CollectionType } from '#/ui/detail/CollectionType';

/** What the school list can give up. */
export type FollowedId = {
  id: Id;
  type: typeof CollectionType.海外院校 | typeof CollectionType.专业;
};

/** A school goes with its programmes; a school whose last programme goes stays. */
export function withoutItem(schools: FollowedSchool[], { id, type }: FollowedId): FollowedSchool[] {
  const isOther = (one: { id: Id }) => String(one.id) !== String(id);
  if (type === CollectionType.海外院校) return schools.filter(isOther);
  return schools.map((school) => ({ ...school, majors: school.majors?.filter(isOther) }));
}
