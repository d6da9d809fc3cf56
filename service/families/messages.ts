/*
 * Serves the message centre: categories with their unread dots, the lists of notices and college
 * news, marking as read, and the notification switches. One set of unread ids per user covers all
 * categories, and lists, dots and read actions work through it. The number of new messages since
 * the last visit is a separate counter, so reading a message doesn't lower it. Switches are kept
 * per user too and are changed in place.
 */
import {
  COLLEGE_NEWS,
  MESSAGE_CATEGORIES,
  NOTICES,
  REWARDS,
  REWARDS_PAGE,
} from '../data/messages.ts';
import { type Family, forUser, Refusal } from '../family.ts';
import { collegeMessages } from '../feeds/collegeMessages.ts';
import { pageOf } from '../fields/pageOf.ts';
import { followedSchools } from '../students/follows.ts';
import { isTestAccount } from '../students/testAccounts.ts';
import { perUser, type User } from '../students/users.ts';

/**
 * Both kinds and their parts have this shape, but only a kind has `children`, possibly an empty
 * list.
 */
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
  // A kind takes its number before its parts do, so the first kind is 1, its parts 2 to 4, and the
  // second kind 5. The app sends these numbers back when it edits a switch, so inserting a name
  // into `KINDS` shifts all that follow.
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

/** Only those who have been here for a while have earned rewards. */
function noticesOf({ info }: User, type: number) {
  // A type without notices, or one that isn't a number, gives an empty list.
  const notices = NOTICES[type] ?? [];
  // Other users get nothing at all in the rewards category, and elsewhere lose the notices that
  // link to the rewards page.
  return isTestAccount(info)
    ? notices
    : notices.filter(({ url_notice }) => type !== REWARDS && url_notice !== REWARDS_PAGE);
}

const messagesFor = (user: User) => collegeMessages(followedSchools(user));

/**
 * The ids of a category in display order. The initial unread set picks by position, indexes 0 to
 * 3, then 5, 12, 19 and so on, so the order decides which messages start out unread.
 */
const idsOf = (user: User, type: number) =>
  type === COLLEGE_NEWS
    ? messagesFor(user).map(({ read_id }) => read_id)
    : noticesOf(user, type).map(({ id_notice }) => id_notice);

/** At first the newest four of each category, and some further down. */
const unreadIdsOf = perUser(
  (user) =>
    new Set(
      MESSAGE_CATEGORIES.flatMap(({ type }) =>
        idsOf(user, type).filter((_, index) => index < 4 || index % 7 === 5),
      ),
    ),
);

/**
 * Marks one message of either source as read. Ids of notices and college news share one set, so
 * they must not overlap. An unknown id changes nothing and gets the same empty answer.
 */
function read(user: User, id: unknown) {
  unreadIdsOf(user).delete(Number(id));
  return {};
}

export const messages: Family = {
  'msg/catelistV2': forUser(({ user }) =>
    MESSAGE_CATEGORIES.map((category) => ({
      ...category,
      read_point: idsOf(user, category.type).some((id) => unreadIdsOf(user).has(id)),
    })),
  ),

  'msg/showlist': forUser(({ user, fields }) => {
    const rows = noticesOf(user, Number(fields.type)).map((notice) => ({
      ...notice,
      is_new: unreadIdsOf(user).has(notice.id_notice),
    }));
    return pageOf(rows, fields);
  }),

  'notice/msg/index': forUser(({ user, fields }) => {
    // College news reports `is_read`, the opposite of the `is_new` that notices carry.
    const rows = messagesFor(user).map((news) => ({
      ...news,
      is_read: !unreadIdsOf(user).has(news.read_id),
    }));
    return pageOf(rows, fields);
  }),

  'msg/show': forUser(({ user, fields }) => read(user, fields.id)),
  'notice/msg/read': forUser(({ user, fields }) => read(user, fields.read_id)),
  'msg/totalRead': forUser(({ user }) => {
    // Empties the set for all categories at once, whatever the request names.
    unreadIdsOf(user).clear();
    return {};
  }),

  'notice/msgSetting/index': forUser(({ user }) => settingsOf(user)),

  /** A kind takes its parts along. */
  'notice/msgSetting/edit': forUser(({ user, fields: { cate_id, action } }) => {
    const kinds = settingsOf(user).flatMap(({ children }) => children);
    // Kinds and parts are searched as one flat list of the stored objects themselves, so the
    // assignment below changes the user's settings directly.
    const found = kinds
      .flatMap((kind): Switch[] => [kind, ...kind.children])
      .find(({ id }) => id === Number(cate_id));
    if (!found) return new Refusal('该消息类型不存在');
    // Anything other than `open` switches off.
    const open = action === 'open' ? 1 : 0;
    // Switching a part leaves its kind as it was, since a part has no children and no link
    // upwards.
    for (const one of [found, ...(found.children ?? [])]) one.open = open;
    return {};
  }),

  'app/msg/newMsgNumAfterLastEnter': forUser(({ user }) => ({ new_msg_num: unreadOf(user).count })),
  'app/msg/recordMsgCenterEnter': forUser(({ user }) => {
    unreadOf(user).count = 0;
    return {};
  }),
};

/**
 * Declared below the handlers that use it, which works because they run only after the module has
 * loaded. Entering the message centre sets the count to 0.
 */
const unreadOf = perUser(() => ({ count: 3 }));
