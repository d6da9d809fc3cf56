import { post } from '#/api/client/post';
import { readScope } from '../scope';
import { loadSections, tabAt } from './sections';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

function load(data: object | null) {
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data });
  return loadSections(readScope({ coll_type: 'x' }));
}

test('parts that found something become sections; a missing one is a failure', async () => {
  const parts = { report: { total: '4' }, univ: { total: 0 }, major: { total: '0' } };
  const whole = { ...parts, case: { total: 3, data: [{ id_news: 1 }] }, article: { total: 0 } };
  expect((await load(whole)).data).toEqual([
    { type: 3, name: '案例', count: 3, data: [{ id_news: 1 }] },
    { type: 5, name: '录取报告', count: 4, data: [] },
  ]);
  expect(post).toHaveBeenCalledWith('search/appindex', {
    keyword: '',
    coll_type: 1,
    college_id: '',
  });
  for (const broken of [parts, null]) expect((await load(broken)).message).toBe('加载失败');
});

test.each([
  [1, false, 0],
  [400, false, undefined],
  [401, false, 1],
  [1300, false, undefined],
  [1300, true, 2],
  [1321, false, 2],
])('at %i (Android: %s) the tab is %s', (offset, isAndroid, tab) => {
  const page = { contentHeight: 2000, windowHeight: 800 };
  expect(tabAt([0, 400, 900], { ...page, offset, isAndroid })).toBe(tab);
});
