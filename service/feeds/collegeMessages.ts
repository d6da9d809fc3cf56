import { CASES } from '../data/cases.ts';
import { COLLEGE_NEWS, nameOf, timeOf } from '../data/messages.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { FEE, IELTS, updatesOf } from '../data/programmeUpdates.ts';
import { type Step, stepsOf } from '../data/rounds.ts';
import type { University } from '../data/universities.ts';

const FORTNIGHT = 14 * 86_400_000;

const hasOpened = ({ at, round }: Step) => round === 0 && at < Date.now();
const isDue = ({ at, round }: Step, within = Infinity) =>
  round > 0 && at > Date.now() && at < Date.now() + within;
const hasChanged = (field: number) => (programme: Programme) =>
  updatesOf(programme).some((update) => update.field === field);

/** Two universities of these programmes, with two programmes each. */
function groupsOf(programmes: Programme[], line: string) {
  const universities = [...new Set(programmes.map(({ university }) => university))].slice(0, 2);
  return universities.map((university) => ({
    title: [university.name, line],
    child: programmes
      .filter((programme) => programme.university === university)
      .slice(0, 2)
      .map(({ id, cname }) => ({ title: cname, link: `major?id=${id}` })),
  }));
}

/** What has happened at the universities that a student follows; without any, at all. */
export function collegeMessages(followed: University[]) {
  const isMeant = ({ university }: Programme) =>
    followed.length === 0 || followed.includes(university);
  const whose = followed.length > 0 ? '你关注的' : '';
  const news = (
    cate_id: number,
    title: string,
    line: string,
    isFit: (programme: Programme) => boolean,
  ) => ({
    cate_id,
    title,
    items: groupsOf(
      PROGRAMMES.filter((one) => isMeant(one) && isFit(one)),
      line,
    ),
  });
  const cases = CASES.filter(({ programme }) => isMeant(programme)).slice(0, 2);
  return [
    news(1424, `${whose}院校开放申请了`, '以下专业已开放新一轮申请', (programme) => {
      const steps = stepsOf(programme);
      return steps.some(hasOpened) && steps.some((step) => isDue(step));
    }),
    {
      cate_id: 1420,
      title: `${whose}院校有新的录取案例`,
      items: cases.map(({ id, programme, headline }) => ({
        title: [nameOf(programme)],
        child: [{ title: headline, link: `case?id=${id}` }],
      })),
    },
    { cate_id: 1400, title: '院校库已完成本季度的数据更新', items: [] },
    news(1429, '申请即将截止', '以下专业将在两周内截止', (programme) =>
      stepsOf(programme).some((step) => isDue(step, FORTNIGHT)),
    ),
    news(1413, '学费有变化', '以下专业公布了新学年的学费', hasChanged(FEE)),
    news(1427, '语言要求有变化', '以下专业调整了语言要求', hasChanged(IELTS)),
  ]
    .map((one, index) => ({
      ...one,
      read_id: COLLEGE_NEWS * 1000 + index,
      create_time: timeOf(index),
    }))
    .filter(({ cate_id, items }) => cate_id === 1400 || items.length > 0);
}
