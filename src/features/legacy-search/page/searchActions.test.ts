import { postClick } from '#/api/analytics/postClick';
import { post } from '#/api/client/post';
import { config } from '#/core/settings/config';
import { newRouteTo } from '#/navigation/newRouteTo';
import { openResult, submitSearch, tapHotWord } from './searchActions';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/postClick');
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

function effectsOf(act: (keep: (kept: unknown) => void) => void) {
  jest.clearAllMocks();
  const keep = jest.fn();
  act(keep);
  return {
    opens: jest.mocked(newRouteTo).mock.lastCall?.[0],
    kept: keep.mock.lastCall?.[0],
    reported: jest.mocked(post).mock.lastCall?.[1]?.hotKeywordType,
    clicked: jest.mocked(postClick).mock.lastCall?.[2]?.module_name,
  };
}

const link = { keyword: '费用', type: 2, harf: 'costcalculator' };
const search = (keyword: string) => ({
  opens: `searchresult?keyword=${encodeURIComponent(keyword)}`,
  kept: { keyword, id: '' },
  clicked: keyword,
});

test.each([
  ['SESame', 'sesame', {}, { opens: 'debugpage' }],
  ['sesame ', 'sesame', {}, search('sesame ')],
  ['', '', {}, {}],
  ['费用', '', {}, { opens: 'costcalculator', reported: 2 }],
  ['A&B #1', '', link, search('A&B #1')],
  ['  ', '', link, search('  ')],
  ['', '', link, { opens: 'costcalculator', reported: 1 }],
  ['', '', { ...link, type: 1 }, {}],
  ['', '', { ...link, keyword: '搜索' }, {}],
])('submitting "%s" with the access word "%s" under %j', (text, debugWord, inframe, expected) => {
  jest.replaceProperty(config, 'debugWord', debugWord);
  const hints = { inframe, hideframe: [link] };
  expect(effectsOf((keep) => submitSearch(text, hints, keep))).toEqual(expected);
});

test('a hot word fills the box, unless it is a link', () => {
  const tap = (word: object) => effectsOf((fill) => tapHotWord(word, fill));
  expect(tap({ ...link, type: 1 })).toEqual({ kept: '费用', clicked: '费用' });
  expect(tap(link)).toEqual({ opens: 'costcalculator', reported: 1, clicked: '费用' });
});

test('an entry passes on as much of its school as it knows', () => {
  const opens = (entry: object) => effectsOf(() => openResult({ keyword: 'a', ...entry })).opens;
  expect(opens({ id: 3, univ_type: 2 })).toBe('searchresult?keyword=a&univ_id=3&coll_type=2');
  expect(opens({ id: null, univ_type: 0, href: 'vip' })).toBe('searchresult?keyword=a');
});
