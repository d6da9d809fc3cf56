import { table } from './table.ts';

/** The contribution from which each level begins, V0 first. */
export const THRESHOLDS = [0, 1, 30_000, 50_000, 100_000, 500_000];

/** The id of the level that a contribution reaches: 1 is V0. */
export const levelAt = (contribute: number) =>
  THRESHOLDS.filter((threshold) => threshold <= contribute).length;

/** `grades` says what a right is at each level, from the first that has it. */
export const RIGHTS = table(
  ['name', 'glyph', 'grades', 'about'],
  `
签到积分 | coins | 每日5分 每日5分 每日5分 每日5分 每日5分 每日5分 | 每天签到都有积分，可在积分商城兑换资料与礼品。
资料畅读 | book-open | 全部电子书 全部电子书 全部电子书 全部电子书 全部电子书 全部电子书 | 资料库里的电子书可以整本阅读，进度自动保存。
生日礼包 | gift | 50积分 100积分 200积分 300积分 500积分 | 生日当月送上一份积分礼包。
商城折扣 | percent | 9.5折 9折 8.5折 8折 | 在积分商城的会员专场享受折扣。
文书点评 | file-text | 每年1次 每年2次 每年4次 | 资深文书导师逐段点评你的个人陈述。
模拟面试 | mic | 每年1次 每年3次 | 与目标专业的学长学姐一对一模拟面试。
专属顾问 | crown | 一对一 | 一位顾问全程跟进你的申请。
`,
).map(({ grades, ...right }, index) => {
  const steps = grades.split(' ');
  const requiredLevel = THRESHOLDS.length - steps.length + 1;
  const desc = THRESHOLDS.map(
    (_, at) => [at + 1, steps[at + 1 - requiredLevel] ?? `V${requiredLevel - 1}解锁`] as const,
  );
  return { ...right, page: index + 1, requiredLevel, desc: Object.fromEntries(desc) };
});
