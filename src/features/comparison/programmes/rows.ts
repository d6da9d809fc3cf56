/*
 * Row tables for comparing programmes: each entry pairs a label with the record field it reads,
 * and some name a special cell renderer. The basics extend a shared list with three more rows,
 * while the costs reuse theirs unchanged.
 */
import { BASIC_ROWS, COST_ROWS, type CompareRows } from '#/cards/compare/visibleSections';

export const ROWS: CompareRows = {
  basics: [
    ...BASIC_ROWS,
    { label: '专业特色', field: 'special' },
    { label: '就业方向', field: 'career' },
    { label: '岗位分布', field: 'job_title' },
  ],
  costs: COST_ROWS,
  requirements: [
    { label: '学位等级', field: 'bachelor_limit' },
    { label: 'GPA', field: 'gpa', cell: 'tagged' },
    { label: '雅思', field: 'ielts', cell: 'language' },
    { label: '托福', field: 'toefl', cell: 'language' },
    { label: '托福（新版）', field: 'toefl_new', cell: 'language' },
    { label: 'PTE', field: 'PTE', cell: 'language' },
    { label: '六级', field: 'CET6', cell: 'language' },
    { label: 'GRE', field: 'GRE', cell: 'language' },
    { label: 'GMAT', field: 'GMAT', cell: 'language' },
    { label: '面试类型', field: 'include_interview' },
  ],
};

/**
 * `as const` keeps the literal names and their order in the type.
 */
export const RANK_ORDER = ['qs', 'usnews', 'us_tag', 'qs_tag', 'times'] as const;
