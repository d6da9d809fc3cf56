/*
 * Checks the programme page without rendering it: which sections a record yields, what the share
 * note says, how sharing reacts to a double tap, and how the history is stored.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ClickTypes } from '#/api/analytics';
import { createStores } from '#/app/createStores';
import { appStorage } from '#/core/storage/appStorage';
import { normalizeMajorCourseData } from '../majorCache';
import type { MajorInfo } from '../records';
import { programmeSections } from './programmeSections';
import { sheetFields } from './programmeShare';
import { saveHistory } from './saveHistory';
import type { ProgrammeExtras } from './useProgrammeExtras';
import { useProgrammeShare } from './useProgrammeShare';

// The rest of the library stays real. The focus hook is replaced by a plain effect, which runs
// without a navigator around the hook under test.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // `require` is used inside the factory because Jest hoists mocks above the imports and refuses
  // outside variables there.
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));
// The share test installs fake timers; restoring them here keeps them out of the tests that
// follow.
afterEach(() => jest.useRealTimers());

/**
 * Carries just enough to open each section it covers: an empty object is truthy, and a list with
 * one empty entry has a length.
 */
const FULL: MajorInfo = {
  limit: '<p>学士</p>',
  track: [{}],
  job_report: {},
  record_list: [{}],
  newest_apply_info: {},
  appoffer_report: { report_id: 1, title: '', url: '' },
};
const COURSES = { courses: normalizeMajorCourseData({ course_list: [{}] }) };

// The first row has only empty values, including a video count of 3 with no list, and yields
// nothing beyond the head. In the third, `limit` is set but the requirements stay away, because an
// American programme reads `pre_course` instead. The last leaves `courses` undefined and has goals
// that are empty once cleaned.
test.each<[MajorInfo, ProgrammeExtras, string]>([
  [{ base: null, lang: [], mianshi: null }, { information: { video: { count: 3, list: [] } } }, ''],
  [{ ...FULL, base: { country_id: '7' } }, COURSES, '申请要求 课程设置 就业报告 项目动态 申录数据'],
  [{ ...FULL, base: { country_id: 12 } }, { courses: null }, '细分方向 就业报告 项目动态 录取报告'],
  // The tracks don't show up only to make way for the courses.
  [{ track: [{}], base: { dev_target: '<p></p>', lang_desc: '雅思' } }, {}, '语言要求'],
])('the sections of %j', (info, extras, expected) => {
  const props = { id: '1', info, postAnalyticsData() {}, openClue() {} };
  // Sections without content are still in the result, with a falsy `view`, so they are filtered
  // out before the names are compared.
  const [head, ...others] = programmeSections(props, extras, null).filter(({ view }) => view);
  expect(head?.name).toBe('项目简介');
  expect(others.map(({ name }) => name).join(' ')).toBe(expected);
});

test('the note tells what is known, and nothing of the rest', () => {
  // Ten characters each make a title of 20, two over the limit, so the expected short title keeps
  // the school and 8 characters of the name.
  const [school, name] = ['校'.repeat(10), '业'.repeat(10)];
  const info = { school: { univ_name: school }, base: { major_cname: name }, in_month: {} };
  const end = `#留学 #留学 #${school} #${name} #Orvane留学 #Orvane留学App \n          `;
  expect(sheetFields(info)).toMatchObject({
    shareXhsTitle: `${school}${'业'.repeat(8)}...`,
    shareXhsText: `🎓${school}${name}（）\n所属学校：${school}\n-\n${end}`,
  });

  // The doubled space in the requirements must come out as a single one, and the duration must
  // stand before the school.
  const known = { ...info, edu_years: { value: 1, unit: '年' }, limit: '<p>均分  85</p>' };
  expect(sheetFields(known).shareXhsText).toContain(
    `\n项目时长：1年\n所属学校：${school}\n-\n🌟申请要求\n均分 85\n-\n#留学`,
  );
});

// The middle case takes the direct `share` path, while an earlier and a later moment both open the
// menu, so the direct path is bounded on both sides.
test.each([
  [28, 'showShareMenu', ClickTypes.ShareRt],
  [31, 'share', ClickTypes.ShareWxIconClick],
  [36, 'showShareMenu', ClickTypes.ShareRt],
] as const)('a double tap on share after %i s calls %s once', async (seconds, way, button_id) => {
  // Must come before the hook is rendered, so that timers it starts are fake ones and
  // `advanceTimersByTime` can move them.
  jest.useFakeTimers();
  const appStore = { share: jest.fn(), showShareMenu: jest.fn() };
  Object.assign(createStores(), { appStore });
  const record = jest.fn();
  const { result } = renderHook(() => useProgrammeShare('1', {}, record));
  act(() => jest.advanceTimersByTime(seconds * 1000));
  await act(async () => {
    // Both calls go through the same `result.current` with no render between them, so a guard kept
    // only in rendered state would let the second through.
    result.current.openShare();
    result.current.openShare();
  });
  expect(record.mock.calls).toEqual([[{ button_id }]]);
  expect(appStore[way]).toHaveBeenCalledTimes(1);
});

test('the history of a guest has each programme once, the latest last', async () => {
  for (const id of ['5', '7', '5']) await saveHistory(id);
  // The repeated `5` moves to the end instead of appearing twice.
  expect((await appStorage.getItem('majorhistory')).value).toEqual(['7', '5']);
});
