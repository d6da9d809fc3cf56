/*
 * Writes the advisory parts of a programme's page: an analysis in three chapters, the consultants
 * to ask, and accounts of interviews. The texts are templates filled from the programme, its
 * university and the marks it asks for. Interview ids are the programme's id times ten plus the
 * index, so programme 42 has 420 and 421, and more than ten accounts would run into the next
 * programme's ids.
 */
import { LEAD_ADVISERS } from '../data/advisers.ts';
import { offersFrom } from '../data/adviserWork.ts';
import { seasonOf } from '../data/calendar.ts';
import { isMetropolis } from '../data/cities.ts';
import type { Programme } from '../data/programmes.ts';
import { contentUrl } from '../hosts.ts';
import { leastMark } from './marksText.ts';
import { placedAdviser } from './placedAdviser.ts';

const QUESTIONS = ['我的背景能申吗', '跨专业可以申请吗', '现在申请晚不晚', '毕业后好就业吗'];

/** What the service's consultants say of a programme. */
export function analysisOf(programme: Programme) {
  const { university, direction, months } = programme;
  const { city, qs } = university;
  // The keys are the headings and appear in the order written here. The city's clause and the one
  // on reputation drop out whole when they don't apply, so each carries its own punctuation.
  const chapters = {
    招生特点: `${university.name}的${direction.name}方向看重本科成绩和院校背景，985院校录取者的均分多在${leastMark(programme)}分以上，其他院校通常更高。项目滚动录取，前两轮发出的名额最多。`,
    适合人群: `适合目标清楚、希望用${months}个月系统学习${direction.name}的同学。有一到两段相关实习或科研，会让文书更有说服力。`,
    就业前景: `${isMetropolis(city) ? `${city}的实习和招聘机会集中，` : ''}学校的就业中心从入学第一周起提供简历修改与模拟面试${qs <= 100 ? '；回国求职时，学校的知名度也很有帮助' : ''}。`,
  };
  // Heading and text become separate rows in one flat list, told apart only by their weight.
  return Object.entries(chapters).flatMap(([heading, text]) => [
    { title: heading, fontWeight: '600' },
    { title: text, fontWeight: '' },
  ]);
}

export function advisersOf({ id, university, direction }: Programme) {
  const near = LEAD_ADVISERS.filter(({ regions }) => regions.includes(university.region.name));
  // Within the region, a consultant for the class of subjects comes first; failing that, the first
  // of the region. One from another region is never taken.
  const adviser =
    near.find(({ classes }) => classes.includes(direction.studyClass.name)) ?? near[0];
  if (!adviser) return {};
  // Programme 42 gets spot 6042, the same for both places where the consultant appears.
  const placed = placedAdviser(adviser, 6_000 + id);
  return {
    booth_adviser: [{ ...placed, help_count: offersFrom(university, adviser), tag: adviser.tags }],
    parse_adviser: placed,
    other_ask: QUESTIONS.map((name, index) => ({ id: index + 1, name })),
  };
}

export const interviewText = ({ hasInterview }: Programme) =>
  hasInterview ? '录制面试或视频面试' : '';

/** Guests see only the beginning of the second. */
export const interviewsOf = ({ id, direction }: Programme) =>
  [
    {
      name: '林同学',
      sub_title: '录制面试 · 约20分钟',
      content_mianshi: `一共五道题，每题准备30秒、回答90秒。问了为什么选${direction.name}、一次团队合作中的分歧，以及五年后的职业目标。提前对着镜头练几遍很有用。`,
    },
    {
      name: '周同学',
      sub_title: '视频面试 · 约30分钟',
      content_mianshi: `面试官是项目的一位老师，先请我用两分钟介绍自己，然后围绕简历上的实习追问了很多细节：具体负责什么，遇到过什么困难，如果重来会怎么做。后半段聊了最近关注的${direction.name}话题，最后留了五分钟提问。整体氛围很轻松，两周后收到了结果。`,
    },
  ].map((interview, index) => ({
    ...interview,
    id_mianshi: id * 10 + index,
    avatar: contentUrl(`people/200x200/${interview.name}.png`),
    season: `${seasonOf(Date.now()) - 1}秋季`,
    majrshow_mianshi: index + 1,
  }));
