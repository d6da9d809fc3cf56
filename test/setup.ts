/*
 * Readies Jest for the app's code: modules that need a phone's native side are replaced by mocks,
 * Reanimated's matchers are added to `expect`, and one console warning is dropped.
 */
import 'react-native-gesture-handler/jestSetup';
import { setUpTests } from 'react-native-reanimated';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@sentry/react-native', () => ({
  init() {},
  mobileReplayIntegration() {},
  reactNavigationIntegration: () => ({ registerNavigationContainer() {} }),
  wrap: (App: unknown) => App,
}));
jest.mock('#/features/ielts/audio/loadAudioPort', () => ({
  // Required inside the call, so the fake is loaded only once something asks for the port.
  loadAudioPort: async () => require('#/features/ielts/audio/fakeAudio').fakeAudio,
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

setUpTests();

// Screens are handed callbacks on purpose, which the navigator would warn of.
const { warn } = console;
console.warn = (...parts) => {
  // `String` lets a first part that is an Error or undefined be checked without throwing.
  if (!String(parts[0]).startsWith('Non-serializable values were found')) warn(...parts);
};
