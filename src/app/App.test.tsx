import { render, screen, userEvent } from '@testing-library/react-native';
import { IS_IOS } from '#/core/platform';
import { App } from './App';
import { createStores } from './createStores';

jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: {} }),
}));

test('only Android asks for consent before the tabs', async () => {
  createStores();
  render(<App />);
  if (!IS_IOS) await userEvent.press(await screen.findByText('同意并继续'));
  expect(await screen.findByText('首页')).toBeOnTheScreen();
});
