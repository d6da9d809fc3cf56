import { COST_ROWS, type CompareRows } from '#/cards/compare/visibleSections';

export const ROWS: CompareRows = {
  basics: [
    { label: '所属学校', field: 'univ_name' },
    { label: '地理位置', field: 'location', cell: 'location' },
    { label: '学校排名', field: 'rank', cell: 'rank' },
    { label: '专业方向', field: 'class_name' },
    { label: '项目时长', field: 'edu_years' },
    { label: '入学时间', field: 'in_month' },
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

export const RANK_ORDER = ['qs', 'usnews', 'us_tag', 'qs_tag', 'times'] as const;
