import { DIRECTIONS, type Direction } from '../data/directions.ts';
import type { Programme } from '../data/programmes.ts';
import { REGIONS } from '../data/regions.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { candidatesFor, subjectsOf } from './candidates.ts';
import type { Background } from './recommend.ts';

export const PREFERENCE_FIELDS = [
  'ambition_areas',
  'ambition_direction',
  'scheme_preference',
  'language_type',
  'language_score',
] as const;

export type Preferences = Partial<Record<(typeof PREFERENCE_FIELDS)[number], string>>;

export const AREAS = REGIONS.map(({ id, name }) => ({ value: id, title: name, country: id }));

/** `mix`: how many programmes of each gear a batch has. */
export const STYLES = [
  { value: 1, title: '大胆冲刺', mix: [3, 2, 1] },
  { value: 2, title: '均衡搭配', mix: [2, 2, 2] },
  { value: 3, title: '稳妥录取', mix: [1, 2, 3] },
];

/** The values are those of the programme list's filter. */
export const LANGUAGES = [
  { value: 2, title: '雅思', range: { min: 5, max: 9 } },
  { value: 3, title: '托福', range: { min: 60, max: 120 } },
  { value: 4, title: '六级', range: { min: 425, max: 710 } },
];

/** Where students of another class often change to. */
const CROSSINGS = ['商业分析', '数据科学'];

/** Each once, those near the student's subject first. */
const directionOptions = (background: Background, others: Direction[] = []) =>
  [
    ...new Set([
      ...subjectsOf(background),
      ...DIRECTIONS.filter(({ name }) => CROSSINGS.includes(name)),
      ...others,
    ]),
  ].map(({ id, name }) => ({ value: id, title: name }));

/** The directions open to a student that some university of these regions teaches. */
function directionsIn(background: Background, area_id = '') {
  const taught = new Set(findProgrammes({ area_id }).map(({ direction }) => direction.id));
  return directionOptions(background, background.major.studyClass?.directions).filter(({ value }) =>
    taught.has(value),
  );
}

const MOLD = STYLES.map(({ value, title }) => ({ value, title }));

export const preferenceOptions = (background: Background) => ({
  area: AREAS,
  mold: MOLD,
  apply_direction: {
    all: directionsIn(background),
    ...Object.fromEntries(REGIONS.map(({ id }) => [id, directionsIn(background, String(id))])),
  },
  language: LANGUAGES,
});

/** So many unseen programmes make an option worth a tap. */
const ENOUGH = 3;

/** The first thing that the student hasn't said yet, and that still makes a difference. */
export function nextQuestion(background: Background, saved: Preferences, shown: Programme[]) {
  const questions = [
    { save_key: 'ambition_areas', config: AREAS },
    { save_key: 'ambition_direction', config: directionOptions(background) },
    { save_key: 'scheme_preference', config: MOLD },
  ] as const;
  for (const { save_key, config } of questions) {
    const hasEnough = ({ value }: { value: number }) => {
      const wish = { ...saved, [save_key]: String(value) };
      return candidatesFor(background, wish, shown).near.length >= ENOUGH;
    };
    const options = saved[save_key] ? [] : config.filter(hasEnough);
    if (options.length >= 2) return { save_key, config: options };
  }
  return null;
}
