/*
 * Tests the region choice through the store, with the server call mocked, and the address rules as
 * plain functions.
 */
import { api } from '#/api/catalogue';
import { formOf, maskPhone, savedFields } from './addressRules';
import type { RegionNode } from './pickRegion';
import { RegionPickStore } from './RegionPickStore';

/**
 * The id repeats the name behind a "#", so an expected string shows which names and which id were
 * confirmed.
 */
const region = (name: string, ...children: RegionNode[]): RegionNode => ({
  id: `#${name}`,
  name,
  children,
});
/**
 * Covers a last level with an empty list of children and one with null, and chains of only
 * children of different lengths.
 */
const REGIONS = [
  region('粤', region('深', region('福田'), region('南山')), region('莞')),
  region('京', region('京市', region('东城'), region('西城'))),
  region('澳', region('半岛', region('花地', region('街')))),
  { id: '#港', name: '港', children: null },
];

// Each case gives the picks as tab and item index, the tab names afterwards and the confirmed
// results. In the second, 莞 is picked on tab 1 after 深: the third tab is cut off, and 莞 has no
// children, so it is confirmed at once.
test.each<[string, [number, number][], string, string[]]>([
  [
    'down to a district',
    [
      [0, 0],
      [1, 0],
      [2, 1],
    ],
    '粤 深 南山',
    ['粤深南山 #南山'],
  ],
  [
    'back to a city without districts',
    [
      [0, 0],
      [1, 0],
      [1, 1],
    ],
    '粤 莞',
    ['粤莞 #莞'],
  ],
  ['past an only city', [[0, 1]], '京 京市 请选择', []],
  ['along only children', [[0, 2]], '澳 半岛 花地 街', ['澳半岛花地 #街']],
  ['of a first level alone', [[0, 3]], '港', ['港 #港']],
  [
    'of what is not there',
    [
      [1, 0],
      [0, 9],
    ],
    '请选择',
    [],
  ],
])('picks %s', async (_, picks, tabs, expected) => {
  // The two answers are used up in this order: a record that is no array leads to "error", then
  // the tree loads.
  jest
    .spyOn(api, 'getAreas')
    .mockResolvedValueOnce({ code: 400, message: '', data: {} })
    .mockResolvedValueOnce({ code: 1, message: '', data: REGIONS });
  const store = new RegionPickStore();
  const results: string[] = [];
  // Set once, before both loads, so the results also show that a load keeps the receiver.
  store.updateRegionParam({ onConfirm: (names, id) => results.push(`${names.join('')} ${id}`) });
  await store.quaryAreas();
  expect(store.status).toBe('error');
  await store.quaryAreas();

  for (const pick of picks) store.updateSelect(...pick);
  expect(store.pages.map(({ name }) => name).join(' ')).toBe(tabs);
  // The last tab is selected even after picks that were turned down, where one open tab and index
  // 0 remain.
  expect([store.selectTab, results]).toEqual([store.pages.length - 1, expected]);
});

test('a phone is masked when it begins with eight digits', () => {
  // "12345678" keeps 123, hides 4567 and needs the 8 behind them; seven digits have nothing left
  // to follow, and a leading "+" stops the match.
  const phones = ['13812345678', '12345678', '1234567', '+8613812345678', '138****5678', null];
  expect(phones.map(maskPhone)).toEqual([
    '138****5678',
    '123****8',
    '1234567',
    '+8613812345678',
    '138****5678',
    '',
  ]);
});

test('only a whole address is sent, and a masked phone as it is', () => {
  const fields = {
    receiver_name: '林',
    phone: '139****0003',
    city_id: 5,
    address: '路',
    is_default: 1,
  };
  expect(savedFields(formOf({ id: 2, ...fields, province_name: '粤' }))).toEqual(fields);
  // A null city_id becomes an empty field in the form, which is enough to hold the whole address
  // back.
  expect(savedFields(formOf({ id: 2, ...fields, city_id: null }))).toBeNull();
});
