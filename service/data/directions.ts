import { table } from './table.ts';

/** A class of subjects: 商科, 工科 … */
export type StudyClass = {
  id: number;
  name: string;
  /** The department that teaches it. */
  school: string;
  degree: string;
  /** The degree as most universities write it, and as American ones do. */
  edegree: string;
  usDegree: string;
  /** What its students did before. */
  homeMajors: string[];
  directions: Direction[];
};

export type Direction = {
  id: number;
  name: string;
  /** What its programmes are called, without the degree. */
  cname: string;
  ename: string;
  studyClass: StudyClass;
};

/** The four main classes come first: some filters offer no others. The app knows their ids. */
const CLASSES = table(
  ['id', 'name', 'school', 'degree', 'edegree', 'usDegree', 'homeMajors'],
  `
6 | 商科 | 商学院 | 理学硕士 | MSc | Master of Science | 金融学 会计学 国际经济与贸易 工商管理 市场营销
1 | 工科 | 工程学院 | 理学硕士 | MSc | Master of Science | 计算机科学与技术 软件工程 电子信息工程 机械工程 土木工程
4 | 社科 | 社会科学学院 | 文学硕士 | MA | Master of Arts | 新闻学 英语 社会学 汉语言文学
5 | 理科 | 理学院 | 理学硕士 | MSc | Master of Science | 数学与应用数学 统计学 化学 生物科学 物理学
2 | 法学 | 法学院 | 法学硕士 | LLM | Master of Laws | 法学 知识产权
3 | 教育 | 教育学院 | 文学硕士 | MA | Master of Arts | 教育学 学前教育 英语
7 | 医学 | 医学与健康学院 | 理学硕士 | MSc | Master of Science | 临床医学 药学 预防医学 护理学
8 | 艺术 | 艺术与设计学院 | 艺术硕士 | MA | Master of Fine Arts | 视觉传达设计 环境设计 产品设计
`,
);

/** Each with the two names of its programmes. */
const DIRECTION_ROWS = table(
  ['className', 'name', 'cname', 'ename'],
  `
商科 | 金融 | 金融学 | Finance
商科 | 会计 | 会计与金融 | Accounting and Finance
商科 | 商业分析 | 商业分析 | Business Analytics
商科 | 管理 | 管理学 | Management
商科 | 市场营销 | 市场营销 | Marketing
商科 | 经济 | 经济学 | Economics
商科 | 金融科技 | 金融科技 | Financial Technology
商科 | 人力资源 | 人力资源管理 | Human Resource Management
商科 | 供应链 | 供应链与物流管理 | Supply Chain and Logistics
商科 | 创业创新 | 创业与创新管理 | Entrepreneurship and Innovation
商科 | 信息系统 | 管理信息系统 | Information Systems
工科 | 计算机 | 计算机科学 | Computer Science
工科 | 人工智能 | 人工智能 | Artificial Intelligence
工科 | 电子电气 | 电子与电气工程 | Electrical and Electronic Engineering
工科 | 机械 | 机械工程 | Mechanical Engineering
工科 | 土木 | 土木工程 | Civil Engineering
工科 | 材料 | 材料科学与工程 | Materials Science and Engineering
工科 | 生物工程 | 生物医学工程 | Biomedical Engineering
工科 | 软件工程 | 软件工程 | Software Engineering
工科 | 能源 | 可持续能源 | Sustainable Energy
工科 | 建筑 | 建筑学 | Architecture
社科 | 传媒 | 媒体与传播 | Media and Communication
社科 | 社会学 | 社会学 | Sociology
社科 | 公共政策 | 公共政策 | Public Policy
社科 | 国际关系 | 国际关系 | International Relations
社科 | 翻译 | 翻译与口译 | Translation and Interpreting
社科 | 语言学 | 应用语言学 | Applied Linguistics
社科 | 心理学 | 心理学 | Psychology
社科 | 文化研究 | 文化与创意产业 | Cultural and Creative Industries
理科 | 数据科学 | 数据科学 | Data Science
理科 | 统计 | 统计学 | Statistics
理科 | 数学 | 应用数学 | Applied Mathematics
理科 | 生物 | 生物科学 | Biological Sciences
理科 | 化学 | 化学 | Chemistry
理科 | 物理 | 物理学 | Physics
理科 | 环境科学 | 环境科学 | Environmental Science
法学 | 国际商法 | 国际商法 | International Business Law
法学 | 知识产权 | 知识产权法 | Intellectual Property Law
法学 | 金融法 | 公司与金融法 | Corporate and Financial Law
教育 | 教育学 | 教育学 | Education
教育 | 英语教学 | 对外英语教学 | English Language Teaching
教育 | 教育技术 | 教育科技 | Educational Technology
医学 | 公共卫生 | 公共卫生 | Public Health
医学 | 药学 | 药物科学 | Pharmaceutical Science
艺术 | 设计 | 交互设计 | Interaction Design
艺术 | 艺术管理 | 艺术管理 | Arts Management
`,
);

export const STUDY_CLASSES: StudyClass[] = CLASSES.map((row, index) => {
  const studyClass: StudyClass = {
    ...row,
    id: Number(row.id),
    homeMajors: row.homeMajors.split(' '),
    directions: [],
  };
  studyClass.directions = DIRECTION_ROWS.filter(({ className }) => className === row.name).map(
    ({ name, cname, ename }, position) => ({
      id: (index + 1) * 100 + position + 1,
      name,
      cname,
      ename,
      studyClass,
    }),
  );
  return studyClass;
});

export const DIRECTIONS = STUDY_CLASSES.flatMap(({ directions }) => directions);

/** Its programmes judge applicants by their own designs too. */
export const needsPortfolio = ({ name, studyClass }: Direction) =>
  name === '建筑' || studyClass.name === '艺术';

/** Those who study it need mathematics. */
export const isQuantitative = ({ studyClass }: Direction) =>
  ['工科', '理科', '商科'].includes(studyClass.name);
