/*
 * Turns taps on the background filters into the next query and, at the end, into a result with a
 * title. `change` gives just the fields that a tap alters, and `tap` lays them over the state.
 * `confirm` settles the scores the same way as the count does, so the two agree.
 */
import { idsIn, toggle } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import { settleScore } from '#/filters/frame/score';
import { MapCaseBg } from '#/filters/listFilterTables';
import type { Changes, FilterOption, ListFilterQuery } from '#/filters/types';

const LANGUAGE = 'lang_score_status';

/**
 * Empty if the table has no language group; `scoredTest` then finds nothing.
 */
export const TESTS: readonly FilterOption[] =
  MapCaseBg.find(({ key }) => key === LANGUAGE)?.child ?? [];

type Bound = 'lang_total_score_down' | 'lang_total_score_up';
export type BackgroundTap =
  { group: string; key: FilterOption['key'] } | { bound: Bound; score: string } | 'reset';

const NO_BOUNDS = { lang_total_score_down: '', lang_total_score_up: '' };

/** The test whose scores can be bounded. Who needs none, or has none, gives no scores. */
export const scoredTest = ({ lang_score_status }: ListFilterQuery) =>
  TESTS.find(({ key, max }) => max !== undefined && String(key) === String(lang_score_status));

/** Scores as they filter: one that is still being typed counts as far as it goes. */
function settled(state: ListFilterQuery): ListFilterQuery {
  const { lang_score_status: test, lang_total_score_down, lang_total_score_up } = state;
  return {
    ...state,
    lang_total_score_down: settleScore(lang_total_score_down, test, TESTS),
    lang_total_score_up: settleScore(lang_total_score_up, test, TESTS),
  };
}

export function tap(
  state: ListFilterQuery,
  what: BackgroundTap,
): { state: ListFilterQuery; count: Changes } {
  const next = { ...state, ...change(state, what) };
  // After "6." the state keeps "6." for the input, while the count gets "6".
  return { state: next, count: settled(next) };
}

function change(state: ListFilterQuery, what: BackgroundTap): Changes {
  if (what === 'reset') {
    // Blanks the fields of this panel only. `tap` lays them over the state, so the rest of the
    // query stays.
    return { ...Object.fromEntries(MapCaseBg.map(({ key }) => [key, ''])), ...NO_BOUNDS };
  }
  if ('bound' in what) return { [what.bound]: what.score };
  const { group, key } = what;
  if (group !== LANGUAGE) return { [group]: toggle(state[group], key) };
  // One test at a time, unlike the other groups, which toggle ids in a list. Compared as text,
  // since a key can be 4 or "4". Either way the bounds go, as they were meant for the earlier
  // test.
  const isChosen = String(state[group]) === String(key);
  return { [group]: isChosen ? '' : key, ...NO_BOUNDS };
}

function nameOf(state: ListFilterQuery): string {
  // "1,+1" in one group gives two names and so 背景（2）, while a single id gives its own name.
  const chosen = MapCaseBg.flatMap(({ key, child }) =>
    idsIn(state[key]).map((id) => optionName(child, id)),
  );
  return chosen.length > 1 ? `背景（${chosen.length}）` : (chosen[0] ?? '');
}

export const confirm = (state: ListFilterQuery) => ({
  ...settled(state),
  bgName: nameOf(state),
  bgY: 0,
});
