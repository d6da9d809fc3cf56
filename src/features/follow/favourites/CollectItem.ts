import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';

/** Something followed or collected. `type` is a `CollectionType`, and each counts its ids apart. */
export type CollectItem = { cid: Id; type: number } & Loose<{
  type_name: string;
  title: string;
  logo: string;
  agency_name: string;
  area_name: string;
  /** The QS rank, a report's cases or an article's views. */
  field_num: number | string;
  /** An article's day, or a competition's deadline. */
  field_date: string;
  classify: string;
  other_classify: string;
  description: string;
  /** For types that the app doesn't know by name. */
  url: string;
}>;

export type TypeTab = { type: number; type_name: string };

export const ALL: TypeTab = { type: -1, type_name: '全部' };
