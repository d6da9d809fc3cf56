import { citiesOf } from '../data/cities.ts';
import { REGIONS } from '../data/regions.ts';
import { budgetReport, collegeCosts } from './budget.ts';

const ANSWER = '1:7,2:701,3:6,4:1,5:2,6:2,7:2,8:2,9:2';

test.each(['1:12', '2:705', '3:4', '4:2', '5:3', '6:1', '7:3', '8:1', '9:3'])(
  'the answer %s changes the total, which its items add up to',
  (change) => {
    const { total_fee, life_fee_items, prepare_fee_items } = budgetReport(`${ANSWER},${change}`);
    expect(total_fee).not.toBe(budgetReport(ANSWER).total_fee);
    const items = [...life_fee_items, ...prepare_fee_items];
    expect(items.reduce((sum, { fee }) => sum + fee, 0)).toBeCloseTo(total_fee);
  },
);

test('a year costs as much as at the universities listed below it', () => {
  for (const { id } of REGIONS.flatMap(citiesOf)) {
    for (const field of [1, 4, 5, 6]) {
      const answer = `1:${Math.floor(id / 100)},2:${id},3:${field}`;
      const fees = collegeCosts(answer).map(({ total_fee }) => total_fee);
      const { tuition_fee } = budgetReport(answer);
      const isBetween = tuition_fee >= Math.min(...fees) && tuition_fee <= Math.max(...fees);
      expect([answer, fees.length === 0 || isBetween]).toEqual([answer, true]);
    }
  }
});
