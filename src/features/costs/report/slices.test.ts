/*
 * Pins down where the cards stand, how a share is written and how slicesOf copes with incomplete
 * items.
 */
import { cardPlace, shareText, slicesOf } from './slices';

/**
 * Four equal slices have their middles at 45, 135, 225 and 315 degrees, so the first and the last
 * both face up and share this place.
 */
const ABOVE = { left: 98, top: -34 };

test.each([
  [[3], [{ left: 98, top: 136 }]],
  [
    [1, 1],
    [
      { right: -2, top: 52 },
      { left: -2, top: 52 },
    ],
  ],
  [
    [1, 1, 1, 1],
    [ABOVE, { right: -2, top: 122 }, { left: -2, top: 122 }, ABOVE],
  ],
  [[0], [{ left: 98, top: 26 }]],
])('the cards of the slices %j', (values, places) => {
  expect(values.map((_, index) => cardPlace(values, index))).toEqual(places);
});

test('a share has one decimal, also of a sum of 0', () => {
  expect([shareText(3.5, [3.5, 24.5]), shareText(0, [0])]).toEqual([
    '3.5万 (12.5%)',
    '0.0万 (0.0%)',
  ]);
});

test('items become slices, whatever they lack', () => {
  const items = [
    { id: 9, fee_type: '签证', fee: '0.6' },
    { id: 9, fee: '待定' },
    {},
    {},
    {},
    {},
    {},
  ];
  const slices = slicesOf({ prepare_fee_items: items }, 'plan');
  expect(slices.slice(0, 3).map(({ id, value, icon }) => [id, value, icon])).toEqual([
    ['plan-9', 0.6, 'icon-qianzheng'],
    ['plan-9', 0, undefined],
    ['plan-2', 0, undefined],
  ]);
  // The seventh item has index 6, and 6 % 6 is 0, so the palette starts again at its first colour.
  expect(slices[6]?.color).toBe('#39F000');
  expect(slicesOf({ life_fee_items: {} as never }, 'study')).toEqual([]);
});
