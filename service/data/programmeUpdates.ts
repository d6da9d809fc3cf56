import { marksText } from '../rows/marksText.ts';
import { daysAgo } from './calendar.ts';
import { dice, nth } from './dice.ts';
import { isQuantitative } from './directions.ts';
import { BARE_PROGRAMME, type Programme } from './programmes.ts';

const DAY = 24 * 3_600_000;
const START = daysAgo(0);

export const IELTS = 5;
export const FEE = 4;

/** What can change, as the app numbers it. */
export const UPDATE_FIELDS: Record<number, string> = {
  [IELTS]: '语言要求',
  9: '申请要求',
  3: '申请时间',
  [FEE]: '项目学费',
};

/** A changed requirement has what it was `before`; `text` is what holds now, or the news. */
export type ProgrammeUpdate = {
  field: number;
  at: number;
  text: string;
  before?: string;
  /** Of a fee or an IELTS total: what it was, and what it became. */
  figures?: [number, number];
};

/** What the service has noticed on a programme's official page, the latest first. */
export function updatesOf(programme: Programme): ProgrammeUpdate[] {
  const { id, languages, fee, university, direction } = programme;
  const { between } = dice(`updates ${id}`);
  // Each change began where the one before it had ended.
  const ieltsAt = (age: number) => (languages.ielts ?? 0) - (age % 2) / 2;
  const feeAt = (age: number) => fee - age * (id % 3 ? 1_000 : -500);
  const degreeAt = (age: number) =>
    `具有正规大学认可的本科学位，均分要求为${marksText({ ...programme, average: programme.average - age })}`;
  const kinds: ((age: number) => Omit<ProgrammeUpdate, 'at'>)[] = [
    (age) => ({
      field: 9,
      before: `${degreeAt(age + 1)}，不限专业背景。`,
      text: `${degreeAt(age)}${isQuantitative(direction) ? '，需要修读过定量类课程' : ''}，有${direction.name}相关实习经历者优先。`,
    }),
    (age) => ({
      field: 3,
      text: `官网${age ? '调整' : '公布'}了本申请季各轮次的截止日期。项目滚动录取、招满即止，建议材料齐全后尽早递交。`,
    }),
    (age) => ({
      field: FEE,
      text: `学费调整为${feeAt(age)}${university.region.coin}。`,
      figures: [feeAt(age + 1), feeAt(age)],
    }),
  ];
  if (languages.ielts) {
    kinds.splice(2, 0, (age) => ({
      field: IELTS,
      before: `雅思总分${ieltsAt(age + 1)}`,
      text: `雅思总分${ieltsAt(age)}`,
      figures: [ieltsAt(age + 1), ieltsAt(age)],
    }));
  }
  const count = id === 1 ? 16 : id === BARE_PROGRAMME ? 0 : between(0, 6);
  return Array.from({ length: count }, (_, index) => ({
    ...nth(kinds, id - 1 + index)(Math.floor(index / kinds.length)),
    at: START - (3 + index * 26 + between(0, 12)) * DAY,
  }));
}
