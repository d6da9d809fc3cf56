/*
 * Plays the events of a web view by hand and looks at what the component posts back to the page.
 * The same check runs on an own page, after a move to another origin, and after a failure with a
 * new try.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import type { WebViewProps } from '#/ui/web/WebViewProps';
import { drawScreens } from '#test/drawScreens';
import { EmbeddedWebView } from './EmbeddedWebView';

// Draws nothing but records its props, through which the test can call the handlers.
jest.mock('#/ui/web/PlatformWebView', () => ({ PlatformWebView: jest.fn(() => null) }));

const OWN = 'http://localhost:4102';
const Host = () => <EmbeddedWebView url={`${OWN}/college/5`} />;

test('only a page of the service learns who is signed in, also after another try', async () => {
  createStores().userStore.info = { id_guest: 7, token: 'secret' };
  drawScreens({ college: Host });
  // Reads the props of the latest draw at each call, since a redraw may bring new handlers.
  const view = () => jest.mocked(PlatformWebView).mock.lastCall?.[0] as WebViewProps;
  const post = jest.fn();
  // The mock never fills the ref that it is given, so a handle with post is put there by hand.
  Object.assign(view().ref ?? {}, { current: { post } });
  const toldOnLoad = async () => {
    await act(async () => view().onLoad?.());
    const [text, origin] = post.mock.lastCall;
    const { msgType, token, mobile } = JSON.parse(text);
    return { msgType, token, mobile, origin };
  };
  // toEqual passes over undefined, so mobile has to be missing here, as do mobile and origin in
  // the answer for the other page.
  const toOwnPage = { msgType: 'onLoad', token: 'secret', origin: OWN };

  expect(await toldOnLoad()).toEqual(toOwnPage);
  act(() => view().onPage?.({ url: 'https://a.test/', canGoBack: true, canGoForward: false }));
  expect(await toldOnLoad()).toEqual({ msgType: 'onLoad', token: null });
  act(() => view().onError?.());
  // The error view has taken the place of the web view, and the new try starts again from the own
  // address.
  fireEvent.press(screen.getByText('刷新'));
  expect(await toldOnLoad()).toEqual(toOwnPage);
});
