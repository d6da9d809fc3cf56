import { beijingTime } from '../beijingTime.ts';
import { ARTICLES } from '../data/articles.ts';
import { seasonOf } from '../data/calendar.ts';
import { CASES } from '../data/cases.ts';
import { dice, nth } from '../data/dice.ts';
import type { Programme } from '../data/programmes.ts';
import type { University } from '../data/universities.ts';
import { articleRow } from '../rows/articleRow.ts';
import { caseRecord } from '../rows/caseRecord.ts';

/** What can change: a university, or one of its programmes. */
export type Target = { university: University; programme?: Programme };

/** One piece of news about a target. `module_type` says what its content holds. */
export type Update = {
  id: number;
  /** 1: about a school, 2: about a programme. */
  feeds_type: 1 | 2;
  college_id: number;
  major_id: number;
  module_type: number;
  name: string;
  logo: string;
  univ_name: string;
  major_cname: string;
  create_time: string;
  country_id: number;
  title?: string;
  num?: number;
  content: unknown;
};

type News = Pick<Update, 'module_type' | 'title' | 'num' | 'content'>;
type Roll = ReturnType<typeof dice>;

const season = seasonOf(Date.now());

function article({ university }: Target, _: Roll, index: number): News {
  const articles = ARTICLES.filter(({ caseId }) => !caseId);
  const about = articles.filter(({ title }) => title.includes(university.name));
  const row = articleRow(nth(about.length > 0 ? about : articles, index));
  const { title, abstract, id, article_kind, covers, hot_cover, video_length } = row;
  const text = { title, desc: abstract, article_id: id, article_kind };
  return article_kind === 1
    ? { module_type: 0, content: { ...text, images: covers } }
    : { module_type: 1, content: { ...text, video_cover: hot_cover, video_length } };
}

function ranking({ university: { name, qs } }: Target, { between }: Roll): News {
  const last = season - 1;
  const ranks: Record<number, number> = { [last]: qs };
  for (let back = 1; back <= 4; back += 1) {
    ranks[last - back] = Math.max(1, qs + between(-3, 2 + back * 2));
  }
  return { module_type: 2, content: { title: `${name}最新QS世界大学排名第${qs}位`, ranks } };
}

function offers(target: Target, roll: Roll, index: number): News {
  const found = CASES.filter(({ programme }) => programme.university === target.university);
  if (found.length === 0) return article(target, roll, index);
  const content = found.slice(0, 3).map((one) => caseRecord(one));
  return { module_type: 3, num: found.length, content };
}

function fee({ programme, university }: Target, { between }: Roll): News {
  const now = programme?.fee ?? university.region.tuition;
  const rise = Math.round((now * between(2, 6)) / 100 / 100) * 100;
  return {
    module_type: 5,
    title: `${programme?.cname ?? university.name}公布${season}年学费`,
    content: {
      previousFee: now - rise,
      currentFee: now,
      money_type: university.region.coin,
      isRise: true,
      rise,
    },
  };
}

function rounds(_: Target, { between }: Roll): News {
  const opening = between(1, 20);
  const round = (month: number, labelRound: number) => ({
    time: `${season - 1}年${month}月${opening}日`,
    labelRound,
  });
  const group = { label: '国际学生', head: 0, children: [round(9, 0), round(11, 1), round(12, 2)] };
  return { module_type: 6, content: [{ year: season, enroll_time: '秋', children: [group] }] };
}

function language({ programme, university }: Target): News {
  const total = programme?.languages.ielts ?? 6.5;
  const score = total - 0.5;
  return {
    module_type: 7,
    content: {
      title: `${university.name}${programme?.cname ?? ''}更新语言要求`,
      name: '雅思',
      ename: 'IELTS',
      total,
      totalIncrease: 0,
      Listening: score,
      ListeningIncrease: 0,
      reading: score,
      readingIncrease: 0,
      writing: score,
      writingIncrease: 0.5,
      speaking: score,
      speakingIncrease: 0,
    },
  };
}

function deadline({ programme, university }: Target, { between, percent }: Roll): News {
  const isStart = percent(40);
  const what = `${university.name}${programme?.cname ?? '硕士项目'}`;
  return {
    module_type: 8,
    content: {
      tip_type: isStart ? 'start' : 'end',
      content: `${what}将于${between(3, 20)}天后${isStart ? '开放申请，建议提前准备好成绩单和推荐信。' : '截止本轮申请，请尽快检查材料并提交。'}`,
    },
  };
}

const ABOUT_SCHOOLS = [article, offers, ranking, article, deadline];
const ABOUT_PROGRAMMES = [fee, article, rounds, language, deadline, article];

/** Days between a target's news. */
const GAP = 4;
const start = Date.now();

/** Each target's news has its own time and number, so that a feed goes on in place when others are dropped. */
function updateOf({ university, programme }: Target, back: number, time: number): Update {
  const subject = programme?.id ?? university.id + 1_000;
  const id = subject * 100 + back;
  const write = nth(programme ? ABOUT_PROGRAMMES : ABOUT_SCHOOLS, back + subject);
  return {
    id,
    feeds_type: programme ? 2 : 1,
    college_id: university.id,
    major_id: programme?.id ?? 0,
    name: university.name + (programme?.cname ?? ''),
    logo: university.logo,
    univ_name: university.name,
    major_cname: programme?.cname ?? '',
    create_time: beijingTime(time),
    country_id: university.region.id,
    ...write({ university, programme }, dice(`update ${id}`), back * 3 + (programme?.id ?? 0)),
  };
}

/** So much of the latest news about the targets, the newest first. */
export function updatesOf(targets: Target[], count: number): Update[] {
  const times = targets.flatMap((target) => {
    const { university, programme } = target;
    const { between } = dice(`news of ${university.name}${programme?.cname}`);
    const latest = start - between(0, GAP * 86_400) * 1_000;
    return Array.from({ length: count }, (_, back) => ({
      target,
      back,
      time: latest - back * GAP * 86_400_000,
    }));
  });
  return times
    .sort((one, other) => other.time - one.time)
    .slice(0, count)
    .map(({ target, back, time }) => updateOf(target, back, time));
}
