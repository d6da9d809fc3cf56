/*
 * Checks the pure rules of the list without drawing anything: how ticks become ids and labels, how
 * a filter becomes a request, and what a post's date line says at a given moment.
 */
import { dateLine } from './dateLine';
import {
  deliveryTypeOf,
  labelsOf,
  listFields,
  type MajorMenuState,
  NO_FILTER,
  NO_MAJOR,
  subCateOf,
} from './internshipFilter';

/**
 * Ids count from 1, so 商科 has the majors 1 and 2.
 */
const named = (...names: string[]) => names.map((name, index) => ({ id: index + 1, name }));

const OPTIONS = {
  company_type: named('外企', '国企'),
  grade: [{ id: 2025, name: '2025级' }],
  major_cate: [
    { name: '商科', children: named('金融', '会计') },
    { name: '工科', children: [{ id: 12, name: '计算机' }] },
    { name: '其他', children: null },
  ],
};

test.each<[MajorMenuState['index'], string, string, string]>([
  [null, '', '', ''],
  [0, '', '1,2', '商科'],
  [0, '1,2', '1,2', '商科(2)'],
  [null, '2,12', '2,12', '不限(2)'],
  [null, '12', '12', '计算机'],
  [2, '', '', '其他'],
])('category %s with ticks "%s" asks for "%s" and reads "%s"', (index, ids, asked, label) => {
  const choice = { index, ids, offset: 0 };
  expect([subCateOf(OPTIONS, choice), labelsOf(OPTIONS, NO_FILTER, choice).major]).toEqual([
    asked,
    label,
  ]);
});

test('a filter as the request, in the order of its sign, and as labels', () => {
  // The options have no `internship_location`, so area 7 finds no name and its label is ''. The
  // grade is the string '2025' against the option's number 2025, and must still match.
  const filter = { ...NO_FILTER, companyType: '1,2', internshipArea: '7', gradeLevel: '2025' };
  // `Object.values` follows the order in which `listFields` writes its keys, so moving a key there
  // fails here.
  expect(Object.values(listFields(filter, 3))).toEqual(['1,2', '7', 1, '', 3, 20, '2025', '']);
  expect(listFields(NO_FILTER, 1).session).toBeNull();
  expect(labelsOf(OPTIONS, filter, NO_MAJOR)).toEqual({
    companyType: '类型(2)',
    area: '',
    grade: '2025级',
    major: '',
    way: '网申投递',
  });
});

test('any type but 0 opens the referrals', () => {
  expect([undefined, '', 0, '0', '1', 2].map(deliveryTypeOf)).toEqual([1, 1, 1, 1, 2, 2]);
});

// The rows lie a minute or so on either side of each limit: one day for type 1, seven for type 2.
// The last row's date is no day at all, and such a post stays open.
test.each([
  ['1', '2026-05-12', '05-12T23:59', '截止'],
  [1, '2026-05-12', '05-13T00:01', '已截止'],
  [2, '2026-05-05', '05-11T23:59', '发布'],
  ['2', '2026-05-05', '05-12T00:01', '已失效'],
  [1, '招满即止', '05-12T12:00', '截止'],
])(
  'a post of way %p dated %s reads at %s in Beijing: %s',
  (internship_type, internship_time, now, word) => {
    const line = dateLine(
      { id: 1, internship_type, internship_time },
      Date.parse(`2026-${now}+08:00`),
    );
    // Both words for a post that is over begin with 已, and then no date may be left.
    expect(line).toEqual({ word, date: word.startsWith('已') ? undefined : internship_time });
  },
);
