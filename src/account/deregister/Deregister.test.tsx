/*
 * Checks what the deletion screen concludes when the reply to its request gets lost: it must ask
 * for the profile and go by that.
 */
import { screen } from '@testing-library/react-native';
import { api } from '#/api/catalogue';
import { NO_REPLY } from '#/api/noReply';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { drawScreens } from '#test/drawScreens';
import { press, wait } from '#test/steps';
import { Deregister } from './Deregister';

jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: null }),
}));

/**
 * Stands for a request without a reply; in the second case the profile request is lost as well.
 */
const LOST = { code: NO_REPLY, message: '网络异常', data: {} };

test.each([
  ['was deleted', { code: 401, message: '请先登录', data: null }, true],
  ['may be there still', LOST, false],
])('when the answer gets lost and the account %s', async (_, profile, isGone) => {
  jest.useFakeTimers();
  createStores();
  stores.userStore.info = { id_guest: 7, token: 'token' };
  stores.appStore.initialized = 'complete';
  stores.onePassStore.login = jest.fn(async () => {});
  jest.spyOn(api, 'accountDeregister').mockResolvedValue(LOST);
  jest.spyOn(api, 'getUserInfo').mockResolvedValue(profile as never);
  drawScreens({ deregister: Deregister });
  press('申请注销');
  press('确定注销');
  // Long enough for the guarded press, the deletion and the profile request to run their course.
  await wait(1500);
  // Both must agree: the closing words appear exactly when the login is gone.
  expect([Boolean(screen.queryByText('您的注销申请已提交!')), !stores.userStore.info]).toEqual([
    isGone,
    isGone,
  ]);
});
