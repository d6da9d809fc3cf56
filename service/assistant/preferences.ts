import { STUDY_CLASSES, type StudyClass } from '../data/directions.ts';
import { REGIONS } from '../data/regions.ts';
import { findProgrammes } from '../find/findProgrammes.ts';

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

export const DIRECTIONS = STUDY_CLASSES.flatMap(({ directions }) => directions);

/** The directions open to a class that some university of these regions teaches. */
function directionsIn(own: StudyClass, area_id = '') {
  const taught = new Set(findProgrammes({ area_id }).map(({ direction }) => direction));
  return [
    ...new Set([...own.directions, ...DIRECTIONS.filter((one) => CROSSINGS.includes(one.name))]),
  ]
    .filter((direction) => taught.has(direction))
    .map(({ id, name }) => ({ value: id, title: name }));
}

const MOLD = STYLES.map(({ value, title }) => ({ value, title }));

export const preferenceOptions = (own: StudyClass) => ({
  area: AREAS,
  mold: MOLD,
  apply_direction: {
    all: directionsIn(own),
    ...Object.fromEntries(REGIONS.map(({ id }) => [id, directionsIn(own, String(id))])),
  },
  language: LANGUAGES,
});

/** The first thing that the student hasn't said yet. */
export function nextQuestion(own: StudyClass, saved: Preferences) {
  const questions = [
    { save_key: 'ambition_areas', config: AREAS },
    { save_key: 'ambition_direction', config: directionsIn(own, saved.ambition_areas) },
    { save_key: 'scheme_preference', config: MOLD },
  ] as const;
  return questions.find(({ save_key }) => !saved[save_key]) ?? null;
}
