import { daysAgo } from '../data/calendar.ts';
import { nth } from '../data/dice.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { answer, type Dialog, newDialog, PLAN_CAPACITY } from './Dialog.ts';
import type { Preferences } from './preferences.ts';
import { type Background, rate } from './recommend.ts';

const PLAIN: Omit<Background, 'interests'> = {
  home: nth(
    HOME_UNIVERSITIES.filter(({ name }) => name === '深圳大学'),
    0,
  ),
  major: nth(
    HOME_MAJORS.filter(({ name }) => name === '软件工程'),
    0,
  ),
  gpa: 88.2,
  experiences: { internship: [], competition: [], scientific: [] },
};

const EXPERIENCES = {
  internship: ['互联网大厂'],
  competition: ['省部级奖项'],
  scientific: ['导师课题组'],
};

/** What the student says, and what was saved just before. */
type Round = [string, Preferences?];

const AGAIN: Round = ['请为我换一批项目看看'];
const opening = ({ gpa }: Background, experiences = ''): Round => [
  `小澜您好，我的本科学校是深圳大学，本科专业是软件工程，GPA是${gpa}分${experiences}，请为我推荐合适的留学选校方案`,
];

function talk(id: number, background: Background, rounds: Round[]): Dialog {
  const dialog = newDialog(id, background, daysAgo(id * 4.3));
  for (const [demand, saved] of rounds) {
    if (saved) dialog.preferences = { ...dialog.preferences, ...saved };
    answer(dialog, demand);
  }
  return dialog;
}

const isIn =
  (region: string, studyClass?: string) =>
  ({ university, direction, languages }: Programme) =>
    university.region.name === region &&
    PLAIN.major.near.includes(direction) &&
    direction.studyClass.name === (studyClass ?? direction.studyClass.name) &&
    !!languages.ielts;

/** Between them they fill every row of the comparison. */
const VARIED = [
  isIn('英国'),
  isIn('美国'),
  (one: Programme) => isIn('中国香港')(one) && one.hasInterview,
  isIn('美国', '商科'),
  isIn('英国'),
  isIn('澳大利亚'),
];

/** The past of the client with a contract: a long dialog, a full plan and an empty one. */
export function clientDialogs(interests: Background['interests']): Dialog[] {
  const plain = { ...PLAIN, interests };
  const experienced = { ...plain, experiences: EXPERIENCES };
  const long = talk(1, experienced, [
    opening(experienced, '，有互联网大厂的实习经历、省部级奖项的竞赛经历、导师课题组的科研经历'),
    AGAIN,
    ['给我换一批英国地区、美国地区的', { ambition_areas: '7,12' }],
    ['给我换一批英国地区、美国地区的'],
    ['给我换一批中国香港地区、澳大利亚地区的', { ambition_areas: '11,9' }],
    [
      '给我换一批英国地区、美国地区、大胆一点的',
      { ambition_areas: '7,12', scheme_preference: '1' },
    ],
    ['给我换一批均衡一点的', { ambition_areas: '', scheme_preference: '2' }],
  ]);
  const choices = [...long.shown, ...PROGRAMMES.map((one) => rate(one, experienced))];
  for (const fits of VARIED) {
    const kept = choices.find(
      ({ programme, gear }) =>
        gear !== 3 && fits(programme) && long.plan.every((one) => one.programme !== programme),
    );
    if (kept) long.plan.push(kept);
  }

  const full = talk(2, plain, [opening(plain), AGAIN, AGAIN, AGAIN, AGAIN]);
  full.plan = full.shown.slice(0, PLAN_CAPACITY);

  const modest = { ...plain, gpa: 85 };
  return [long, full, talk(3, modest, [opening(modest)])];
}
