/*
 * Passes scopes to both share functions and checks the links and texts that reach a mocked share
 * menu.
 */
import { stores } from '#/core/state/stores';
import { readScope } from './scope';
import { shareList, shareResult } from './shares';

const showShareMenu = jest.fn();
// The whole store is replaced, so the functions under test find nothing on it but this mock.
beforeAll(() => Object.defineProperty(stores, 'appStore', { value: { showShareMenu } }));

/**
 * Reads only the latest call, so each share has to be checked before the next.
 */
const shared = () => showShareMenu.mock.lastCall[0];

test.each([
  [{ keyword: '金融' }, '金融/6/1/0', '金融/2/3/0/1'],
  [{ keyword: 'C/C++ #1' }, 'C%2FC++%20%231/6/1/0', 'C%2FC++%20%231/2/3/0/1'],
  [{ keyword: '清华大学', univ_id: '7', coll_type: '2' }, '7/6/2/0', '7/2/3/0/2'],
])('the links of %j', (params, result, list) => {
  shareResult(readScope(params));
  expect(shared().shareLink.split('/searchr/')[1]).toBe(result);
  shareList(readScope(params), 2);
  expect(shared().shareLink.split('/searchr/')[1]).toBe(list);
});

test('the texts of a list', () => {
  shareList(readScope({ keyword: 'K' }), 3);
  expect(shared()).toMatchObject({
    shareTitle: 'K硕士留学申请案例列表-录取条件-院校专业背景-Orvane留学',
    shareText:
      'K硕士留学申请案例列表汇总K硕士留学录取条件及K硕士留学申请院校专业背景信息。可快速查看K硕士留学申请信息。',
  });
});
