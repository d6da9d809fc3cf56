import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { drawScreens, navigation } from '#test/drawScreens';
import { scriptedServer } from '../scriptedServer';
import { AiPickSchool } from './AiPickSchool';
import { BackgroundForm } from './BackgroundForm';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

test.each([
  [false, 1],
  [true, 0],
])('left during the checks: %s, dialogs begun: %i', async (hasLeft, count) => {
  jest.useFakeTimers();
  createStores();
  Object.assign(stores.userStore, { info: { id_guest: 1, token: 't' } });
  let pass = (_problem: string) => {};
  const checked = new Promise<string>((resolve) => {
    pass = resolve;
  });
  jest.spyOn(BackgroundForm.prototype, 'check').mockReturnValue(checked);
  const server = scriptedServer();
  const screens = { tab: () => null, aipickschool: AiPickSchool };
  drawScreens(screens, { name: 'tab' }, { name: 'aipickschool' });
  await act(() => server.answer('dialoglist'));

  fireEvent.press(screen.getByText('提交'));
  if (hasLeft) await act(async () => navigation.goBack());
  await act(async () => pass(''));
  expect(server.sent('createdialog')).toHaveLength(count);
});
