import { preventAutoHideAsync } from 'expo-splash-screen';
import './start';

jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: jest.fn(async () => true),
  setOptions() {},
}));
// In the app they don't load the launch picture's module before it is to be hidden.
jest.mock('./root/App', () => ({}));
jest.mock('./createStores', () => ({ createStores: () => ({ appStore: { start() {} } }) }));
jest.mock('#/popups/popupRegistry', () => ({ registerAppPopups() {} }));
jest.mock('./devTools/watch', () => ({ watch() {} }));
jest.mock('./root/runApp', () => ({ runApp() {} }));

test('the start keeps the launch picture', () => {
  expect(preventAutoHideAsync).toHaveBeenCalled();
});
