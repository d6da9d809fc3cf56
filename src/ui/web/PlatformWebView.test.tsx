import { runInNewContext } from 'node:vm';
import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import type { WebViewProps as PhoneWebViewProps } from 'react-native-webview';
import { IS_ANDROID } from '#/core/device/platform';
import { PlatformWebView } from './PlatformWebView';
import type { WebViewHandle } from './WebViewProps';

const mockInject = jest.fn();
let mockProps: PhoneWebViewProps;
// Jest lifts this factory above the constants and lets it name outer variables only if they begin
// with "mock". They are read when a view is built, by which time they are set.
jest.mock('react-native-webview', () => ({
  WebView: class extends jest.requireActual('react').Component<PhoneWebViewProps> {
    injectJavaScript = mockInject;
    render() {
      mockProps = this.props;
      return null;
    }
  },
}));

const URL = 'https://points.example/a';

test('a text reaches only a page of the origin that it is for', () => {
  const view = createRef<WebViewHandle>();
  render(<PlatformWebView ref={view} source={{ url: URL }} />);
  // Quotes, a backtick, a closing tag and a line separator would each break a script that took the
  // text in unescaped.
  const text = `{"city":"$\{location}'\`</script>\u2028"}`;
  view.current?.post(text, 'https://points.example');

  const heardAt = (origin: string) => {
    const dispatchEvent = jest.fn();
    // Only the object for this system exists in the context, so dispatching on the other one would
    // throw.
    const target = { [IS_ANDROID ? 'document' : 'window']: { dispatchEvent } };
    runInNewContext(mockInject.mock.lastCall?.[0], {
      ...target,
      location: { origin },
      MessageEvent,
    });
    return dispatchEvent.mock.calls.map(([event]) => event.data);
  };
  expect(heardAt('https://points.example')).toEqual([text]);
  expect(heardAt('https://evil.com')).toEqual([]);
  view.current?.post(text);
  expect(heardAt('https://evil.com')).toEqual([text]);
});

test('a page is known by its origin, and tells Android about its history', () => {
  const onMessage = jest.fn();
  const onPage = jest.fn();
  render(<PlatformWebView source={{ url: URL }} onMessage={onMessage} onPage={onPage} />);
  const page = { url: URL, canGoBack: false, canGoForward: false };
  mockProps.onNavigationStateChange?.(page as never);
  // The same page again must not be told twice.
  mockProps.onNavigationStateChange?.(page as never);
  const posted = { url: 'https://points.example', canGoBack: true, canGoForward: false };
  // The message's address is used just for the origin; the page told to the owner keeps its full
  // one.
  mockProps.onMessage?.({ nativeEvent: { ...posted, data: 'navigationStateChange' } } as never);
  expect(onMessage).toHaveBeenCalledWith('navigationStateChange', 'https://points.example');
  const changed = IS_ANDROID ? [[{ ...page, canGoBack: true }]] : [];
  expect(onPage.mock.calls).toEqual([[page], ...changed]);
});

test('a released app loads pages of others over https', () => {
  // The flag is read while rendering, so it can be put back before the expectation.
  Object.assign(globalThis, { __DEV__: false });
  render(<PlatformWebView source={{ url: 'http://www.university.example/a?from=http://b' }} />);
  Object.assign(globalThis, { __DEV__: true });
  expect(mockProps.source).toMatchObject({
    uri: 'https://www.university.example/a?from=http://b',
  });
});

test.each(['javascript:alert(1)', 'file:///data', 'nonsense', ''])('"%s" is not opened', (url) => {
  const onError = jest.fn();
  render(<PlatformWebView source={{ url }} onError={onError} />);
  expect(onError).toHaveBeenCalledTimes(1);
});
