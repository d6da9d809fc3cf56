import { dice, nth } from '../data/dice.ts';
import { DIRECTIONS, needsPortfolio } from '../data/directions.ts';
import { positionsFor } from '../data/positions.ts';
import type { Programme } from '../data/programmes.ts';
import type { University } from '../data/universities.ts';
import { idsIn } from '../fields/idsIn.ts';
import { crowdingAt, HOPELESS } from '../find/chanceOf.ts';
import { expectedGpa } from '../find/expectedGpa.ts';
import { listRequirement } from '../find/listRequirement.ts';
import { durationText } from '../rows/durationText.ts';
import { feeText } from '../rows/feeText.ts';
import { tierText } from '../rows/marksText.ts';
import { AREAS, LANGUAGES, type Preferences, STYLES } from './preferences.ts';
import {
  type Background,
  experiencesOf,
  gearCounts,
  type Rated,
  type Recommended,
} from './recommend.ts';

const GEARS = ['冲刺', '主申', '保底'];

const bold = (text: string | number) => `<s>${text}</s>`;

const tierOf = ({ home }: Background) => tierText(home.tier);

function wishesOf(saved: Preferences): string[] {
  const chosen = (field: unknown, options: { value: number; title: string }[]) =>
    options.filter(({ value }) => idsIn(field).includes(String(value))).map(({ title }) => title);
  const directions = DIRECTIONS.map(({ id, name }) => ({ value: id, title: `${name}方向` }));
  return [
    ...chosen(saved.ambition_areas, AREAS),
    ...chosen(saved.ambition_direction, directions),
    ...chosen(saved.scheme_preference, STYLES),
    ...chosen(saved.language_type, LANGUAGES).map((test) => `${test}${saved.language_score}分`),
  ];
}

/** Where a batch comes from, by what the student has said in the dialog or before. */
function searchLine({ major, interests }: Background, saved: Preferences, found: Recommended) {
  const [wishes, earlier] = [wishesOf(saved), wishesOf(interests)];
  const basis =
    wishes.length > 0
      ? `按照${bold(wishes.join('、'))}的偏好筛选`
      : earlier.length > 0
        ? `优先考虑你保存过的${bold(earlier.join('、'))}`
        : '还没有设置偏好';
  if (saved.ambition_direction) return `${basis}，还有${bold(`${found.near}个`)}项目可选。`;
  const near = `与${bold(major.name)}相近的`;
  if (found.others === 0) return `${basis}，在${near}${bold(`${found.near}个`)}项目里找。`;
  const few = found.near > 0 ? `${near}项目只剩${bold(`${found.near}个`)}` : `已没有${near}项目`;
  return `${basis}，${few}，再从${bold(major.studyClass?.name ?? '')}的其他项目里补充。`;
}

/** What a student may expect of a batch, which begins with the boldest. */
function prospectsOf({ batch, seen, elsewhere }: Recommended, hasWishes: boolean) {
  const [boldest, safest] = [batch[0], batch.at(-1)];
  if (!boldest || !safest) return '';
  const isSurer = (one?: Rated) =>
    one && (one.gear > safest.gear || (safest.chance < HOPELESS && one.chance >= HOPELESS));
  const first = hasWishes && isSurer(elsewhere) ? '放宽地区或方向' : '先提高均分';
  const remedy = isSurer(seen) ? '搭配前面把握更大的推荐' : `${first}，再补充更稳的项目`;
  if (safest.chance < HOPELESS) return `以目前的均分，录取机会很小，建议${remedy}。`;
  const { name, id } = boldest.programme.university;
  const effort = nth(['竞争较激烈，需要在文书上多下功夫', '竞争较激烈，建议尽早递交'], id);
  const reach = `${name}${boldest.chance < HOPELESS ? '的录取机会很小，有余力再尝试' : effort}；`;
  const ends = {
    1: `这一批都需要冲刺，建议${remedy}。`,
    2: `这一批里没有保底项目，建议${remedy}。`,
    3: `${safest.programme.university.name}的把握最大，成功率约${safest.chance}%，适合用来保底。`,
  };
  return `${boldest.gear === 1 && batch.length > 1 ? reach : ''}${ends[safest.gear]}`;
}

/** What the assistant thinks and says about a batch. */
export function answerWords(background: Background, saved: Preferences, found: Recommended) {
  const { batch } = found;
  const { home, major, gpa } = background;
  const { pick } = dice(`words ${home.id} ${gpa} ${batch.map(({ programme }) => programme.id)}`);
  const experiences = experiencesOf(background);
  const hasWishes = wishesOf({ ...background.interests, ...saved }).length > 0;
  const counts = gearCounts(batch);
  const mix = counts
    .flatMap((count, gear) => (count ? [`${GEARS[gear]}${count}个`] : []))
    .join('、');
  if (batch.length === 0) return { think_process: [], recommend_reason: '' };

  const think_process = [
    `${pick(['先看背景', '梳理一下背景', '从本科背景入手'])}：${bold(home.name)}属于${bold(tierOf(background))}，${major.name}专业，均分${bold(gpa)}。`,
    ...(experiences.length > 0
      ? [`${bold(experiences.join('、'))}${pick(['的经历能为申请加分', '的经历值得写进文书'])}。`]
      : []),
    searchLine(background, saved, found),
    `${pick(['对照往年录取均分', '逐个估算成功率后'])}，选出${bold(mix)}。`,
  ];
  return {
    think_process,
    recommend_reason: `${pick(['结合', '根据'])}你${home.name}${major.name}专业、均分${gpa}的背景${hasWishes ? '和你的偏好' : ''}，小澜为你挑选了${batch.length}个项目：${mix}。${prospectsOf(found, hasWishes)}`,
  };
}

/** Why a place is uncertain also for those who meet the mark. */
function competitionFor(programme: Programme) {
  const { forRank, forNumber } = crowdingAt(programme);
  const reasons = [
    forRank > 0 ? `学校QS排名第${programme.university.qs}` : '',
    forNumber > 1 ? '申请人数多' : '',
  ];
  return `；但${reasons.filter(Boolean).join('、')}，竞争激烈，达线未必录取`;
}

function difficulty({ programme, chance, gear }: Rated, background: Background) {
  const { home, gpa } = background;
  const expected = expectedGpa(programme, home);
  const margin = Math.round((gpa - expected) * 10) / 10;
  const standing =
    margin === 0 ? '刚好达线' : `${margin > 0 ? '高出' : '还差'}${Math.abs(margin)}分`;
  const verdict =
    listRequirement(programme, home).kind === 'refused'
      ? `${home.name}不在该项目的认可院校名单内`
      : `${tierOf(background)}的申请者通常需要均分${expected}，你的均分${gpa}，${standing}${gear === 1 && margin >= 0 ? competitionFor(programme) : ''}`;
  return `${verdict}。预估成功率**${chance}%**，${chance < HOPELESS ? '机会很小，有余力再尝试' : `建议作为${GEARS[gear - 1]}项目`}。`;
}

function fameOf({ qs, usNews }: University) {
  if (qs <= 50) return '回国求职和落户时认可度很高';
  if (qs <= 100) return '属于世界百强，国内雇主普遍认可';
  return usNews ? `在美国排名第${usNews}` : '录取门槛相对友好';
}

/** Why one programme was recommended, in the four sections that the app knows. */
export function reasonText(rated: Rated, background: Background): string {
  const { programme } = rated;
  const { university, cname, school, months, languages, direction, hasInterview } = programme;
  const { name, region, city, qs } = university;
  const place = region.name.endsWith(city) ? region.name : `${region.name}${city}`;
  const language = languages.ielts
    ? `语言要求为雅思${languages.ielts}或托福${languages.toefl}`
    : '申请时无需语言成绩';
  const jobs = positionsFor(direction.name).map((position) => position.name);
  return [
    `### **学校背景：**${name}位于${place}，QS世界大学排名第${qs}，${fameOf(university)}。`,
    `### **申请难度：**${difficulty(rated, background)}`,
    `### **专业情况：**${cname}由${school}开设，学制${durationText(months)}，学费约${feeText(programme)}。${language}，${hasInterview ? '需要参加面试' : '无需面试'}${needsPortfolio(direction) ? '，需要提交作品集' : ''}。`,
    `### **就业情况：**毕业生多从事${jobs.slice(0, 3).join('、') || direction.name}等方向的工作，建议在读期间尽早积累相关实习。`,
  ].join('\n\n');
}

/** What a plan lacks; nothing for one that is balanced or empty. */
export function planTip(plan: Rated[]): string | undefined {
  const lacking = GEARS.filter((_, gear) => gearCounts(plan)[gear] === 0);
  if (plan.length === 0 || lacking.length === 0) return undefined;
  return `方案里还没有${lacking.join('和')}项目，建议补充1-2个`;
}
