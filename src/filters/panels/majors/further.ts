import { holds, idsIn, toggle, without } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import { settleScore } from '#/filters/frame/score';
import { MapLangRequire, MapMajorMore, MapTuition } from '#/filters/listFilterTables';
import type { Changes, FilterOption, ListFilterQuery } from '#/filters/types';

type Id = FilterOption['id'];
type Range = { min: number; max: number };

export type FurtherTap =
  /** A chip of a group, by the field that holds it. */
  { group: string; id: Id } | { score: string } | { range: Range } | 'reset';

/** The scale of tuition, in units of 10,000 yuan. What lies above the highest number is open. */
export const SCALE = { min: 0, max: 32 };
const HIGHEST = 30;
const NO_TEST_NEEDED = '1';

const EMPTY = {
  edu_years: '',
  lang: '',
  lang_score: '',
  is_interview: '',
  edu_fee: '',
  special_list: '',
  edu_fee_min: '',
  edu_fee_max: '',
} satisfies ListFilterQuery;

export const start = (query: ListFilterQuery): ListFilterQuery => ({ ...EMPTY, ...query });

/** A score that is still being typed counts as far as it goes. */
const settled = (state: ListFilterQuery) => ({
  ...state,
  lang_score: settleScore(state.lang_score, state.lang, MapLangRequire),
});

export function tap(
  state: ListFilterQuery,
  what: FurtherTap,
): { state: ListFilterQuery; count: Changes } {
  const next = what === 'reset' ? EMPTY : { ...state, ...change(state, what) };
  return { state: next, count: settled(next) };
}

function change(state: ListFilterQuery, what: Exclude<FurtherTap, 'reset'>): Changes {
  if ('score' in what) return { lang_score: what.score };
  if ('range' in what) return tuitionIn(what.range);
  const { group, id } = what;
  switch (group) {
    case 'edu_fee':
      return tuitionOf(state, id);
    case 'lang':
      if (String(state.lang) === String(id)) return { lang: '', lang_score: '' };
      return { lang: id, lang_score: String(id) === NO_TEST_NEEDED ? '1' : '' };
    default:
      return { [group]: toggle(state[group], id) };
  }
}

const openAbove = (max: number) => (max > HIGHEST ? '' : max);

/** Chips without a gap between them are one range. */
function tuitionOf({ edu_fee }: ListFilterQuery, id: Id): Changes {
  const isAny = String(id) === '0' && !holds(edu_fee, id);
  const chosen = idsIn(isAny ? '0' : without(toggle(edu_fee, id), 0)).map(Number);
  const chips = MapTuition.filter((chip) => chosen.includes(chip.id));
  const [first, last] = [chips[0], chips.at(-1)];
  const isRun = first && last && last.id - first.id === chips.length - 1;
  return {
    edu_fee: chips.map((chip) => chip.id).join(','),
    edu_fee_min: isRun ? first.min : '',
    edu_fee_max: isRun ? openAbove(last.max) : '',
  };
}

function tuitionIn({ min, max }: Range): Changes {
  const chip = MapTuition.find((one) => one.min === min && one.max === max);
  return {
    edu_fee: String(chip?.id ?? ''),
    edu_fee_min: min || '',
    edu_fee_max: openAbove(max),
  };
}

/** The bounds as numbers; 0 is an open one. */
const boundsOf = ({ edu_fee_min, edu_fee_max }: ListFilterQuery) => ({
  min: Number(edu_fee_min ?? 0),
  max: Number(edu_fee_max ?? 0),
});

/** What the slider shows. */
export function rangeOf(state: ListFilterQuery) {
  const { min, max } = boundsOf(state);
  return {
    min,
    max: max || SCALE.max,
    /** Chips with a gap between them are no range. */
    isBroken: !min && !max && without(state.edu_fee, 0) !== '',
  };
}

export function rangeName(state: ListFilterQuery): string {
  const { min, max } = boundsOf(state);
  if (min) return max ? `${min}-${max}万` : `${min}万以上`;
  return max ? `${max}万以下` : '';
}

export function isFiltered(state: ListFilterQuery, group: string): boolean {
  const { min, max } = boundsOf(state);
  return idsIn(state[group]).length > 0 || (group === 'edu_fee' && min + max > 0);
}

/** What the title of the filter reads. */
function nameOf(state: ListFilterQuery): string {
  const names = MapMajorMore.filter(({ key }) => isFiltered(state, key)).flatMap(
    ({ key, child }) => {
      const ids = idsIn(state[key]);
      // A range without a chip of its own counts, but has no name.
      return ids.length > 0 ? ids.map((id) => optionName(child, id)) : [''];
    },
  );
  const [first = ''] = names;
  return names.length === 0 || (names.length === 1 && first) ? first : `更多（${names.length}）`;
}

export const confirm = (state: ListFilterQuery) => ({
  ...settled(state),
  moreName: nameOf(state),
  moreY: 0,
});
