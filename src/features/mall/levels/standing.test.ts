/*
 * Checks how a level and a contribution become a standing, and what a card then says.
 */
import { memberLevels } from './memberLevels';
import { cardTexts, standingOf } from './standing';

// '3' with '40000' is half way from 30,000 to 50,000: 10,000 * 100 / 20,000 = 50. Level 9 counts
// as the highest.
test.each([
  [1, 0, 'V0', { to: 'V1', progress: 0, remaining: 1 }],
  ['3', '40000', 'V2', { to: 'V3', progress: 50, remaining: 10_000 }],
  [6, 600_000, 'V5', undefined],
  [9, 600_000, 'V5', undefined],
  [null, null, 'V0', { to: 'V1', progress: 0, remaining: 1 }],
])('level %j with %j is %s', (level_id, contribute, name, ascent) => {
  expect(standingOf({ level_id, contribute })).toMatchObject({ current: { name }, ascent });
});

// The third column is an index into memberLevels. join writes undefined as nothing, hence the
// empty parts.
test.each([
  [1, 0, 0, '贡献值 0|还需1贡献值可升级|V1'],
  [1, 0, 1, '贡献值 0|还需1贡献值可升级|'],
  [4, 60_000, 2, '|已达到该等级|'],
  [4, 60_000, 3, '贡献值 60,000|还需40,000贡献值可升级|V4'],
  [4, 20_000, 2, '|还需10,000贡献值可升级|'],
  [6, 500_000, 5, '贡献值 500,000|您已达到最高等级|'],
] as const)('at level %d with %d, the card of V%d', (level_id, contribute, card, texts) => {
  const { own, verdict, ascent } = cardTexts(
    memberLevels[card],
    standingOf({ level_id, contribute }),
  );
  expect([own, verdict, ascent?.to].join('|')).toBe(texts);
});
