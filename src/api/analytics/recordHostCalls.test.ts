/*
 * Runs the search for the install code on fake timers, with the native lookup and `post` mocked,
 * and counts lookups and requests.
 */
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { OpenInstallModule } from '#/core/native/modules';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { postInstallCode } from './recordHostCalls';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

// Without a code there are 11 looks: the first and ten more, 10 seconds apart. The last comes
// after 100 seconds, so 200 would reveal a twelfth.
test.each([
  ['found at the third look', 3, 3, 1],
  ['never found', Number.POSITIVE_INFINITY, 11, 0],
])('an install code that is %s', async (_, foundAt, looks, posts) => {
  jest.useFakeTimers();
  jest.mocked(post).mockClear();
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
  // Jest counts a call before it runs the implementation, so the third look already sees 3.
  const getChannelData = jest
    .spyOn(OpenInstallModule, 'getChannelData')
    .mockReset()
    .mockImplementation(async () =>
      getChannelData.mock.calls.length >= foundAt ? { channelBindData: '{"t":"x7"}' } : null,
    );

  void postInstallCode();
  await jest.advanceTimersByTimeAsync(200_000);
  expect(getChannelData).toHaveBeenCalledTimes(looks);
  expect(jest.mocked(post).mock.calls).toEqual(
    Array(posts).fill([
      `${config.recordHost}/api/promotion/updatePromotionCode`,
      {},
      { env: 0, promotionCode: 'x7' },
      true,
    ]),
  );
});
