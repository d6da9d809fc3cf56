/*
 * Taps chips one after another and follows the resulting choice through the title, the matching
 * own rows and the class ids asked of other universities. A second test reads a consultant from
 * good and bad texts. The groups, chips and rows are built on the same few ids, so each expected
 * value can be worked out by hand.
 */
import { matchingRows } from '#/filters/count/countRows';
import type { ChosenClass } from '#/filters/panels/majors/classes';
import { adviserIn } from './adviserIn';
import { NO_CHOICE, similarClasses, titleOf, withChipTapped } from './classChoice';

const business = {
  id: 1,
  name: '商科',
  children: [
    { id: 11, name: '金融' },
    { id: 12, name: '供应链管理' },
  ],
};
const engineering = { id: 2, name: '工科', children: [{ id: 21, name: '机械' }] };
const GROUPS = [business, engineering];
/**
 * Each group gives its own chip and then one for each child with the group's id as parent_id: two
 * groups with three children make five chips.
 */
const CHIPS: ChosenClass[] = GROUPS.flatMap((group): ChosenClass[] => [
  { ...group, type: 'major_first_cate' },
  ...group.children.map((child) => ({
    ...child,
    type: 'major_cate_ids' as const,
    parent_id: group.id,
  })),
]);
/**
 * The group is the tens digit of the class id: 11 and 12 belong to 1, and 21 to 2.
 */
const ROWS = [11, 12, 21].map((id) => ({
  id,
  major_ids: String(Math.floor(id / 10)),
  major_detail_ids: String(id),
}));

// The order of taps matters: a group tapped after its class takes the class in, a class tapped
// after its group narrows the choice to that class, and a second tap on the same chip takes it
// off.
test.each([
  ['金融', '金融', [11], '11'],
  ['供应链管理', '供应链...', [12], '12'],
  ['金融 供应链管理', '商科（2）', [11, 12], '11,12'],
  ['金融 机械', '筛选（2）', [11, 21], '11,21'],
  ['机械 商科', '筛选（2）', [11, 12], '11,12,21'],
  ['金融 商科', '商科', [11, 12], '11,12'],
  ['商科 金融', '金融', [11], '11'],
  ['金融 金融', '', [11, 12, 21], ''],
])('after the chips %s the title reads "%s"', (names, title, own, similar) => {
  // Each name is looked up among the chips, and the taps are folded from NO_CHOICE on, each
  // starting from the choice that the one before left.
  const choice = names
    .split(' ')
    .flatMap((name) => CHIPS.filter((chip) => chip.name === name))
    .reduce((before, chip) => withChipTapped(before, chip, GROUPS), NO_CHOICE);
  expect(titleOf(choice)).toBe(title);
  expect(matchingRows(ROWS, choice).map(({ id }) => id)).toEqual(own);
  expect(similarClasses(choice, GROUPS)).toBe(similar);
});

test("an address's consultant is a record with texts in it, or nobody", () => {
  expect(['', undefined, '{', '[1]', '7'].map(adviserIn)).toEqual([null, null, null, null, null]);
  expect(adviserIn('{"id":"3","name":{"a":1}}')).toMatchObject({ id: 3, name: '' });
  expect(adviserIn('{"exclusive_id":0}')).toMatchObject({ exclusive_id: '' });
});
