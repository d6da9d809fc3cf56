/*
 * Builds the menu of the personal tab from one text table and keeps track of which red dots a user
 * has already seen. Each row names the list it belongs to, and its marks say whether it needs a
 * login and whether it starts with a dot. Opening an entry adds its id to the caller's set of read
 * dots, which the next request for the menu consults.
 */
import { table } from '../data/table.ts';
import type { Call, Family } from '../family.ts';
import { contentUrl } from '../hosts.ts';
import { readDotsOf } from '../students/readDots.ts';

/** The me tab. Of `clients`, signed clients see the first five; nobody sees `menu`, but its dots count. */
const ENTRIES = table(
  ['list', 'id', 'name', 'url', 'marks'],
  `
icons | 301 | 我的收藏 | collection | login
icons | 302 | 浏览历史 | pathar://browsingHistory | login
icons | 303 | 选校方案 | aipickschool | login red
icons | 306 | 选校规划 | pickschoolplan | login
icons | 304 | 积分商城 | ${process.env.EXPO_PUBLIC_POINTS_HOST}/ |
icons | 305 | 联系客服 | pathar://kefu |
icons | 331 | 排名搜索 | ranksearch | login
icons | 332 | DS项目榜 | topdslist | login
clients | 311 | 申请进度 | calendar | login
clients | 312 | 我的合同 | ${process.env.EXPO_PUBLIC_WEB_HOST}/contract/list | login
clients | 313 | 服务团队 | adviserlist |
clients | 314 | 留学资料 | documents |
clients | 315 | 口语练习 | yasi |
clients | 316 | 费用计算 | costcalculator |
clients | 317 | 背景提升 | enhance |
clients | 318 | 意见反馈 | feedback?type=search |
menu | 321 | 会员等级 | vip | login
menu | 322 | 设置 | setting |
`,
);

/**
 * Picks one list out of the table, in table order. `pos` is counted after the filter, so each list
 * starts at 1. A dot shows only while the row is marked `red` and its id isn't among those read.
 */
function entriesOf(list: string, call: Call) {
  const read = readDotsOf(call);
  return ENTRIES.filter((entry) => entry.list === list).map(({ id, name, url, marks }, pos) => ({
    module_id: Number(id),
    name,
    icon: contentUrl(`dot/icon/${id}.png`),
    url,
    is_show_red: marks.includes('red') && !read.has(Number(id)),
    need_login: Number(marks.includes('login')),
    pos: pos + 1,
  }));
}

export const menu: Family = {
  'v1/user/index_v2': (call) => ({
    menu: entriesOf('menu', call),
    icons: entriesOf('icons', call),
    other: [{ icons: entriesOf('clients', call) }],
    ad: [],
    booth_adviser: null,
  }),

  'v1/readAction': (call) => {
    // Stored as a number because `entriesOf` looks ids up as numbers; a string in the set would
    // never match, and the dot would stay.
    readDotsOf(call).add(Number(call.fields.read_module_id));
    return {};
  },

  /** The dots of the bottom tabs: none. */
  'v1/getOneReadType': () => ({}),
};
