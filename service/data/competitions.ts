/*
 * Makes up 52 competitions once, when the module loads. Subject, cup, level, state and team size
 * follow from the position in the list, while dice seeded with the id shift the days a little.
 * Days are counted from today and turned into Beijing times by `inDays`. Competitions 2, 3 and 4
 * are special cases, named by the constants above the list.
 */
import { contentUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { daysAgo } from './calendar.ts';
import { dice, nth } from './dice.ts';
import { table } from './table.ts';

type Option = { id: number; name: string };

export type Competition = {
  id: number;
  name: string;
  logo: string;
  /** Its main class first. */
  classes: Option[];
  subClass?: Option;
  level: Option;
  /** 1 alone, 2 with fellow students, 3 with students of any university. */
  team: number;
  /** 1 about to open, 2 open, 3 closed. */
  status: 1 | 2 | 3;
  opensAt: number;
  closesAt: number;
  startsAt?: number;
  endsAt?: number;
  needsWork: boolean;
  isRecommended: boolean;
  about: string;
  demands: string;
};

/**
 * Ids count up from `first`: the subclasses start at 61, so 机器人, the third, is 63.
 */
const numbered = (names: string, first = 1): Option[] =>
  names.split(' ').map((name, index) => ({ id: first + index, name }));

export const RACE_LEVELS = numbered('国际级 国家级 省级 校级');

const SUB_CLASSES = numbered('程序设计 人工智能 机器人 电子信息 机械制造 土木建筑', 61);

/**
 * Only 工程技术, id 6, has subclasses; the others carry an empty list.
 */
export const RACE_CLASSES = numbered('商业财经 创新创业 数学建模 语言文化 艺术设计 工程技术').map(
  (one) => ({ ...one, sub: one.id === 6 ? SUB_CLASSES : [] }),
);

const SUBJECTS = table(
  ['name', 'className', 'subClass', 'task'],
  `
商业案例分析大赛 | 商业财经 | | 为一家企业的真实难题提出解决方案
程序设计挑战赛 | 工程技术 | 程序设计 | 在限定时间内用程序解决一组算法问题
数学建模邀请赛 | 数学建模 | | 为一个现实问题建立模型并写成论文
英语演讲比赛 | 语言文化 | | 就给定话题发表演讲并回答评委提问
人工智能应用大赛 | 工程技术 | 人工智能 | 用公开数据训练模型，解决一个行业问题
创新创业大赛 | 创新创业 | | 把一个想法写成商业计划并现场路演
视觉设计大赛 | 艺术设计 | | 围绕年度主题完成一组原创设计
机器人对抗赛 | 工程技术 | 机器人 | 设计并制作一台能自主完成任务的机器人
电子设计竞赛 | 工程技术 | 电子信息 | 按赛题完成电路的设计、制作与调试
机械创新设计赛 | 工程技术 | 机械制造 | 设计一件改善日常生活的机械装置
结构设计竞赛 | 工程技术 | 土木建筑 | 用给定材料制作承重最大的结构模型
`,
);

const CUPS = ['启航杯', '北辰杯', '青禾杯', '远望杯', '知行杯'];
/**
 * In step with RACE_LEVELS, as one `rank` picks from both: 国际 goes with 国际级, 校园 with 校级.
 */
const REACH = ['国际', '全国', '省际', '校园'];

/** Days until registration opens and closes, by its state. */
const WINDOWS = { 1: [4, 30], 2: [-20, 9], 3: [-70, -30] } as const;

/** An hour of Beijing's clock, so many days from today. */
const inDays = (days: number, hour: string) =>
  Date.parse(`${beijingTime(daysAgo(-days)).slice(0, 10)}T${hour}+08:00`);

const STARTS_BEFORE_DEADLINE = 2;
const SHORT = 3;
const CLOSES_TODAY = 4;

export const COMPETITIONS = Array.from({ length: 52 }, (_, index): Competition => {
  const id = index + 1;
  const { between } = dice(`competition ${id}`);
  const subject = nth(SUBJECTS, index);
  const cup = nth(CUPS, index);
  // The levels shift by one more after every eight competitions: index 7 gives 8 % 4 = 0, 国际级, and
  // index 8 gives 10 % 4 = 2, 省级.
  const rank = (index + 1 + Math.floor(index / 8)) % RACE_LEVELS.length;
  const name = `“${cup}”${nth(REACH, rank)}大学生${subject.name}`;
  const status = nth([2, 2, 1, 2, 3] as const, index);
  const team = 1 + ((index + 1) % 3);
  const opens = WINDOWS[status][0] + between(0, 9);
  // The random part can't push a competition out of its state: an open one opened 11 to 20 days
  // ago and closes in 9 to 23 days. Number 4 is an open one too, and closes today at 23:59.
  const closes = id === CLOSES_TODAY ? 0 : WINDOWS[status][1] + between(0, 14);
  const starts = closes + (id === STARTS_BEFORE_DEADLINE ? -3 : 7);
  // These are the objects of RACE_CLASSES themselves, so the Set below can drop a repeat:
  // competition 17 is 创新创业 already and would get it again as its second class.
  const main = RACE_CLASSES.filter((one) => one.name === subject.className);
  const task = `参赛者需要${subject.task}。`;
  return {
    id,
    name,
    logo: contentUrl(`prize/240x240/${cup}.png`),
    classes: [...new Set(id % 4 === 1 ? [...main, nth(RACE_CLASSES, 1)] : main)],
    subClass: SUB_CLASSES.find((one) => one.name === subject.subClass),
    level: nth(RACE_LEVELS, rank),
    team,
    status,
    opensAt: inDays(opens, '09:00'),
    closesAt: inDays(closes, '23:59'),
    ...(id !== SHORT && {
      startsAt: inDays(starts, '09:00'),
      endsAt: inDays(starts + 21, '18:00'),
    }),
    needsWork: id % 6 === 1,
    isRecommended: id % 5 === 1,
    about:
      id === SHORT
        ? task
        : [
            `${name}每年举办一届，面向所有在校大学生。${task}`,
            '比赛分为初赛、复赛和决赛三轮。初赛在线上进行，评委从完整性、创新性和可行性三个方面打分；复赛增加答辩环节；决赛在线下举行，由高校教师和行业专家共同评审。',
            '比赛设一、二、三等奖和优秀奖，获奖者将得到中英文证书。备赛的过程和成果，都可以写进留学申请的简历与文书。',
          ].join('\n\n'),
    demands: [
      `1. 全日制在校学生，${nth(['以个人身份参赛', '同校三至五人组队', '三至五人组队，可以跨校'], team - 1)}。`,
      ...(id === SHORT
        ? []
        : [
            '2. 每人只能报名一次，报名截止后不能更换队员。',
            '3. 参赛作品必须是原创，且没有在其他比赛中获过奖。',
            '4. 请在截止日期前通过官网提交报名表和学生证明。',
            '5. 每队可以邀请一位指导老师，老师不能代替学生完成作品。',
            '6. 引用他人的数据、代码或图片时须注明出处，一经发现抄袭即取消资格。',
            '7. 进入决赛的选手须本人到场，交通和住宿费用自理。',
            '8. 报名不收取费用，赛程如有调整，以官网通知为准。',
          ]),
    ].join('\n'),
  };
});
