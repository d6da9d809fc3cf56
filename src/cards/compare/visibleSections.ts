/*
 * Decides which rows of the comparison table are drawn and under which section. The fixed rows
 * come in as `rows` and are tested against the columns, while the rows for application times are
 * built from the intakes. Each row's `field` is the key under which a cell finds its value in a
 * column, and this links both kinds.
 */
import type { ComponentType } from 'react';
import { isSet } from '#/core/values/isSet';
import type { Intake, PkItem } from './records';

export type CellProps = { column: PkItem; row: CompareRow };

export type CompareRow = {
  label: string;
  field: string;
  /** Plain text without it. */
  cell?: 'tagged' | 'location' | 'rank' | 'language' | 'timeline' | ComponentType<CellProps>;
  /** Belongs to consulting, so not every student sees it. */
  isFee?: boolean;
  /** The label has a question mark. */
  hasTip?: boolean;
  badge?: { text: string; isEarly: boolean };
};

export type CompareRows = Record<'basics' | 'costs' | 'requirements', readonly CompareRow[]>;

export type Section = { id: number; title: string; rows: readonly CompareRow[] };

/** With these every table begins. */
export const BASIC_ROWS: readonly CompareRow[] = [
  { label: '所属学校', field: 'univ_name' },
  { label: '地理位置', field: 'location', cell: 'location' },
  { label: '学校排名', field: 'rank', cell: 'rank' },
  { label: '专业方向', field: 'class_name' },
  { label: '项目时长', field: 'edu_years' },
  { label: '入学时间', field: 'in_month' },
];

export const COST_ROWS: readonly CompareRow[] = [
  { label: '申请费', field: 'apply_fee', isFee: true },
  { label: '学费', field: 'edu_fee', cell: 'tagged', isFee: true },
  { label: '住宿费', field: 'room_fee' },
  { label: '生活费', field: 'living_fee' },
];

/**
 * Year 2026, '秋' and the label '提前批' give "2026秋季入学" with a badge. `ahead` may be 0 or '0' for a
 * badge that isn't early; a missing one counts as early.
 */
const intakeRow = ({ year, enroll_time, ahead_label, ahead, value = '' }: Intake): CompareRow => ({
  label: `${year ?? ''}${enroll_time ?? ''}季入学`,
  field: value,
  cell: 'timeline',
  badge: ahead_label ? { text: ahead_label, isEarly: String(ahead) !== '0' } : undefined,
});

/** The rows that some column fills, in their sections. Only the first section stands without rows. */
export function visibleSections(
  rows: CompareRows,
  columns: readonly PkItem[],
  showsFees: boolean,
  intakes: readonly Intake[] = [],
): Section[] {
  // Without columns there is nothing to compare yet, so rows stay, except fees that are hidden.
  // Otherwise one column with a value is enough.
  const isDrawn = ({ field, isFee }: CompareRow) =>
    (showsFees || !isFee) &&
    (columns.length === 0 || columns.some((column) => isSet(column[field])));
  // Ids are given before the filter, so a section keeps its id when one above it drops out. Intake
  // rows skip `isDrawn`.
  return [
    { id: 0, title: '基本信息', rows: rows.basics.filter(isDrawn) },
    { id: 1, title: '留学费用', rows: rows.costs.filter(isDrawn) },
    { id: 2, title: '申请要求', rows: rows.requirements.filter(isDrawn) },
    { id: 3, title: '申请时间', rows: intakes.map(intakeRow) },
  ].filter(({ id, rows }) => id === 0 || rows.length > 0);
}
