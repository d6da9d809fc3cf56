/*
 * Gathers the majors named by the study classes into one list and gives each the directions that
 * suit it. NEAR holds these by name, and `directionsNear` turns the names into the objects of
 * DIRECTIONS, which are shared, not copied.
 */
import { DIRECTIONS, type Direction, STUDY_CLASSES, type StudyClass } from './directions.ts';
import { table } from './table.ts';

/**
 * The id is the class's id times 100 plus the place in that class. 英语 stands under both 社科 and 教育:
 * the first stays, with id 402, and 303 is dropped without renumbering.
 */
export type HomeMajor = {
  id: number;
  name: string;
  faculty: string;
  /**
   * Missing for 运动训练 alone.
   */
  studyClass?: StudyClass;
  /** What its graduates go on with, also in other classes: the closest first. */
  near: Direction[];
};

const NEAR = table(
  ['major', 'directions'],
  `
金融学 | 金融 金融科技 经济 会计 商业分析
会计学 | 会计 金融 金融科技 商业分析 管理
国际经济与贸易 | 经济 金融 供应链 管理 国际关系
工商管理 | 管理 市场营销 人力资源 创业创新 供应链 商业分析
市场营销 | 市场营销 管理 商业分析 创业创新 传媒
计算机科学与技术 | 计算机 人工智能 软件工程 数据科学 信息系统 电子电气
软件工程 | 软件工程 计算机 人工智能 数据科学 信息系统 电子电气
电子信息工程 | 电子电气 计算机 人工智能 软件工程 数据科学
机械工程 | 机械 材料 能源 电子电气 生物工程
土木工程 | 土木 建筑 能源 环境科学 材料
新闻学 | 传媒 文化研究 市场营销 社会学 国际关系
英语 | 翻译 语言学 英语教学 文化研究 传媒
社会学 | 社会学 公共政策 心理学 文化研究 国际关系
汉语言文学 | 语言学 文化研究 传媒 翻译 教育学
数学与应用数学 | 数学 统计 数据科学 金融科技
统计学 | 统计 数据科学 数学 商业分析 金融科技
化学 | 化学 材料 环境科学 能源 生物
生物科学 | 生物 生物工程 环境科学 化学
物理学 | 物理 材料 电子电气 能源 数学
法学 | 国际商法 金融法 知识产权
知识产权 | 知识产权 国际商法 金融法
教育学 | 教育学 教育技术 英语教学 心理学
学前教育 | 教育学 心理学 教育技术 英语教学
临床医学 | 公共卫生 药学 生物工程
药学 | 药学 公共卫生 生物 化学
预防医学 | 公共卫生 药学 生物
护理学 | 公共卫生 药学 心理学
视觉传达设计 | 设计 艺术管理 文化研究 传媒
环境设计 | 设计 建筑 艺术管理 文化研究
产品设计 | 设计 艺术管理 文化研究 创业创新
运动训练 | 教育学 心理学 管理 市场营销
`,
);

/**
 * Keeps the order of NEAR. A major without a row gets an empty list, and a name that no direction
 * bears is left out silently.
 */
function directionsNear(homeMajor: string) {
  const names = NEAR.find(({ major }) => major === homeMajor)?.directions.split(' ') ?? [];
  return names.flatMap((name) => DIRECTIONS.filter((direction) => direction.name === name));
}

/** What students study at home, each once. Nobody has sorted the last one into a class. */
export const HOME_MAJORS: HomeMajor[] = [
  ...STUDY_CLASSES.flatMap((studyClass) =>
    studyClass.homeMajors.map((name, index) => ({
      id: studyClass.id * 100 + index + 1,
      name,
      faculty: studyClass.school,
      studyClass,
      near: directionsNear(name),
    })),
  ).filter(({ name }, index, all) => all.findIndex((one) => one.name === name) === index),
  { id: 9_901, name: '运动训练', faculty: '体育学院', near: directionsNear('运动训练') },
];
