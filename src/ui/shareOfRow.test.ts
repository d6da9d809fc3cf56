import { shareOfRow } from './shareOfRow';

/** In the numbers of the phones' layout engine. */
const float = Math.fround;
const widthOf = (share: string, row: number) =>
  float(float(float(Number.parseFloat(share)) * row) * float(0.01));

// 1080 pixels at a density of 2.75, less a card's padding.
test.each([2, 3, 4, 5, 6])('%d tiles fit on a common Android phone', (count) => {
  const row = float(1080 / 2.75 - 50);
  const tile = widthOf(shareOfRow(count), row);
  const all = Array.from({ length: count }, () => tile).reduce((sum, width) => float(sum + width));
  expect(all).toBeLessThanOrEqual(row);
  expect(all).toBeGreaterThan(row - 1);
});
