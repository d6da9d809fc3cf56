import type { MajorListRow } from './MajorListRow';

export const classNames = ({ major_detail_names }: MajorListRow) =>
  (major_detail_names ?? '').split(',').filter(Boolean);
