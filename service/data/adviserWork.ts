import { ADVISERS, type Adviser } from './advisers.ts';
import { ARTICLES } from './articles.ts';
import { daysAgo } from './calendar.ts';
import { CASES } from './cases.ts';
import { dice, nth } from './dice.ts';
import type { University } from './universities.ts';

/** Has nothing to show yet. */
export const isNewcomer = (adviser: Adviser) => adviser === ADVISERS.at(-1);

/** A case is the work of a team: of whoever signs it, and of the colleagues for its region and class. */
export const casesOf = (adviser: Adviser) =>
  CASES.filter(
    ({ adviser: lead, programme: { university, direction } }) =>
      lead === adviser ||
      (!isNewcomer(adviser) &&
        adviser.regions.includes(university.region.name) &&
        adviser.classes.includes(direction.studyClass.name)),
  );

/** How many of a consultant's students got into a university. */
export const offersFrom = (university: University, adviser: Adviser) =>
  casesOf(adviser).filter(({ programme }) => programme.university === university).length;

export const PINNED_ARTICLE = 1;

/** The pinned one, then the newest. */
export const articlesOf = (adviser: Adviser) =>
  ARTICLES.filter(({ author, caseId }) => author === adviser && !caseId).sort(
    (one, other) => Number(other.id === PINNED_ARTICLE) - Number(one.id === PINNED_ARTICLE),
  );

const HONOURS = [
  ['年度金牌顾问', 'trophy'],
  ['学员满意度之星', 'star'],
  ['名校录取突出贡献奖', 'graduation-cap'],
  ['最佳选校方案奖', 'target'],
  ['十佳服务导师', 'crown'],
  ['新人带教优秀导师', 'award'],
] as const;

/** Newest first. */
export function honoursOf(adviser: Adviser) {
  const count = isNewcomer(adviser) ? 0 : Math.floor(adviser.workYears / 2);
  return HONOURS.slice(0, count).map(([name, badge], index) => ({
    name,
    badge,
    receivedAt: daysAgo(40 + index * 230 + adviser.id * 9),
  }));
}

const PRAISE = [
  '从选校到递交，每一步都有人提前提醒。我的均分不占优势，老师没有劝我降低目标，而是把成绩单一门一门看完，找出和申请方向最相关的五门课写进文书。个人陈述前后改了六稿，每一稿的批注都比正文还长。等结果的那两个月我特别焦虑，半夜发的消息第二天一早总有回复。面试前还陪我模拟了三次，真正面试时有两道题几乎一模一样。拿到录取那天，我第一个告诉的就是老师。也想对学弟学妹说：早点开始，把自己的想法都讲出来，剩下的一步一步来就好。',
  '回复很及时，方案也很实在，推荐！',
  '我是跨专业申请，一开始完全没有头绪。老师帮我排了先修课和实习的顺序，大三暑假刚好补齐。选校名单分了三档，每一所都讲清楚了为什么选、风险在哪里，最后冲刺档也录了。整个过程比我想象的从容很多，爸妈也很放心。',
  '时间表排得很清楚，照着做就没有手忙脚乱过。',
  '文书没有套模板，写出来的就是我自己的故事。签证和住宿的问题老师也一直在帮忙。',
];
const SCORES = ['4.9分', '4.5分', '5', '', '4.8分', '4.7分'];
const LABELS = ['认真负责', '回复及时', '专业靠谱', '耐心细致'];

/** What the students of a consultant's cases wrote afterwards. */
export const evaluationsOf = (adviser: Adviser) =>
  casesOf(adviser)
    .slice(0, adviser.workYears * 2 + 2)
    .map((admission, index) => ({
      admission,
      text: nth(PRAISE, index),
      score: nth(SCORES, index),
      label: dice(`${adviser.name} ${index}`).pick(LABELS),
      pictures: nth([3, 0, 4, 1, 0, 2], index),
    }));
