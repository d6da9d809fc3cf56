/*
 * Renders usePageShare in a small screen and presses the real sheets' buttons, with the server,
 * the clipboard and the native share replaced. It follows a request from ask to what the page is
 * told, for links, copied links and posters. Timers are fake, so a test must call leave before it
 * looks at sheets that have closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { RootNavigation } from '#/navigation/RootNavigation';
import { nativeShare } from '#/navigation/share/nativeShare';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { usePageShare } from './usePageShare';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('expo-clipboard', () => ({ setStringAsync: async () => true }));

const reply = jest.fn();
const poster = { sharePosterId: 1, sharePosterLink: 'https://a/3', sharePosterParams: '{}' };
let ask: (wanted: ShareParams) => void;

function Screen() {
  const sharing = usePageShare();
  // Taken anew at each render, so that tests call the current ask; act lets the sheet appear
  // before they go on.
  ask = (wanted) => act(() => sharing.ask(wanted, reply));
  return sharing.sheets;
}

const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const leave = () => act(() => jest.advanceTimersByTimeAsync(600));
/**
 * Buttons without a label give undefined here, which the poster test filters out.
 */
const channels = () =>
  screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  createStores();
  // The list of shown layers outlives a test, so what an earlier one left open must go.
  shownLayers.clear();
  render(
    <>
      <Screen />
      <OverlayHost />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

// Without a list of channels the sheet has nine buttons, with [2] it offers that channel. The
// copied link leaves no reply, so the one recorded belongs to the second request; a failed share
// is reported too, with shareState false.
test('a page hears of a link that went to somebody, not of a copied one', async () => {
  const send = jest.spyOn(nativeShare, 'link').mockResolvedValue(false);
  ask({ shareTitle: '南京大学', shareLink: 'https://a/3' });
  expect(channels()).toHaveLength(9);
  await press('复制链接');
  await leave();
  ask({ shareTitle: '南京大学', shareTypeArr: [2] });
  await press('微信');
  expect(send).toHaveBeenCalledWith(2, expect.objectContaining({ title: '南京大学' }));
  expect(reply.mock.calls).toEqual([['shareMsg', { shareType: 2, shareState: false }]]);
  await leave();
  expect(channels()).toEqual([]);
});

// An undefined list lets the poster sheet fall back on its four usual channels.
test.each([
  ['its own channels', [3], ['朋友圈']],
  ['the usual ones', undefined, ['微信', '朋友圈', 'QQ', '微博']],
])('a poster comes with %s', async (_, sharePosterTypeArr, offered) => {
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: 'https://a/poster.png' });
  ask({ ...poster, sharePosterTypeArr });
  await press('分享海报');
  await leave();
  expect(channels().filter(Boolean)).toEqual(offered);
  expect(post).toHaveBeenCalledWith('v1/oss/posters', {
    template: 1,
    url: 'https://a/3',
    text: '{}',
  });
});

// Fresh stores hold no token, so the first request leads to the login and the server is not asked.
// The second needs no login, but its code 400 leaves no sheet behind.
test('a poster may need a login, and one that the server refuses never shows', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  ask({ ...poster, sharePosterNeedLogin: true });
  await press('分享海报');
  expect(navigate).toHaveBeenCalledWith('login');
  expect(post).not.toHaveBeenCalled();
  await leave();

  jest.mocked(post).mockResolvedValue({ code: 400, message: '', data: '' });
  ask(poster);
  await press('分享海报');
  await leave();
  expect(channels()).toEqual([]);
});
