/*
 * Tests the rules behind a case's page: which sections have a view, when the foot has two buttons,
 * how a GPA scale is worded, what the share note says and which page owns the offer viewer.
 * Sections and notes are checked as plain return values without drawing a page. The foot and the
 * viewer work on the shared stores, which are created anew before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { readShowModal } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import type { CaseDetail } from './CaseDetail';
import { gpaScale, hasTwoButtonFoot } from './caseRules';
import { caseSections } from './caseSections';
import { caseShare } from './caseShare';
import { useOfferViewer } from './useOfferViewer';

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names start with "mock". The object is read inside the arrow function, at a time when it
 * has its value.
 */
const mockNavigation = { setOptions: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
beforeEach(() => createStores());

const adviser = (id: number) => [
  { id, name: '许', ava: '', level: '', position: '', talk_number: 1 },
];
/**
 * The first offer has the id '1' that the tests pass as the page's own case, so it counts as the
 * current one and 乙 as the other.
 */
const OFFERS = [
  { id_news: 1, title_news: '甲' },
  { id_news: 2, title_news: '乙' },
];

// Empty lists, null and '' hide a section just as a missing field does, and a single offer is too
// few for 全部Offer. The teacher shows only when both lists start with the same id: 2 against 1
// gives no 服务导师, 1 against 1 does.
test.each<[CaseDetail, string]>([
  [{}, '录取详情'],
  [{ exp: [], stories: null, avatar_news: '', all_offer: OFFERS.slice(1) }, '录取详情'],
  [{ check_advisers: adviser(1), service_teacher: adviser(2), exp: [{}] }, '录取详情 主要经历'],
  [
    {
      check_advisers: adviser(1),
      service_teacher: adviser(1),
      avatar_news: 'a',
      all_offer: OFFERS,
    },
    '录取详情 服务导师 Offer展示 全部Offer',
  ],
])('the sections of %j', (detail, expected) => {
  const page = { askTeacher() {}, enlarge() {}, cases: null };
  const shown = caseSections({ id: '1', detail, go() {} }, page).filter(({ view }) => view);
  expect(shown.map(({ name }) => name).join(' ')).toBe(expected);
});

// The first and third rows differ only in check_advisers. A missing list means that nothing is
// known and gives false, while an empty one says that there is no consultant and can give true.
test.each<[CaseDetail, string | undefined, boolean]>([
  [{ booth_adviser: adviser(16800) }, undefined, false],
  [{ booth_adviser: adviser(16800), check_advisers: adviser(1) }, '5', false],
  [{ booth_adviser: adviser(16800), check_advisers: [] }, undefined, true],
  [{ booth_adviser: adviser(1), check_advisers: [] }, '5', true],
  [{ booth_adviser: adviser(1), check_advisers: [] }, '4', false],
])('the foot of %j for degree %s has two buttons: %s', (detail, degrees, expected) => {
  // The degree is put into the shared stores because hasTwoButtonFoot takes only the case.
  Object.assign(stores, { userStore: { info: { degrees } } });
  expect(hasTwoButtonFoot(detail)).toBe(expected);
});

// The text keeps the scale as it was written, '4.0', though the range is checked on the number. A
// worth of 0 counts as unknown, and a scale of 100 gives null because the upper bound is excluded.
test.each([
  [4, '88.0', { text: ' / 4 相当于百分制成绩', percent: 88 }],
  ['4.0', 0, { text: ' / 4.0', percent: null }],
  [100, 85, null],
  [undefined, 85, null],
])('a GPA out of %s worth %s', (gpa_full_score, gpa_percent_score, expected) => {
  expect(gpaScale({ gpa_full_score, gpa_percent_score })).toEqual(expected);
});

test('the note tells what is known, and names only the other offers', () => {
  const tags = '#Orvane留学 #Orvane留学App \n';
  // Unknown names leave bare # signs in the tag line. The empty `langs` together with no GPA drops
  // the separator after the scores, so only two dashes remain.
  expect(caseShare('1', { langs: [] }).shareXhsText).toBe(
    `姓名：\n-\n-\n#留学 #留学 #offer # # ${tags}`,
  );

  // Ten and ten characters make 20, over the limit of 17, so the title keeps the university alone.
  const [univ_name, major_name] = ['校'.repeat(10), '业'.repeat(10)];
  const marks = { gpa_score: 3.6, gpa_full_score: 4, gpa_percent_score: 88 };
  expect(caseShare('1', { univ_name, major_name, ...marks, all_offer: OFFERS })).toMatchObject({
    shareXhsTitle: `${univ_name}offer`,
    shareXhsText: `姓名：\n-\n录取学校：${univ_name}\n录取专业：${major_name}\n-\n均分成绩：3.6 / 4 相当于百分制成绩88分\n-\n其他offer：\n乙\n-\n#留学 #留学 #${univ_name}offer # #${major_name} ${tags}`,
  });
});

test('only the page that opened the viewer shows it, and takes it along when it goes', () => {
  // Three pages share one image store, as they would in a navigation stack.
  const [first, second, third] = [1, 2, 3].map(() => renderHook(useOfferViewer));
  // The hook's result is read from its last render, so both pages are rendered again before they
  // are compared.
  const redraw = () => [first, second].map((page) => page?.rerender({}));
  act(() => first?.result.current.open('a.png'));
  act(() => stores.imageStore.closeCaseModal());
  redraw();

  // The first page opened the viewer earlier and must not show the second one's picture. The third
  // never opened it, so its unmounting must leave the viewer open.
  act(() => second?.result.current.open('b.png'));
  third?.unmount();
  redraw();
  expect([first, second].map((page) => page?.result.current.isOpen)).toEqual([false, true]);
  expect(mockNavigation.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });

  // When the owner goes, the viewer must close and the modal lock must be released with it.
  second?.unmount();
  expect([stores.imageStore.isCaseModalOpen, readShowModal()]).toEqual([false, false]);
});
