import { renderHook } from '@testing-library/react-native';
import { RootNavigation } from '#/navigation/RootNavigation';
import { useOpenWebsite } from './useOpenWebsite';

test.each([
  ['www.any.example', 'https://www.any.example'],
  [' //any.example/a', 'https://any.example/a'],
  ['http://any.example', 'http://any.example'],
])('the site %j opens as %s', (written, url) => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  renderHook(() => useOpenWebsite(jest.fn())).result.current(written);
  expect(navigate).toHaveBeenLastCalledWith('webview', { url, showClose: true });
});
