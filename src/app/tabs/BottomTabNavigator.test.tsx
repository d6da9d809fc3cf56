import { createNavigationContainerRef } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { RootNavigator } from '#/app/root/RootNavigator';

jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: {} }),
}));
jest.mock('#/app/RouteScreen', () => ({ RouteScreen: () => null, preloadScreens() {} }));
const mockHome = jest.fn(() => null);
jest.mock('./tabScreens', () => {
  const tabs = ['home', 'apply', 'square', 'course', 'me'];
  const draw = (tab: string) => () => (tab === 'home' ? mockHome() : null);
  return { tabScreens: Object.fromEntries(tabs.map((tab) => [tab, draw(tab)])) };
});

test('the home page under the page of a link is drawn when the student goes back to it', async () => {
  jest.useFakeTimers();
  createStores();
  const navigation = createNavigationContainerRef();
  const initialState = { routes: [{ name: 'tab' }, { name: 'major' }] };
  render(<RootNavigator ref={navigation} initialState={initialState} />);
  await act(async () => {});
  expect(mockHome).not.toHaveBeenCalled();
  await act(async () => navigation.goBack());
  expect(mockHome).toHaveBeenCalled();
});
