/*
 * Makes up 104 internships once, when the module loads. The position picks the company, whose
 * `field` leads to its row in JOBS and to the directions of the study class of that name. Dice
 * seeded with the id supply city, grades, months and most dates. A few posts lack a logo, a way to
 * apply or a fixed length, by the ids in the constants above the list.
 */
import { contentUrl } from '../hosts.ts';
import { daysAgo, seasonOf } from './calendar.ts';
import { dice, nth } from './dice.ts';
import { type Direction, STUDY_CLASSES } from './directions.ts';
import { table } from './table.ts';

type Option = { id: number; name: string };

export type Internship = {
  id: number;
  /** 1: a company's own post, applied for online. 2: a referral by mail, for signed clients. */
  way: 1 | 2;
  title: string;
  company: string;
  /** Empty where the company has sent none. */
  logo: string;
  companyTypes: Option[];
  about: string[];
  city: Option;
  /** The years in which its students entered their university. */
  grades: number[];
  directions: Direction[];
  /** The deadline of a company's post, the day on which a referral was posted. */
  time: number;
  /** 0: as long as the student likes. */
  months: number;
  project: string;
  duties: string[];
  demands: string[];
  howToApply: string;
};

const numbered = (names: string): Option[] =>
  names.split(' ').map((name, index) => ({ id: index + 1, name }));

/**
 * A company's types are one text that is searched with `includes`, so no type's name may be part
 * of another's.
 */
export const COMPANY_TYPES = numbered('500强 上市公司 外企 国企 互联网 金融机构 初创公司');
export const CITIES = numbered('北京 上海 深圳 广州 杭州 成都 香港 远程');
/**
 * Oldest first: a season of 2027 gives 2023 to 2026. A post takes a run of one to four of them.
 */
export const GRADES = [4, 3, 2, 1].map((years) => seasonOf(Date.now()) - years);

const COMPANIES = table(
  ['name', 'types', 'field', 'trade'],
  `
澄川证券 | 上市公司 金融机构 | 商科 | 证券研究与投资银行业务
星枢科技 | 互联网 上市公司 | 工科 | 云计算与智能推荐
望舒传媒 | 上市公司 | 社科 | 纪录片制作与品牌传播
禾木生物 | 初创公司 | 理科 | 生物信息与新药研发
远屿咨询 | 外企 | 商科 | 消费行业的战略咨询
岚峰能源 | 500强 国企 | 工科 | 储能系统与智能电网
青砚律师事务所 | 外企 | 法学 | 跨境并购与知识产权
知微数据 | 互联网 初创公司 | 理科 | 数据分析与风险建模
屿光消费品集团 | 500强 外企 | 商科 | 日用消费品的研发与零售
启棠教育 | 互联网 | 教育 | 在线课程与教育研究
墨桥设计 | 初创公司 | 艺术 | 品牌视觉与产品体验设计
`,
);

const JOBS = table(
  ['field', 'titles', 'work', 'skill'],
  `
商科 | 行业研究 商业分析 财务分析 | 整理行业与公司数据，维护分析模型 | 熟悉财务报表，能熟练使用电子表格
工科 | 算法 后端开发 测试开发 | 参与核心模块的设计、开发与测试 | 掌握至少一门编程语言，基础扎实
社科 | 内容策划 用户研究 品牌公关 | 参与选题、访谈与稿件撰写 | 文字功底好，对社会议题保持好奇
理科 | 数据分析 研发 量化研究 | 清洗实验与业务数据，验证研究假设 | 有统计学基础，做过数据分析项目
法学 | 法务 合规 | 检索法规与案例，协助起草合同 | 法律基础扎实，能阅读英文合同
教育 | 课程研发 教学运营 | 参与课程设计，跟踪学员的学习效果 | 热爱教育，有助教或支教经历者优先
艺术 | 视觉设计 交互设计 | 参与从概念到交付的设计全过程 | 熟练使用设计软件，请附作品集
`,
);

/** The posts that lack something, and the one that its company has taken back. */
const WITHOUT_LOGO = 5;
const OPEN_ENDED = 4;
const WITHOUT_WAY = 7;
export const WITHDRAWN_POST = 9;

/** Odd ids are companies' posts, even ones referrals. */
export const INTERNSHIPS = Array.from({ length: 104 }, (_, index): Internship => {
  const id = index + 1;
  const way = id % 2 === 1 ? 1 : 2;
  const { between, pick } = dice(`internship ${id}`);
  const { name, types, field, trade } = nth(COMPANIES, index);
  const job = JOBS.find((one) => one.field === field) ?? nth(JOBS, 0);
  // `field` must name a study class: an empty list here makes `nth` throw while the module loads.
  const suited = STUDY_CLASSES.find((one) => one.name === field)?.directions ?? [];
  // Counts the passes through the eleven companies, so that a company's title changes: post 13
  // (index 12) is 星枢科技 in round 1 and gets 后端开发. In `title`, a further 0, 1 or 2 keeps the three
  // companies of 商科 apart within a round.
  const round = Math.floor(index / COMPANIES.length);
  // Post 9 and posts 89 to 104 get a day 9 to 30 days back.
  const isPast = id === WITHDRAWN_POST || id > 88;
  const howToApply =
    way === 1
      ? `https://jobs.example.com/post/${id}`
      : `请将简历发送至 intern${id}@example.com，邮件标题：姓名-学校-可实习时长`;
  // Draws follow the order of the fields below, so a draw added in between changes the later
  // values of each post.
  return {
    id,
    way,
    title: `${nth(job.titles.split(' '), round + Math.floor((index % COMPANIES.length) / 4))}实习生`,
    company: name,
    logo: id === WITHOUT_LOGO ? '' : contentUrl(`brand/200x200/${name}.png`),
    companyTypes: COMPANY_TYPES.filter((type) => types.includes(type.name)),
    about: [
      `${name}专注于${trade}，在多个城市设有团队。`,
      '公司为每位实习生安排一位带教老师，实习结束后可开具中英文实习证明。',
    ],
    city: id === 1 ? nth(CITIES, 1) : pick(CITIES),
    grades: GRADES.slice(between(0, 1), between(2, 4)),
    directions: [...new Set([nth(suited, round), nth(suited, round + 1)])],
    time: daysAgo(isPast ? between(9, 30) : way === 1 ? -between(2, 45) : Math.floor(id / 15)),
    months: id === OPEN_ENDED ? 0 : between(2, 6),
    project:
      id % 3 === 0 ? '' : `${name}实习生计划面向在校学生，包含一周的入职培训和一次结业答辩。`,
    duties: [job.work, '跟进项目进度，按周整理工作纪要', '完成一个独立课题，并向团队汇报'],
    demands: id % 13 === 0 ? [] : ['本科及以上在读，每周到岗四天', job.skill, '做事细致，善于沟通'],
    howToApply: id === WITHOUT_WAY ? '' : howToApply,
  };
});
