/*
 * Builds the message categories and the notices for three of them, once, when the module loads.
 * Fixed texts and the programmes' latest updates go through `notices`, which turns an entry's
 * place in its list into its id and its time, so moving an entry changes both. `NOTICES` gathers
 * the lists by category type; 7 has a category but no list, so looking it up there gives
 * undefined.
 */
import { contentUrl, pageUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { PROGRAMMES, type Programme } from './programmes.ts';
import { UPDATE_FIELDS, updatesOf } from './programmeUpdates.ts';
import { table } from './table.ts';

/**
 * A type also begins its notices' ids: 5 gives 5000, 5001 and so on. A list of more than 1,000
 * would run into the ids of type 6.
 */
const SYSTEM = 5;
const ACTIVITIES = 2;
export const COLLEGE_NEWS = 7;
export const REWARDS = 6;

export const MESSAGE_CATEGORIES = [
  { type: SYSTEM, name: '系统通知' },
  { type: ACTIVITIES, name: '活动消息' },
  { type: COLLEGE_NEWS, name: '院校动态' },
  { type: REWARDS, name: '奖励消息' },
].map((category) => ({ ...category, icon: contentUrl(`msg/icon/${category.type}.png`) }));

const NOW = Date.now();
/**
 * Index 0 lies 3,671 seconds before the module loaded, and each further one about 19 hours 22
 * minutes earlier still.
 */
export const timeOf = (index: number) =>
  beijingTime(NOW - (index * 19 + 1) * 3_671_000).slice(0, 16);

export const nameOf = ({ university, cname }: Programme) => `${university.name}${cname}`;

/** Where a student reads of them. */
export const REWARDS_PAGE = `notifyMsg?type=${REWARDS}&name=奖励消息`;

type Words = { title: string; text: string; url?: string };

/** Newest first. Without `url` there is nothing to open; an empty one is a link that got lost. */
const notices = (type: number, list: Words[]) =>
  list.map(({ title, text, url }, index) => ({
    id_notice: type * 1000 + index,
    time_notice: timeOf(index),
    title_notice: title,
    content_notice: text,
    url_notice: url ?? '',
    msg_type: url === undefined ? 1 : 2,
  }));

/**
 * Programmes 1, 9, 17 and so on add their latest update, and `flatMap` drops those without one.
 * With the cap of 39 the list holds 45 at most.
 */
const system = notices(SYSTEM, [
  {
    title: '申请季选校提醒',
    text: '新一轮申请已经开放，看看目标院校今年的专业和录取要求有哪些变化。',
    url: 'univ?id=1',
  },
  {
    title: '你的奖励已到账',
    text: '签到和任务获得的积分已经发放，可在积分商城兑换资料和礼品。',
    url: REWARDS_PAGE,
  },
  {
    title: '系统维护通知',
    text: '本周日凌晨 2:00 至 4:00 进行系统维护，期间选校报告和口语评分可能暂时无法使用。已保存的内容不受影响，给你带来不便，敬请谅解。',
  },
  {
    title: '新的录取案例',
    text: '又有学长学姐拿到了录取，看看他们的背景和申请经验。',
    url: 'pathar://case?id=1',
  },
  { title: '认识 Orvane留学', text: '我们是谁，能为你的申请做些什么。', url: pageUrl('about') },
  { title: '讲座回放已下线', text: '上一季的申请讲座回放已经下线，新的场次即将公布。', url: '' },
  ...PROGRAMMES.filter(({ id }) => id % 8 === 1)
    .flatMap((programme) =>
      updatesOf(programme)
        .slice(0, 1)
        .map(({ field }) => ({
          title: '专业信息更新',
          text: `${nameOf(programme)}更新了${UPDATE_FIELDS[field]}，请及时查看。`,
          url: `major?id=${programme.id}`,
        })),
    )
    .slice(0, 39),
]);

const events = table(
  ['title', 'line', 'text', 'url'],
  `
名校申请公开课 | 顾问老师在线答疑 | 从定校到文书，一次讲清申请季的每个关键节点。 | article?id=1
雅思口语打卡营 | 每天十分钟 | 跟着当季题库练习，获得逐句点评和评分。 | yasi
选校报告体验周 | 冲刺匹配保底 | 填写本科背景，马上获得属于你的选校方案。 | aipickschool
秋季留学展 | 招生官面对面 | 三十所院校的招生官来到现场，解答你的问题。 | univ?id=1
暑期科研招募 | 名校导师带队 | 八周完成一个课题，为申请积累研究经历。 | univ?id=2`,
);
const activities = notices(ACTIVITIES, events).map((notice, index) => ({
  ...notice,
  msg_img: contentUrl(`masthead/670x290/${notice.title_notice} ${events[index]?.line}.png`),
  is_expire: index === 1 || index > 3,
}));

const DEEDS = ['每日签到', '完善个人资料', '分享录取案例', '完成口语练习'];
/**
 * Deeds and points both repeat after four, so the daily sign-in brings 5 points each time and
 * speaking practice 20.
 */
const rewards = notices(
  REWARDS,
  Array.from({ length: 24 }, (_, index) => ({
    title: `获得 ${5 * ((index % 4) + 1)} 积分`,
    text: `${DEEDS[index % 4]}的奖励已经到账，可在积分商城兑换资料和礼品。`,
    url: pageUrl('mission'),
  })),
);

export const NOTICES: Record<number, typeof system> = {
  [SYSTEM]: system,
  [ACTIVITIES]: activities,
  [REWARDS]: rewards,
};
