/*
 * Serves the contribution ranking, the rights of each member level, and a user's history of
 * contribution changes. The leaders are computed once when the module loads, while the history is
 * put together on each request. That history joins the user's recorded gains with a generated past
 * which makes up the rest of the contribution, so the list agrees with the total shown beside the
 * rank.
 */
import { nth } from '../data/dice.ts';
import { levelAt, RIGHTS } from '../data/memberRights.ts';
import { type Family, forUser } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { gainsOf } from '../students/points.ts';
import { randomAvatar, type User } from '../students/users.ts';

const LEADERS =
  '南半球的风 Luna 伦敦不下雨 阿哲 橘子汽水 想去爱丁堡看一场很大的雪 Kevin 小鹿 维港夜航 拾光'
    .split(' ')
    .map((username, index) => {
      // Each leader has about four fifths of the one before: 682,400, then 545,920, and so on.
      // Rounding before the multiplication keeps every figure a multiple of ten.
      const contribute = Math.round(68_240 * 0.8 ** index) * 10;
      return {
        id: index + 1,
        rank: index + 1,
        avatar: randomAvatar(username),
        username,
        level_id: levelAt(contribute),
        contribute,
      };
    });

const REASONS = ['完成每日任务', '邀请好友注册', '分享录取案例', '参加线上讲座'];
const LATEST = Date.parse('2026-10-08T20:30:00+08:00');

/** Twenty gains and five losses that come to a contribution. */
function pastOf(contribute: number) {
  // With nothing left to explain, no rows are made, rather than 25 rows of zero.
  if (contribute === 0) return [];
  const loss = Math.floor(contribute / 50);
  const gain = Math.floor((contribute + 5 * loss) / 20);
  // What the rounding down leaves over, later added to the newest gain. For 1,234 the loss is 24,
  // the gain 67 and the rest 14: 20 × 67 + 14 − 5 × 24 = 1,234.
  const rest = contribute + 5 * loss - 20 * gain;
  return Array.from({ length: 25 }, (_, index) => {
    // True for indexes 2, 7, 12, 17 and 22, which gives the five losses that the sums above count
    // on.
    const isLoss = index % 5 === 2;
    return {
      id: 25 - index,
      change_reason: isLoss ? '贡献值到期' : nth(REASONS, index),
      add_time: beijingTime(LATEST - index * 190 * 3_600_000),
      change_type: isLoss ? 2 : 1,
      change_score: isLoss ? loss : gain + (index === 0 ? rest : 0),
    };
  });
}

/**
 * Recorded gains come first, and the generated past covers just the part of the contribution they
 * don't explain.
 */
function changesOf(user: User) {
  const gains = gainsOf(user);
  const gained = gains.reduce((sum, { change_score }) => sum + change_score, 0);
  return [...gains, ...pastOf(user.info.contribute - gained)];
}

export const levels: Family = {
  'guestlevel/app/rank': forUser(({ user: { info } }) => {
    const { contribute, level_id, level_validity } = info;
    // Places start right after the listed leaders and drop by one for each 100 points short of
    // 90,000. A contribution of 50,000 gives 11 + 400 = 411; 90,000 or more gives 11.
    const rank = LEADERS.length + 1 + Math.max(0, Math.round((90_000 - contribute) / 100));
    return { list: LEADERS, my_rank: { rank, contribute, level_id, level_validity } };
  }),

  'guestlevel/right/infoList': () => ({
    right: RIGHTS.map(({ page, glyph, name, desc, requiredLevel }) => ({
      access: page + 2,
      icon: contentUrl(`rights/${glyph}.png`),
      name,
      desc,
      requiredLevel,
    })),
  }),

  'guestlevel/app/detailList': forUser(({ user, fields }) => {
    // This list calls its page size `size` and its page count `pages`, so both are renamed around
    // the shared paging.
    const { data, last_page, ...page } = pageOf(changesOf(user), {
      page: fields.page,
      page_size: fields.size,
    });
    return { ...page, list: data, pages: last_page };
  }),
};
