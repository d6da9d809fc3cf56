import { featureTag } from './featureTag';

test.each([
  [{ has_camp: 1, advance_batch: 1, is_new: 1 }, undefined, 'camp'],
  [{ has_camp: 0, is_new: '1' }, '', 'new'],
  [{ has_camp: 1, is_new: 1 }, '1,2', 'new'],
  [{ is_new: 1 }, '4', undefined],
  [{ advance_batch: 1, is_new: 1 }, '3,4', 'advance'],
])('%j in a list filtered by %p is tagged %p', (flags, special_list, name) => {
  expect(featureTag({ id: 1, ...flags }, special_list)?.name).toBe(name);
});
