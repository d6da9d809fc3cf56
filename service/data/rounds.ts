import { daysAgo, seasonOf } from './calendar.ts';
import { dice } from './dice.ts';
import { BARE_PROGRAMME, PROGRAMMES, type Programme } from './programmes.ts';

export type Step = {
  label: string;
  at: number;
  /** 0: applications open; from 1 on: that round's deadline. */
  round: number;
  /** The deadline for international students. */
  isGlobal: boolean;
  isOnHold: boolean;
};

export type Batch = { kind: 'regular' | 'early' | 'camp'; label: string; steps: Step[] };

export type Intake = { year: number; season: '春' | '秋'; batches: Batch[] };

const DAY = 24 * 3_600_000;
const LABELS = { regular: '常规批', early: '提前批', camp: '夏令营' };

/** The rounds lie around the day of the service's start: noon in Beijing. */
const TODAY = Math.floor((daysAgo(0) + DAY / 3) / DAY) * DAY + DAY / 6;

const ofSchool = (id: number) => PROGRAMMES.filter(({ university }) => university.id === id);

/** So that the calendar always has openings and a deadline for today. */
const OPEN_TODAY = [
  ...ofSchool(1).slice(1, 4),
  ...ofSchool(18).slice(1, 3),
  ...ofSchool(25).slice(1, 3),
].map(({ id }) => id);
const DUE_TODAY = ofSchool(4)[0]?.id;

/** `days` count from today: the opening, then each deadline. */
function batchOf(kind: Batch['kind'], days: number[], isCrowded = false): Batch {
  const last = days.length - 1;
  const deadline = (round: number) => (last === 1 ? '截止申请' : `Round ${round} 截止`);
  return {
    kind,
    label: LABELS[kind],
    steps: days.map((day, round) => ({
      label: round === 0 ? '开放申请' : deadline(round),
      at: TODAY + day * DAY,
      round,
      isGlobal: last > 2 && round === last - 1,
      isOnHold: isCrowded && round === last,
    })),
  };
}

/** When a programme takes applications, the intake that most students mean first. */
export function intakesOf({ id, hasCamp, hasEarlyRound, startsInSpring }: Programme): Intake[] {
  if (id === BARE_PROGRAMME) return [];
  const { between, pick, percent } = dice(`rounds ${id}`);
  const usualOpening = id === 1 ? -75 : -between(10, 100);
  const pause = id === 1 ? 45 : between(35, 60);
  const deadlines = id === 1 ? 4 : id === 37 ? 2 : pick([1, 2, 3, 4]);
  const span = deadlines === 1 ? 3 * pause : pause;
  const opening = OPEN_TODAY.includes(id) ? 0 : id === DUE_TODAY ? -span : usualOpening;
  const regular = Array.from({ length: deadlines + 1 }, (_, round) => opening + round * span);
  const year = seasonOf(TODAY);
  const spring = between(20, 80);

  const autumn: Intake = {
    year,
    season: '秋',
    batches: [
      ...(hasCamp ? [batchOf('camp', [opening - 170, opening - 125])] : []),
      ...(hasEarlyRound ? [batchOf('early', [opening - 90, opening - 30])] : []),
      batchOf('regular', regular, id === 1 || percent(8)),
    ],
  };
  if (!startsInSpring) return [autumn];
  return [
    autumn,
    { year: year + 1, season: '春', batches: [batchOf('regular', [spring, spring + 110])] },
  ];
}

/** Every opening and deadline of a programme, the earliest first. */
export const stepsOf = (programme: Programme): Step[] =>
  intakesOf(programme)
    .flatMap(({ batches }) => batches.flatMap(({ steps }) => steps))
    .sort((one, other) => one.at - other.at);
