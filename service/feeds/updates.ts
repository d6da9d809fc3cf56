import { dice, nth } from '../data/dice.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { ukAdmissionsOf } from '../rows/ukAdmissions.ts';
import {
  admissions,
  article,
  changesOf,
  deadline,
  film,
  leadingProgrammes,
  type News,
  nextStep,
  offers,
  offersOf,
  ranking,
  rounds,
  type Target,
  type Writer,
} from './news.ts';

/** One piece of news about a target. */
export type Update = News & {
  id: number;
  /** 1: about a school, 2: about a programme. */
  feeds_type: 1 | 2;
  college_id: number;
  major_id: number;
  name: string;
  logo: string;
  univ_name: string;
  major_cname: string;
  create_time: string;
  country_id: number;
  same_items: Update[];
};

const ABOUT_SCHOOLS = [ranking, offers, film, deadline, article];
const ABOUT_PROGRAMMES = [rounds, deadline, article];
/** Their universities publish how applicants have fared. */
const ABOUT_BRITISH_PROGRAMMES = [admissions, ...ABOUT_PROGRAMMES];

const DAY = 86_400_000;
/** Days between a target's news. */
const GAP = 4;
/** Of each target, and of a feed. */
const UPDATES = 30;
/** Nothing ever happens at this university. */
const QUIET_SCHOOL = 60;
/** Where the numbers of universities begin among those of programmes. */
const SCHOOLS = 1_000;
const start = Date.now();

/** Each target's news has its own number, so that a feed goes on in place when others are dropped. */
function updateOf(
  { university, programme }: Target,
  number: number,
  time: number,
  news: News,
): Update {
  return {
    id: (programme?.id ?? university.id + SCHOOLS) * 100 + number,
    feeds_type: programme ? 2 : 1,
    college_id: university.id,
    major_id: programme?.id ?? 0,
    name: university.name + (programme?.cname ?? ''),
    logo: university.logo,
    univ_name: university.name,
    major_cname: programme?.cname ?? '',
    create_time: beijingTime(time),
    country_id: university.region.id,
    same_items: [],
    ...news,
  };
}

/** How often each writer has had its turn since. */
const editionOf = (back: number, writers: Writer[]) => Math.floor(back / writers.length);

function writersFor({ programme }: Target): Writer[] {
  if (!programme) return ABOUT_SCHOOLS;
  return ukAdmissionsOf(programme).length > 0 ? ABOUT_BRITISH_PROGRAMMES : ABOUT_PROGRAMMES;
}

function write(target: Target, back: number, time: number): Update {
  const { university, programme } = target;
  const writers = writersFor(target);
  const writer = nth(writers, back + (programme ?? university).id);
  const edition = editionOf(back, writers);
  const roll = dice(`update ${university.name}${programme?.cname} ${back}`);
  const update = updateOf(target, back, time, writer(target, edition, roll, time));
  if (programme || writer !== deadline || !nextStep(target, time)) return update;

  // A university's deadline is that of its programmes too.
  const same_items = leadingProgrammes(university)
    .map((one) => ({ university, programme: one }))
    .filter((member) => nextStep(member, time))
    .map((member) =>
      updateOf(member, 2 * UPDATES + back, time, deadline(member, edition, roll, time)),
    );
  return { ...update, same_items };
}

/** What a target has had to tell, the latest first. Changes come when its page has them, the rest in turn. */
function happenings(target: Target): { time: number; tell: () => Update }[] {
  const { university, programme } = target;
  if (university.id === QUIET_SCHOOL && !programme) return [];
  const { between } = dice(`news of ${university.name}${programme?.cname}`);
  const latest = start - between(0, GAP * 86_400) * 1_000;
  const usual = Array.from({ length: UPDATES }, (_, back) => {
    const time = latest - back * GAP * DAY;
    return { time, tell: () => write(target, back, time) };
  });
  const changes = programme ? changesOf(programme) : [];
  return [
    ...changes.map(({ at, news }, index) => ({
      time: at,
      tell: () => updateOf(target, UPDATES + index, at, news),
    })),
    ...usual,
  ]
    .sort((one, other) => other.time - one.time)
    .slice(0, UPDATES);
}

export const timesOf = (target: Target) => happenings(target).map(({ time }) => time);

/** The latest news about the targets, the newest first. */
export const updatesOf = (targets: Target[]): Update[] =>
  targets
    .flatMap(happenings)
    .sort((one, other) => other.time - one.time)
    .slice(0, UPDATES)
    .map(({ tell }) => tell());

/** All offers of the update with this id. */
export const offersBehind = (id: number) =>
  offersOf(Math.floor(id / 100) - SCHOOLS, editionOf(id % 100, ABOUT_SCHOOLS));
