/*
 * Derives a programme's courses from one shared table of 16 rows. `coursesOf` drops some electives
 * by chance, then puts the programme's direction into names and summaries and draws credits and
 * mode. The dice are seeded with the programme's id, so the same programme gets the same courses
 * at each call.
 */
import { dice, nth } from './dice.ts';
import type { Programme } from './programmes.ts';

export type Course = {
  code: string;
  cname: string;
  ename: string;
  type: string;
  credits: number;
  term: string;
  mode: string;
  /** The pathways that it belongs to; none: all of them. */
  pathways: string[];
  summary: string;
};

/**
 * TABLE points here by position, 0 to 2, so a new order would move courses to other pathways.
 */
export const PATHWAYS = [
  { cname: '数据分析方向', ename: 'Data Analytics' },
  { cname: '行业实践方向', ename: 'Professional Practice' },
  { cname: '学术研究方向', ename: 'Academic Research' },
];

/** "@" stands for the programme's subject. Type, both names, the pathway's place, what it is about. */
const TABLE: [string, string, string, number | null, string][] = [
  ['核心课程', '@基础', 'Foundations of @', null, '梳理@的核心概念与分析框架'],
  ['核心课程', '@研究方法', 'Research Methods in @', null, '学习提出问题、收集证据和检验结论'],
  ['核心课程', '@前沿专题', 'Current Issues in @', null, '研读近五年的重要论文与行业报告'],
  ['核心课程', '职业伦理与社会责任', 'Ethics and Responsibility', null, '讨论真实情境中的两难抉择'],
  ['核心课程', '定量分析', 'Quantitative Analysis', null, '掌握统计推断与回归分析'],
  ['分支课程', '数据可视化', 'Data Visualisation', 0, '用图表讲清数据背后的问题'],
  ['分支课程', '机器学习应用', 'Applied Machine Learning', 0, '用Python完成从建模到评估的全过程'],
  ['分支课程', '项目管理', 'Project Management', 1, '在预算和期限内带领团队交付成果'],
  ['分支课程', '@案例研讨', 'Case Studies in @', 1, '每周与从业者复盘一个真实案例'],
  ['分支课程', '高级@理论', 'Advanced Theory of @', 2, '为攻读博士打下理论基础'],
  ['选修课程', '数据库与云计算', 'Databases and Cloud Computing', 0, '学习存储和查询大规模数据'],
  ['选修课程', '谈判与沟通', 'Negotiation and Communication', 1, '通过模拟谈判练习表达与倾听'],
  ['选修课程', '创新与创业', 'Innovation and Enterprise', 1, '把一个想法做成可以路演的方案'],
  ['选修课程', '学术写作', 'Academic Writing', 2, '完成一篇可以投稿的文献综述'],
  ['选修课程', '可持续发展', 'Sustainability', null, '理解气候与资源问题对@的影响'],
  ['毕业项目', '@毕业论文', 'Dissertation in @', null, '在导师指导下独立完成一项研究'],
];

/** A few programmes publish pathways only, or nothing. */
export function coursesOf({ id, direction }: Programme): Course[] {
  // Programmes 40, 80, 120 and so on have no courses, so callers must cope with an empty list.
  if (id % 40 === 0) return [];
  const { percent, pick } = dice(`courses ${id}`);
  // Computer Science gives COMP7001, COMP7004, COMP7007: `index` counts the courses left after the
  // filter, so dropped ones leave no gap.
  const letters = direction.ename.slice(0, 4).toUpperCase();
  // Programme 1 keeps all 16 rows; others lose up to five electives. The filter makes its draws
  // before `map` starts, so one more draw in it would change the credits and modes that follow.
  return TABLE.filter(([type]) => id === 1 || type !== '选修课程' || percent(60)).map(
    ([type, cname, ename, pathway, about], index) => ({
      code: `${letters}${7_001 + index * 3}`,
      cname: cname.replace('@', direction.name),
      ename: ename.replace('@', direction.ename),
      type,
      credits: type === '毕业项目' ? 60 : pick([10, 15, 20]),
      term: type === '毕业项目' ? '夏季学期' : type === '核心课程' ? '秋季学期' : '春季学期',
      mode: pick(['面授', '面授', '线上线下结合']),
      pathways: pathway === null ? [] : [nth(PATHWAYS, pathway).cname],
      summary: about.replace('@', direction.name),
    }),
  );
}
