import { type Family, forUser, Refusal } from '../family.ts';
import { perUser } from '../users.ts';

type Switch = { id: number; name: string; open: 0 | 1; children?: Switch[] };

const KINDS: Record<string, [string, string[]][]> = {
  选校动态: [
    ['关注院校更新', ['排名变化', '录取案例', '申请时间提醒']],
    ['关注专业更新', ['学费变化', '语言要求变化']],
    ['每周选校推荐', []],
  ],
  服务通知: [
    ['申请进度', []],
    ['顾问消息', []],
    ['雅思口语点评', ['练习评分', '模考报告']],
  ],
  活动福利: [
    ['积分与礼品', []],
    ['讲座与直播', []],
  ],
};

/** Groups of switches, all on; each switch has a number. */
function allOn() {
  let id = 0;
  const turnedOn = (name: string): Switch => {
    id += 1;
    return { id, name, open: 1 };
  };
  return Object.entries(KINDS).map(([name, kinds]) => ({
    name,
    children: kinds.map(([kind, parts]) => ({ ...turnedOn(kind), children: parts.map(turnedOn) })),
  }));
}

const settingsOf = perUser(allOn);

export const messages: Family = {
  'notice/msgSetting/index': forUser(({ user }) => settingsOf(user)),

  /** A kind takes its parts along. */
  'notice/msgSetting/edit': forUser(({ user, fields: { cate_id, action } }) => {
    const kinds = settingsOf(user).flatMap(({ children }) => children);
    const found = kinds
      .flatMap((kind): Switch[] => [kind, ...kind.children])
      .find(({ id }) => id === Number(cate_id));
    if (!found) return new Refusal('该消息类型不存在');
    const open = action === 'open' ? 1 : 0;
    for (const one of [found, ...(found.children ?? [])]) one.open = open;
    return {};
  }),

  'app/msg/newMsgNumAfterLastEnter': forUser(({ user }) => ({ new_msg_num: unreadOf(user).count })),
  'app/msg/recordMsgCenterEnter': forUser(({ user }) => {
    unreadOf(user).count = 0;
    return {};
  }),
  'ielts/index/unreadMessageCount': () => ({ count: 0 }),
  'ielts/index/mockExamUnreadMessageCount': () => ({ count: 0 }),
};

const unreadOf = perUser(() => ({ count: 3 }));
