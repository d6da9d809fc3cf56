/*
 * Checks the two rank states, with regions and alone, by folding taps through `tap` and comparing
 * what `confirm` returns. The expected titles also cover the names that rankChoice and the region
 * list supply.
 */
import * as areaRank from './areaRank';
import * as rank from './rank';

/**
 * Keys are numbers and strings on purpose of the lookup: a tap on 10 has to find "10".
 */
const AREAS = [
  { key: 7, name: '英国' },
  { key: '10', name: '新加坡' },
  { key: 12, name: '美国' },
];
const ANY_BAND = { band: 0 };

// The four expected fields are `left_id`, `area_id`, `rank_type` and `rank_params`, in this order.
// A new ranking empties the bands but keeps "1" in `left_id`.
test.each<[string, areaRank.AreaRankTap[], string[], string]>([
  ['one region', [{ area: 10 }], ['', '10', '', ''], '新加坡'],
  ['a region twice', [{ area: 7 }, { area: 7 }], ['', '', '', ''], ''],
  ['regions, then any', [{ area: 7 }, { area: 12 }, 'anyArea'], ['0', '', '', ''], '不限'],
  ['any, then a region', ['anyArea', { area: 7 }], ['', '7', '', ''], '英国'],
  ['one band', [{ band: 1 }], ['', '', 'qs_rank', '1'], 'QS 1-50'],
  [
    'the American bands',
    [{ area: 12 }, { band: 1 }],
    ['', '12', 'news_rank', '1'],
    '地区/排名（2）',
  ],
  ['any band', [ANY_BAND], ['1', '', 'qs_rank', '0'], '地区/排名（2）'],
  ['any band, then a band', [ANY_BAND, { band: 2 }], ['', '', 'qs_rank', '2'], 'QS 51-100'],
  ['any band twice', [ANY_BAND, ANY_BAND], ['', '', '', ''], ''],
  [
    'any band, then a ranking',
    [ANY_BAND, { brand: 'times_rank' }],
    ['1', '', 'times_rank', ''],
    '不限',
  ],
  [
    'any band on both sides of a ranking',
    ['anyArea', ANY_BAND, { brand: 'times_rank' }, ANY_BAND],
    ['0,1', '', 'times_rank', '0'],
    '地区/排名（2）',
  ],
  ['all taken back', ['anyArea', ANY_BAND, 'reset'], ['', '', '', ''], ''],
])('regions and rank: %s', (_, taps, fields, area_rank_name) => {
  const state = taps.reduce((before, tap) => areaRank.tap(before, tap).state, areaRank.start({}));
  const [left_id, area_id, rank_type, rank_params] = fields;
  expect(areaRank.confirm(state, AREAS)).toEqual({
    left_id,
    area_id,
    rank_type,
    rank_params,
    area_rank_name,
  });
});

// The tap replaces band 3 by "0" in the state, and the count must then carry no band, though it
// still names the ranking.
test('any region and any band count without a filter', () => {
  const state = areaRank.start({ left_id: '0', rank_type: 'qs_rank', rank_params: '3' });
  expect(areaRank.tap(state, ANY_BAND).count).toMatchObject({
    area_id: '',
    rank_type: 'qs_rank',
    rank_params: '',
  });
});

// The first column holds the regions: "12" alone begins with the American ranking, "12,7" with QS.
// The second tap on any band clears the ranking as well.
test.each<[string, Parameters<typeof rank.tap>[1][], rank_type: string, bands: string, string]>([
  ['7', [{ band: 1 }, { band: 3 }], 'qs_rank', '1,3', 'QS（2）'],
  ['12', [{ band: 1 }], 'news_rank', '1', 'U.S. News 1-20'],
  ['12,7', [{ band: 1 }], 'qs_rank', '1', 'QS 1-50'],
  ['12', [{ brand: 'times_rank' }], 'times_rank', '', 'Times'],
  ['', [{ band: 2 }, ANY_BAND], 'qs_rank', '0', 'QS 不限'],
  ['', [ANY_BAND, ANY_BAND], '', '', ''],
  ['', [{ band: 2 }, 'reset'], '', '', ''],
])('rank alone, for the regions "%s": %j', (area_id, taps, rank_type, rank_params, name) => {
  const state = taps.reduce((before, tap) => rank.tap(before, tap, area_id).state, rank.start({}));
  expect(rank.confirm(state)).toEqual({ rank_type, rank_params, name });
});
