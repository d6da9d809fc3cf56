/*
 * Sends lists of taps through `tap` of the two modules and checks what `confirm` makes of the
 * final state. A row gives the taps, the fields expected and the title; rows for the extras also
 * give the groups shown. Only the state is carried from tap to tap, so the counts that `tap`
 * returns are not checked.
 */
import { MapCaseMore } from '../../listFilterTables';
import type { ListFilterQuery } from '../../types';
import * as background from './background';
import * as extras from './extras';

const ielts = { group: 'lang_score_status', key: 3 };
/**
 * Text here and a number above, so that both kinds of key are covered. The row that taps a test
 * twice sends "4" and then 4, and expects the test to go out.
 */
const toefl = { group: 'lang_score_status', key: '4' };
const least = (score: string) => ({ bound: 'lang_total_score_down', score }) as const;

// The expected titles are names from the real tables, so renaming an option there breaks its row.
test.each<[string, background.BackgroundTap[], ListFilterQuery, string]>([
  ['one choice', [{ group: 'bmajortype', key: 1 }], { bmajortype: '1' }, '985院校'],
  [
    'both of a group, as text',
    ['1', '+1'].map((key) => ({ group: 'current_status', key })),
    { current_status: '1,+1' },
    '背景（2）',
  ],
  ['a test with its score', [ielts, least('6.5')], { lang_total_score_down: '6.5' }, '雅思'],
  ['a score without its digit', [ielts, least('6.')], { lang_total_score_down: '6' }, '雅思'],
  [
    'another test',
    [ielts, least('6.5'), toefl],
    { lang_score_status: '4', lang_total_score_down: '' },
    '托福',
  ],
  ['a test twice', [toefl, { ...toefl, key: 4 }], { lang_score_status: '' }, ''],
  [
    'all taken back',
    [{ group: 'gpa_news', key: 2 }, ielts, least('7'), 'reset'],
    { gpa_news: '', lang_score_status: '', lang_total_score_down: '' },
    '',
  ],
])('background: %s', (_, taps, fields, bgName) => {
  const state = taps.reduce((before, tap) => background.tap(before, tap).state, {});
  // `toMatchObject` passes over fields that are not listed, so a row names only those it is about.
  expect(background.confirm(state)).toMatchObject({ ...fields, bgName, bgY: 0 });
});

const [ranking, ...others] = MapCaseMore;
/**
 * `offer_kind` is not among the named groups of the extras. It shows that a reset also clears a
 * group known only from the list.
 */
const groups = [
  ...others,
  { key: 'offer_kind', name: '录取方式', child: [{ key: 1, name: '奖学金' }] },
];
const withRank = { ranking, groups };
const year = { group: 'year_aply', key: 1 };

test.each<[string, extras.ExtrasGroups, extras.ExtrasTap[], ListFilterQuery, string]>([
  ['a ranking', withRank, [{ brand: 'qs_rank' }], { rank_params: '' }, 'QS排名'],
  ['its band', withRank, [{ brand: 'qs_rank' }, { band: 1 }], { rank_params: '1' }, 'QS 1-50'],
  [
    'any band, twice',
    withRank,
    [{ brand: 'qs_rank' }, { band: 0 }, { band: 0 }],
    { rank_type: 'qs_rank', rank_params: '' },
    'QS排名',
  ],
  ['a band and a year', withRank, [{ brand: 'qs_rank' }, { band: 1 }, year], {}, '更多（2）'],
  ['a year', { groups }, [year], { year_aply: '1', rank_type: 'times_rank' }, '2024'],
  [
    'all taken back, a new group too',
    withRank,
    [year, { group: 'offer_kind', key: 1 }, 'reset'],
    { year_aply: '', offer_kind: '', rank_type: '', rank_params: '' },
    '',
  ],
  [
    'all taken back where the ranking has its own title',
    { groups },
    [year, 'reset'],
    { year_aply: '', rank_type: 'times_rank' },
    '',
  ],
])('extras: %s', (_, shown, taps, fields, moreName) => {
  // The preset rank shows what a reset leaves alone: `times_rank` is emptied where a ranking is
  // shown and stays where only `groups` is given.
  const start = extras.start({ rank_type: 'times_rank' });
  const state = taps.reduce((before, tap) => extras.tap(before, tap, shown).state, start);
  expect(extras.confirm(state, shown)).toMatchObject({ ...fields, moreName, moreY: 0 });
});
