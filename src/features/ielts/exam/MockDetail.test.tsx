/*
 * Draws the result screen with the `untaken` flag over a mocked `post`, and checks that scores are
 * promised only once a resend has been accepted.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { MockDetail } from './MockDetail';

jest.mock('#/api/client/post');
jest.mock('#/ui/header/HeaderV2', () => ({ HeaderV2: () => null }));

test('an exam that the server never confirmed promises no scores until it is taken', async () => {
  jest.useFakeTimers();
  createStores();
  // A single refusal: the first completion takes it off the list, and the second finds the list
  // empty and gets the successful answer.
  const completions = [{ code: 1, message: '服务繁忙', data: null }];
  jest.mocked(post).mockImplementation(async (path) => {
    const refusal = path.endsWith('mockExamComplete') && completions.shift();
    return refusal || { code: 0, message: '', data: { id: 9, is_grade: '1' } };
  });
  drawScreens(
    { mockdetail: MockDetail },
    { name: 'mockdetail', params: { id: '9', untaken: '1' } },
  );
  await wait(100);
  // Both passes begin without the promise, the second because a refused resend leaves the flag in
  // place.
  for (const _refusedThenTaken of [1, 2]) {
    expect(screen.queryByText(/正在生成中/)).toBeNull();
    fireEvent.press(screen.getByText('重新提交'));
    await wait(100);
  }
  expect(screen.getAllByText(/正在生成中/)).toHaveLength(2);
  expect(screen.queryByText('重新提交')).toBeNull();
  // A browser that loads the page again must not ask once more.
  expect(navigation.getCurrentRoute()?.params).toEqual({ id: '9' });
});
