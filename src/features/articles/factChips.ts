import type { MajorListRow } from '#/cards/programmes/MajorListRow';

/** A programme's group, class and faculty, as far as it has them. */
export const factChips = ({ cname_cate, major_detail_name, cname_schl }: MajorListRow) =>
  [cname_cate, major_detail_name, cname_schl].flatMap((name) => name || []);
