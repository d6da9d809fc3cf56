/*
 * Checks which program id and page path reach the native module of the platform that the test runs
 * on.
 */
import { IS_IOS } from '#/core/device/platform';
import { UMShareModule, UtilModule } from '#/core/native/modules';
import { config } from '#/core/settings/config';
import { handleMp, jumpToMp } from './miniPrograms';

const open = IS_IOS
  ? jest.spyOn(UtilModule, 'launchMiniProgram')
  : jest.spyOn(UMShareModule, 'onWXLaunchMiniProgram');

const page = (params: unknown) => encodeURIComponent(JSON.stringify(params));
const [first, second] = Object.values(config.miniPrograms).map(({ origin_id }) => origin_id);

// An unknown code or broken JSON still launches, with empty texts. In the last row only `x`, the
// part between the two question marks, is searched, so nothing is found.
test.each([
  [`mp?a=1&screenParams=${page({ code: '1002', path: 'pages/a?id=1' })}`, second, 'pages/a?id=1'],
  [`mp?screenParams=${page({ code: 'other', path: 'p' })}`, '', 'p'],
  ['mp?screenParams=%7B', '', ''],
  [`mp?x?screenParams=${page({ code: '1002' })}`, '', ''],
])('a web page opens a mini-program: %s', (url, originId, path) => {
  handleMp(url);
  expect(open).toHaveBeenLastCalledWith(originId, path, 0);
});

// The default code holds only for direct calls: `handleMp` passes an empty text for a missing one.
test('a link without a code means the main one', () => {
  jumpToMp('pages/index');
  expect(open).toHaveBeenLastCalledWith(first, 'pages/index', 0);
});
