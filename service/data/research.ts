/*
 * Derives mentors, research projects and small-group courses from one list of topics. Each topic
 * takes its field from its row's place, and projects and courses take their ids from it too, so a
 * row put in the middle shifts everything after it. Projects look up their mentors by place as
 * well, which is why `MENTORS` has to be built before them. All of it is computed once, when the
 * module loads, start dates included.
 */
import { contentUrl } from '../hosts.ts';
import { daysAgo } from './calendar.ts';
import { dice, nth } from './dice.ts';
import { table } from './table.ts';
import { UNIVERSITIES } from './universities.ts';

/** The tabs of both pages: as a direction of courses, and as a category of research projects. */
export const FIELDS = table(
  ['direction', 'category', 'glyph'],
  `
金工金数 | 金融商科 | percent
商业分析 | 数据科学 | target
人工智能 | 理工科研 | microscope
人文社科 | 人文社科 | book-open
`,
).map((row, index) => ({ ...row, id: 1120 + index }));

/**
 * The rows go round the four fields in turn: rows 1, 5, 9 and 13 belong to the first. A new row
 * has to keep that rhythm.
 */
const TOPICS = table(
  ['subject', 'title', 'english', 'tool'],
  `
量化投资 | 量化选股策略的构建与回测 | Building and Testing Stock Selection Strategies | 多因子模型
用户研究 | 电商用户流失的分析与预测 | Predicting Customer Churn in Online Retail | 生存分析
计算机视觉 | 医学影像的自动分割 | Automatic Segmentation of Medical Images | 深度学习
传播研究 | 短视频与青年的新闻习惯 | Short Videos and the News Habits of the Young | 内容分析
金融衍生品 | 期权定价与波动率建模 | Option Pricing and Volatility Models | 随机模拟
运营管理 | 生鲜供应链的需求预测 | Forecasting Demand for Fresh Food | 时间序列
自然语言 | 中文评论的情感识别 | Sentiment in Chinese Reviews | 文本挖掘
教育政策 | 在线课堂中的学习动机 | Motivation in Online Classrooms | 问卷调查
公司金融 | 绿色债券与企业融资成本 | Green Bonds and the Cost of Capital | 计量分析
市场营销 | 优惠券如何改变购买决策 | How Coupons Change What We Buy | 对照实验
机器人 | 移动机器人的路径规划 | Path Planning for Mobile Robots | 强化学习
城市研究 | 老旧社区的公共空间改造 | Renewing Public Space in Old Quarters | 田野访谈
风险管理 | 小微贷款的信用评分 | Credit Scoring for Small Loans | 机器学习
社交网络 | 口碑在社交网络中的扩散 | Word of Mouth in Social Networks | 网络分析
新能源 | 锂电池寿命的预测模型 | Predicting the Life of Lithium Batteries | 数值仿真
社会心理 | 社交媒体与大学生的孤独感 | Social Media and Student Loneliness | 统计建模
`,
).map((row, index) => ({ ...row, field: nth(FIELDS, index) }));

const picture = (glyph: string, id: number) => contentUrl(`subject/750x420/${glyph} ${id}.png`);

/** The mentor and the project of which nothing but the name is known. */
const BARE_MENTOR = 45;
const BARE_PROJECT = 16;

const SURNAMES = [...'顾程闻陆沈韩苏叶江秦温纪宋梁许'];
/**
 * Seven given names against fifteen surnames: as these lengths share no factor, a full name would
 * come back only after 105 mentors. The 16th has the first surname again, but the second given
 * name.
 */
const GIVEN_NAMES = ['远舟', '书宁', '景明', '若衡', '知行', '清和', '嘉树'];

export const MENTORS = Array.from({ length: BARE_MENTOR }, (_, index) => {
  const id = index + 1;
  const name = nth(SURNAMES, index) + nth(GIVEN_NAMES, index);
  // Eight is a multiple of the four fields, so project 9, which goes back to mentor 1, still
  // shares that mentor's field, though not the subject.
  const { subject, tool, field } = nth(TOPICS, index % 8);
  const { between } = dice(`mentor ${id}`);
  const university = nth(UNIVERSITIES, index * 5).name;
  const isBare = id === BARE_MENTOR;
  const career = [
    `${university}研究员，主讲${subject}课程`,
    `发表论文${between(12, 60)}篇，擅长${tool}`,
    `指导本科生科研${between(4, 15)}年`,
  ];
  const portrait = contentUrl(`people/240x240/${name}.png`);
  return { id, name, portrait, university, subject, field, isBare, career: isBare ? [] : career };
});

/**
 * Nine counts for sixteen projects, so project 10 starts from 99 again.
 */
const FIRST_COUNTS = [99, 36, 58, 21, 100, 73, 12, 45, 140];

/** The first eight mentors lead two each. */
export const RESEARCH_PROJECTS = TOPICS.map((topic, index) => {
  const id = index + 1;
  const { title, subject, tool, field } = topic;
  const isBare = id === BARE_PROJECT;
  const question = `本项目围绕“${title}”展开，带你完整地走一遍${subject}领域的研究过程。`;
  // Projects 9 and 13 are full, and 9 is recommended all the same. Project 16 would fall to mentor
  // 8, but a bare one gets no mentor and only the opening sentence as its introduction.
  return {
    ...topic,
    id,
    isBare,
    picture: picture(field.glyph, id),
    mentor: isBare ? undefined : nth(MENTORS, index % 8),
    isFull: id % 4 === 1 && id > 8,
    isRecommended: id <= 5 || id === 9,
    /** Grows with each consultation. */
    asked: nth(FIRST_COUNTS, index),
    introduction: isBare
      ? question
      : [
          question,
          `前三周，你将在导师的带领下精读经典文献，掌握${tool}的基本方法，并确定自己的研究问题。`,
          '随后的五周用于收集数据和动手分析。每周有一次一对一讨论，导师会和你一起检查结果、调整思路。',
          '最后四周完成一篇英文论文，并向导师组答辩。',
          '适合对这个方向感兴趣、每周能投入六小时以上的本科生，不要求科研经历。',
        ].join('\n'),
  };
});

/** Small-group courses. */
export const COURSES = TOPICS.map((topic, index) => {
  // Four courses make a round, one of each direction. Rounds 0 and 1 lie ahead, from 10 days for
  // the first course to 31 for the eighth, as a negative `daysAgo` points forward.
  const round = Math.floor(index / FIELDS.length);
  return {
    ...topic,
    id: index + 1,
    picture: picture(topic.field.glyph, index + 2),
    /** Of each direction the third has no fixed start, and the fourth has begun. */
    startsAt: round === 2 ? undefined : daysAgo(round === 3 ? 12 : -10 - index * 3),
    enrolled: 5 + (index % 7),
    places: 15,
  };
});
