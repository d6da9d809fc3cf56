import { withStandIns } from './standIns.ts';

test('a stand-in takes the place of an id, also inside a list of records', () => {
  const fields = (id: unknown) => ({ major_id: id, items: [{ id, type: 2 }], keyword: '72114' });
  expect(withStandIns(fields(72114))).toEqual(fields('37'));
});
