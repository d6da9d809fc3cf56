import { useMemo } from 'react';
import type { CellOptions } from '#/cards/compare/TableLook';
import {
  BASIC_ROWS,
  COST_ROWS,
  type CompareRows,
  visibleSections,
} from '#/cards/compare/visibleSections';
import { colors } from '#/ui/theme';
import { useIsWhite } from '../useIsWhite';
import type { PlanPage } from './PlanPage';
import { ScoreCell } from './ScoreCell';

const ROWS: CompareRows = {
  basics: [
    ...BASIC_ROWS,
    { label: '项目类别', field: 'is_stem', hasTip: true },
    { label: '项目规模', field: 'class_size' },
    { label: '平均成绩', field: 'avg_gpa', hasTip: true },
    { label: '平均G', field: 'avg_g', hasTip: true },
    { label: '国际学生', field: 'per_inter' },
    { label: '男女比例', field: 'per_sex' },
    { label: '就业比例', field: 'per_work' },
    { label: '平均起薪', field: 'salary' },
    { label: '专业特色', field: 'special' },
  ],
  costs: COST_ROWS,
  requirements: [
    { label: '学位等级', field: 'bachelor_limit' },
    { label: 'GPA', field: 'gpa', cell: 'tagged' },
    { label: '雅思', field: 'ielts', cell: ScoreCell },
    { label: '托福', field: 'toefl', cell: ScoreCell },
    { label: 'PTE', field: 'PTE', cell: ScoreCell },
    { label: '六级', field: 'CET6', cell: ScoreCell },
    { label: 'GRE', field: 'GRE', cell: ScoreCell },
    { label: 'GMAT', field: 'GMAT', cell: ScoreCell },
    { label: '面试类型', field: 'include_interview' },
  ],
};

/** By the label of their row. */
export const TIPS: Record<string, { title: string; desc: string }> = {
  项目类别: {
    title: 'STEM项目',
    desc: 'STEM是科学(Science)，技术(Technology)，工程(Engineering)，数学(Mathematics)四门学科英文首字母的缩写。\n\nSTEM专业的毕业生可以申请额外24个月的opt延期，也就是说他们将拥有总共36个月的opt时间用来找工作并申请h1b工作签证。',
  },
  平均成绩: { title: '平均成绩', desc: '平均录取的GPA分数' },
  平均G: { title: '平均G', desc: '平均录取GRE or GMAT的分数' },
};

export const CELLS: CellOptions = {
  rankOrder: ['usnews', 'us_tag', 'qs', 'qs_tag', 'times'],
  tagColors: { color: colors.brand, backgroundColor: '#F1F6FF' },
};

/** Columns and sections of a plan's table, on the screen and on the poster. For observers. */
export function usePlanTable({ comparison }: PlanPage) {
  const showsFees = useIsWhite();
  return useMemo(() => {
    const { columns, intakes } = comparison;
    return { columns, sections: visibleSections(ROWS, columns, showsFees, intakes) };
  }, [comparison, showsFees]);
}
