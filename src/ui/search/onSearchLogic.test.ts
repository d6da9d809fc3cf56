import { api } from '#/api/catalogue';
import { createStores } from '#/app/createStores';
import { parseQueryString } from '#/core/addresses/queryString';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { onSearchLogic } from './onSearchLogic';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const hideframe = [{ keyword: '费用', harf: 'costcalculator' }, { keyword: '暗号' }];
const results = (word: string) =>
  `searchresultv2?keyword=${encodeURIComponent(word)}&search_type=2&click_source=1`;
const typed = (keyword: string) => ({ keyword, id: '', search_type: 2 });

function submit(text: string, { inframe = {}, stay = false, debugWord = 'sesame' } = {}) {
  jest.restoreAllMocks();
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 12) });
  jest.replaceProperty(config, 'debugWord', debugWord);
  createStores();
  const did: Record<string, unknown> = {};
  jest.mocked(newRouteTo).mockImplementation((address) => Object.assign(did, { opens: address }));
  Object.defineProperty(stores, 'onePassStore', {
    configurable: true,
    writable: true,
    value: { login: (address: string) => Object.assign(did, { gate: address }) },
  });
  jest.spyOn(api, 'recordSearch').mockImplementation(async (...reported) => {
    did.reported = reported;
    return { code: 0, message: '', data: null };
  });
  onSearchLogic(
    { placeHoldRes: { inframe, hideframe } },
    text,
    (entry) => Object.assign(did, { entry }),
    ({ search_name, search_type }) => Object.assign(did, { logged: [search_name, search_type] }),
    stay,
  );
  return did;
}

afterEach(() => jest.useRealTimers());

const search = (word: string) => ({
  reported: [word, 0],
  entry: typed(word),
  opens: results(word),
});
const link = {
  reported: ['费用', 2],
  entry: { ...hideframe[0], isHref: 1, href: 'costcalculator', search_type: 2 },
  gate: 'costcalculator',
  logged: ['费用', 2],
};

test.each([
  [' SESAME@20270131 ', { stay: true }, { opens: 'debugpage' }],
  ['sesame@20270130', {}, search('sesame@20270130')],
  ['@20270131', { debugWord: '' }, search('@20270131')],
  ['费用', {}, link],
  ['费用', { stay: true }, link],
  ['费用 ', {}, search('费用 ')],
  ['暗号', {}, { ...search('暗号'), reported: ['暗号', 2], logged: ['暗号', 2] }],
  ['金融', { stay: true }, { reported: ['金融', 0], entry: typed('金融') }],
  ['', {}, {}],
  [
    '',
    { inframe: { keyword: '费用' } },
    { reported: ['费用', 1], logged: ['费用', 1], opens: results('费用') },
  ],
  [
    '',
    { inframe: { keyword: '选校', harf: 'aipickschool' } },
    { reported: ['选校', 1], logged: ['选校', 1], gate: 'aipickschool' },
  ],
])('"%s" with %j', (text, options, expected) => {
  expect(submit(text, options)).toEqual(expected);
});

test('a word with the signs of an address arrives whole', () => {
  const word = 'A&B #1 50%?';
  for (const { opens } of [submit(word), submit('', { inframe: { keyword: word } })]) {
    expect(parseQueryString(String(opens)).keyword).toBe(word);
  }
});
