/*
 * Checks the catalogue as a table: each row makes one call and compares the path and fields that
 * reach a mocked post. This pins the defaults, the fixed values and the dropped fields, which the
 * types alone do not show. A second test covers the mini-program version, which depends on the
 * host in use.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { config } from '#/core/settings/config';
import { globals } from '#/core/settings/globals';
import { aiPickApi, api } from '.';

// The bare mock returns undefined, so no request leaves and the calls still resolve; only the
// arguments matter here.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

/**
 * Reads the latest call only, so calls made by earlier rows do not matter. A call without fields
 * counts as one with an empty object.
 */
const sent = () => {
  const [path, fields = {}] = jest.mocked(post).mock.lastCall ?? [];
  return { path, fields };
};

beforeEach(() => {
  // Each test starts on the regular host, and restoreAllMocks puts the original value back
  // afterwards.
  jest.replaceProperty(globals, 'API_HOST', config.apiBase);
});
afterEach(() => {
  jest.restoreAllMocks();
});

/**
 * Marks a key that must be present although it has no value, as when getCaseList is called without
 * a gpa.
 */
const unset = undefined;
const items = [{ id: 7, type: 1 }];

// Each row holds the path, the fields in the order they are sent, and the call. Several rows pin a
// choice made from the arguments: getAllTopList goes to dsranking for type 1 with a year, to
// applyranking for type 1 with an empty year, and to successfulranking when no type is given.
// Likewise copyMarksToOther copies when its fourth argument is 1 and moves when it is left out.
// Others show a caller's value being overruled, such as page size 50 becoming 20 or channel 3
// becoming 1.
test.each<[string, Fields, () => Promise<unknown>]>([
  ['v1/app/config', {}, () => api.appConfig()],
  ['v1/category/class', { id: 0, level: 1 }, () => api.getCategoryClass()],
  ['v1//user/birth', { birth: '2004-05-06' }, () => api.updateBirth('2004-05-06')],
  [
    'v1/user/resetpassword',
    { mobile: '1', captcha: '2', password: '3' },
    () => api.updatePassword({ password: '3', mobile: '1', captcha: '2', again: '3' }),
  ],
  ['msg/showlist', { type: 2, page: 3, page_size: 20 }, () => api.getMsgByType(2, 20, 3)],
  [
    'mini/v2/university/index',
    { page_size: 20, page: 2 },
    () => api.getUnivListV3({ page_size: 50, page: 2 }),
  ],
  ['v3/collegeapp/majors', { page: 2, page_size: 30 }, () => api.getMajorListV3({ page: 2 })],
  [
    'v2/collegeapp/majors',
    {
      area_id: 1,
      major_cate_ids: '4,5',
      major_first_cate: 3,
      rank_params: unset,
      rank_type: unset,
      keyword: unset,
      college_id: unset,
      page: 2,
      page_size: 20,
    },
    () => api.getMajorList({ page: 2, major_first_cate: 3, major_cate_ids: '4,5', area_id: 1 }),
  ],
  [
    'v2/collegeapp/cases',
    {
      area_id: 1,
      major_first_cate: unset,
      major_cate_ids: unset,
      gpa: unset,
      bmajortype: unset,
      keyword: '',
      college_id: '',
      coll_type: 1,
      major_news: unset,
      page: 2,
      page_size: 20,
    },
    () => api.getCaseList({ area_id: 1, page: 2 }),
  ],
  [
    'mini/v2/case/detail',
    { adviser_id: 7, id_news: 88, channel_his: 1 },
    () => api.getCaseDetailV2(88, 7),
  ],
  [
    'information/infobytype',
    { type: 1, school_id: unset, page: unset, page_size: 10, infotype: 1, major_id: unset },
    () => api.getInfoList(),
  ],
  ['univcompair/idnex', { ids: '1,2' }, () => api.univPk.univcompair({ ids: '1,2' })],
  [
    'applyoffer/dsranking',
    { country_id: '12', aply_year: 2024, type: 1, page: 1, per_page: 20 },
    () => api.getAllTopList('12', 2024, 1),
  ],
  [
    'applyoffer/applyranking',
    { country_id: 7, aply_year: '', type: 1, page: 1, per_page: 20 },
    () => api.getAllTopList(7, '', 1),
  ],
  [
    'applyoffer/successfulranking',
    { country_id: 7, aply_year: '', type: 0, page: 1, per_page: 20 },
    () => api.getAllTopList(7),
  ],
  [
    'applyoffer/dsranking',
    { country_id: '', aply_year: null, type: 1, page: 1, per_page: 20 },
    () => api.getDSList(),
  ],
  [
    'applyreport/index',
    { area_id: 3, major_small_id: 5, univ_id: '', keyword: '', page: 1, per_page: 20 },
    () => api.getReportIndex(3, 5, 1),
  ],
  [
    'search/appindex',
    { keyword: 'abc', coll_type: 1, college_id: '' },
    () => api.getSearchResult('abc'),
  ],
  [
    'pickcollege/Log/insertClickLog',
    { channel: 1, id: 9, tool_type: 2 },
    () => api.insertClickLog({ channel: 3, id: 9 }),
  ],
  [
    'focus/frontend/Common/getFollowRecommendList',
    { page_size: 10, page: 2 },
    () => api.getFollowRecommendList({ page: 2, page_size: 10 }),
  ],
  [
    'focus/frontend/home/detailIndex',
    { id: 5, feeds_type: 2, last_feeds_id: '', last_create_time: '', per_page: 10 },
    () => api.getFollowNewsByIdType(5, 2),
  ],
  [
    'v2/collection/copy',
    { items, bookmark: 3, newbookmark: 4 },
    () => api.copyMarksToOther(items, 3, 4, 1),
  ],
  [
    'v2/collection/move',
    { items, bookmark: 3, newbookmark: 4 },
    () => api.copyMarksToOther(items, 3, 4),
  ],
  ['v3/collect/list', { page: 1, page_size: 20, type: '' }, () => api.getCollectionListV3(-1, 1)],
  [
    'v2/collect/getcollectionlists',
    { page: 1, count: 20, remark_id: 6, type: 2 },
    () => api.getMarkListByIdAndTypeV2(6, 2, 1),
  ],
  [
    'wecom/acquisition/getAdviserCustomAcquisitionV2',
    { t: 'case', adviser_id: 12, source: 1, click_scene: 'footer' },
    () => api.getAdviserCustomAcquisition(12, 'case', '', 0, '', 'footer'),
  ],
  ['ielts/index/ReleaseAudio', { talk_id: 1, channel: 1 }, () => api.releaseAudio({ talk_id: 1 })],
  [
    'doc/app/docList',
    { grade: -1, doc_type: '-1', sort: 0, page: 1, page_size: 20 },
    () => api.getDoc(),
  ],
  ['/guestlevel/app/rank', {}, () => api.getTop10List()],
  ['ai/schoolchoice/dialogdetail', { dialog_id: 42 }, () => aiPickApi.dialogdetail(42)],
  ['ai/schoolchoice/experienceConfig', {}, () => aiPickApi.getexperienceconfig()],
])('%s with %j', async (path, fields, call) => {
  // The await is needed because methods such as appConfig post only after asking for a test
  // scenario; without it, the latest call could still be that of an earlier row.
  await call();
  expect(sent().path).toBe(path);
  // Comparing entries makes the order count and tells a key holding undefined from a missing one,
  // which toEqual on the objects themselves would let pass.
  expect(Object.entries(sent().fields)).toEqual(Object.entries(fields));
});

test('codes for the mini-program lead to its trial version while the app uses the test server', async () => {
  await api.getQrCode('pages/index');
  expect(sent().fields.env_version).toBe('release');
  // The host is switched between two calls in one test, which shows that the version is chosen at
  // each call and not once at import.
  jest.replaceProperty(globals, 'API_HOST', config.testApiBase);
  // Asks for 'develop' on purpose: the expected 'trial' proves that the test server overrules the
  // argument, not just the default.
  await api.getQrCode('pages/index', '', 'develop');
  expect(sent().fields.env_version).toBe('trial');
});
