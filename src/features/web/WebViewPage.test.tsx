/*
 * Opens the whole web screen with the native view replaced, and plays the view's events through
 * the props it was given. The cases turn on when the bar with its way back has to appear, for a
 * failure, a late page or a page of others, and on when the spinner turns.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { WebViewProps as PhoneWebViewProps } from 'react-native-webview';
import { createStores } from '#/app/createStores';
import { drawScreens } from '#test/drawScreens';
import { WebViewPage } from './WebViewPage';

/**
 * Holds the props of the latest draw. The name must begin with mock, as Jest lifts the factories
 * above the other code and allows them only such outer names.
 */
let mockProps: PhoneWebViewProps;
jest.mock('react-native-webview', () => ({
  WebView(props: PhoneWebViewProps) {
    mockProps = props;
    return null;
  },
}));
// Keeps requests from going out while the screen is drawn.
jest.mock('#/api/client/post', () => ({
  post: async () => ({ code: 0, message: '', data: {} }),
}));

/** Opens a web page as the app's only screen. */
function open(params: object) {
  createStores();
  drawScreens({ webview: WebViewPage, tab: () => <Text>首页</Text> }, { name: 'webview', params });
}

/**
 * queryByRole gives null where getByRole would throw, so the absence of the button can be checked
 * too.
 */
const back = () => screen.queryByRole('button', { name: '返回' });

/**
 * An own page that asks for no bar and no gesture, so a bar seen in these tests comes from the
 * screen's own rules.
 */
const FORM = { url: 'http://localhost:4102/register-form', navBar: 'none', gesture: false };

test.each([
  ['fails', () => mockProps.onError?.({ preventDefault() {} } as never)],
  ['answers 502', () => mockProps.onHttpError?.({ nativeEvent: { statusCode: 502 } } as never)],
])('a page without a bar can be left when it %s, also as the only screen', async (_case, fail) => {
  open(FORM);
  expect(back()).toBeNull();
  act(fail);
  expect(screen.getByText('加载失败了')).toBeOnTheScreen();
  // There is no earlier screen to go back to, so the press has to lead to the tab screen.
  await userEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(screen.getByText('首页')).toBeOnTheScreen();
});

test('a page without a bar has one while it takes too long, unless it has spoken', async () => {
  // Must come before the page is opened, or the screen would start its timer on the real clock.
  jest.useFakeTimers();
  open(FORM);
  act(() => jest.advanceTimersByTime(2_999));
  expect(back()).toBeNull();
  // This millisecond completes the 3,000 after which the page counts as late.
  act(() => jest.advanceTimersByTime(1));
  expect(back()).toBeOnTheScreen();
  act(() => mockProps.onLoad?.({ nativeEvent: { loading: false } } as never));
  expect(back()).toBeNull();
  screen.unmount();

  // The second round: an empty message arrives before the limit, and the same 3,000 milliseconds
  // then bring no bar, although the page never reports its load.
  open(FORM);
  const message = { data: '{}', url: FORM.url, canGoBack: false, canGoForward: false };
  act(() => mockProps.onMessage?.({ nativeEvent: message } as never));
  act(() => jest.advanceTimersByTime(3_000));
  expect(back()).toBeNull();
  jest.useRealTimers();
});

test('a page of others cannot take the bar away', () => {
  // Only the port differs from that of the own page, and that is enough to make it a page of
  // others.
  open({ url: 'http://localhost:4103/bridge', navBar: 'none', gesture: false });
  expect(back()).toBeOnTheScreen();
});

test('the bar comes back while a page of others is on show', () => {
  const own = 'http://localhost:4102/register-form';
  // Reports a new address as the native view does when the page moves by itself.
  const goTo = (url: string) => act(() => mockProps.onNavigationStateChange?.({ url } as never));
  open({ url: own, navBar: 'none', gesture: false });
  goTo('https://a.test/');
  expect(back()).toBeOnTheScreen();
  goTo(own);
  expect(back()).toBeNull();
});

// Follows the spinner through a load, a failure and a retry.
test('the spinner turns while a page loads, again with the next try, and never over a failure', async () => {
  const isSpinning = () => screen.queryByLabelText('加载中') !== null;
  const fail = () => act(() => mockProps.onError?.({ preventDefault() {} } as never));
  open({ url: 'http://localhost:4102/register-form' });
  expect(isSpinning()).toBe(true);
  fail();
  expect(isSpinning()).toBe(false);
  await userEvent.press(screen.getByText('刷新'));
  expect(isSpinning()).toBe(true);
  fail();
  screen.unmount();

  // It fails before the screen has even begun.
  open({ url: 'javascript:alert(1)' });
  // This address never gets as far as loading, so a spinner started for it would have nothing to
  // end it.
  expect(isSpinning()).toBe(false);
});
