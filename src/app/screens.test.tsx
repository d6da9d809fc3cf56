import '#test/awkwardPhone';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure';
import axios, { type AxiosAdapter } from 'axios';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { http } from '#/api/client/http';
import { crashReporter } from '#/core/crashes/crashReporter';
import { HEIGHT, IS_IOS, WIDTH } from '#/core/device/layout';
import { getActiveRoute } from '#/core/state/activeRoute';
import { appStorage } from '#/core/storage/appStorage';
import { RootNavigation } from '#/navigation/RootNavigation';
import { routeParams } from '#/navigation/routeParams';
import { isTab } from '#/navigation/tabs';
import { registerAppPopups } from '#/popups/popupRegistry';
import { asTexts } from '#test/asTexts';
import { deadControls } from '#test/deadControls';
import { fullRows } from '#test/fullRows';
import { onPhone } from '#test/phoneLayout';
import { api } from '../../service/api';
import { findUser } from '../../service/students/users';
import { SCREEN_ADDRESSES } from '../../test/screenAddresses';
import { createStores } from './createStores';
import { App } from './root/App';

jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');
jest.mock('lottie-react-native', () => 'Lottie');
jest.mock('#/ui/video/Video', () => ({ Video: 'Video' }));
jest.mock('react-native-reanimated', () =>
  require('#test/watchWorklets').watchWorklets(jest.requireActual('react-native-reanimated')),
);
jest.mock('react-native-gesture-handler', () =>
  require('#test/watchWorklets').watchWorklets(jest.requireActual('react-native-gesture-handler')),
);
// The real one would show a module that throws as a lost chunk.
jest.mock('#/ui/page/lazyPiece', () => ({
  lazyPiece(load: () => Promise<unknown>) {
    const React = require('react');
    const Piece = React.lazy(async () => ({ default: await load() }));
    return (props: object) =>
      React.createElement(React.Suspense, null, React.createElement(Piece, props));
  },
}));
jest.mock('#/ui/pictures/measurePicture', () => ({
  measurePicture: async () => ({ width: 600, height: 400 }),
}));
jest.mock('#/account/binding/authoriseWechat', () => ({
  ...jest.requireActual('#/account/binding/authoriseWechat'),
  authorisedWechat: () => ({ unionid: 'union-test' }),
}));
// The library's own mock never calls back, and an iPhone's home page waits for the network.
jest.mock('@react-native-community/netinfo', () => ({
  ...require('@react-native-community/netinfo/jest/netinfo-mock.js'),
  addEventListener(listener: (state: object) => void) {
    setTimeout(() => listener({ type: 'wifi', isConnected: true, isInternetReachable: true }));
    return () => {};
  },
}));

const KNOWN_STYLES: object =
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
const LAYOUT = { nativeEvent: { layout: { x: 0, y: 0, width: WIDTH, height: HEIGHT / 2 } } };

function withTexts(body: string) {
  const { data, ...envelope } = JSON.parse(body);
  return JSON.stringify({ ...envelope, data: asTexts(data) });
}

const askService: AxiosAdapter = async (config) => {
  const answer = await api.request(config.url ?? '', {
    method: config.method?.toUpperCase(),
    headers: config.headers.toJSON(true) as Record<string, string>,
    body: config.data,
  });
  const body = await answer.text();
  // Numbers may come as text. One of the two phones gets them so.
  const data = IS_IOS ? withTexts(body) : body;
  return { config, data, status: answer.status, statusText: '', headers: {} };
};

const hostViews = () => screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string');
const laidOut = new WeakSet<ReactTestInstance>();

/** Four seconds in the life of the app, in which every view learns its size. */
async function live() {
  for (let step = 0; step < 8; step += 1) {
    await act(async () => {
      await new Promise(setImmediate);
      await jest.advanceTimersByTimeAsync(500);
    });
    const views = hostViews().filter((view) => view.props.onLayout && !laidOut.has(view));
    const handlers = views.map((view) => view.props.onLayout);
    for (const view of views) laidOut.add(view);
    await act(async () => {
      for (const onLayout of handlers) onLayout({ ...LAYOUT, persist() {} });
    });
  }
}

type Style = Record<string, unknown>;

/** An absolute view's percentages count without its parent's padding on phones, and with it in browsers. */
function sharesOfPadded(style: Style, around: Style) {
  if (style.position !== 'absolute') return [];
  const among = (shares: string[], sides: string[]) =>
    ['', ...sides].some((side) => around[`padding${side}`])
      ? shares.filter((name) => String(style[name]).endsWith('%'))
      : [];
  return [
    ...among(['width', 'left', 'right'], ['Horizontal', 'Left', 'Right']),
    ...among(['height', 'top', 'bottom'], ['Vertical', 'Top', 'Bottom']),
  ];
}

/** What a browser forgives and a phone doesn't. */
function faultsIn(node: unknown, parent = '', around: Style = {}): string[] {
  if (Array.isArray(node)) return node.flatMap((child) => faultsIn(child, parent, around));
  if (typeof node === 'string') {
    return /Text|TSpan/.test(parent) || node === '' ? [] : [`"${node}" outside Text`];
  }
  if (!node) return [];
  const { type, props, children } = node as {
    type: string;
    props: { style?: object };
    children: unknown;
  };
  const style: Style = { ...StyleSheet.flatten(props.style) };
  const unknown = Object.keys(style).filter((name) => !(name in KNOWN_STYLES));
  return [
    ...unknown.map((name) => `style ${name} on ${type}`),
    ...sharesOfPadded(style, around).map(
      (name) => `${name} of ${type} in percent of a padded view`,
    ),
    ...faultsIn(children, type, style),
  ];
}

const reported: unknown[] = [];

beforeAll(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  http.defaults.adapter = askService;
  axios.defaults.adapter = askService;
  jest.spyOn(console, 'error').mockImplementation((...parts) => reported.push(parts.join(' ')));
  jest.spyOn(crashReporter, 'captureException').mockImplementation((error) => reported.push(error));

  await appStorage.setItem('isAgreeAgreement', true);
  await appStorage.setItem('user', findUser('13800000002')?.info);
  createStores();
  registerAppPopups();
  render(<App />);
  await live();
}, 240_000);

afterAll(cleanup);

async function open(address: string) {
  const [name = ''] = address.split('?');
  const route = { name, params: routeParams(address) };
  // The lightest tab lies underneath: the home page would be drawn anew for every screen.
  const tabs = { name: 'tab', state: { routes: [isTab(name) ? route : { name: 'me' }] } };
  const routes = name === 'tab' ? [route] : isTab(name) ? [tabs] : [tabs, route];
  await act(async () => RootNavigation.resetRoot({ routes }));
  await live();
  return name;
}

const drawnNow = () => [screen.toJSON() ?? []].flat();

test.each(Object.values(SCREEN_ADDRESSES).flat())(
  '%s',
  async (address) => {
    const name = await open(address);
    const hasCrashed = screen.queryByText('重新启动') !== null;
    const drawn = drawnNow();
    const faults = [
      ...reported.splice(0),
      ...new Set(faultsIn(drawn)),
      ...(await onPhone(drawn, fullRows)),
    ];
    const shown = getActiveRoute(RootNavigation.getRootState())?.name;
    const hasFailed = screen.queryAllByText('加载失败了').length > 0;
    // One crash shall not fail all addresses after it.
    if (hasCrashed) await act(async () => fireEvent.press(screen.getByText('重新启动')));
    expect({ faults, hasCrashed, hasFailed, shown }).toEqual({
      faults: [],
      hasCrashed: false,
      hasFailed: false,
      shown: name === 'tab' ? 'home' : name,
    });
  },
  120_000,
);

test('a link with records in place of texts crashes no screen', async () => {
  const crashed: string[] = [];
  for (const address of Object.values(SCREEN_ADDRESSES).flat()) {
    const [name = '', query] = address.split('?');
    const params = [...new URLSearchParams(query)];
    const isText = (value: string) => /\D/.test(value);
    if (!params.some(([, value]) => isText(value))) continue;
    const spoilt = params.map(([key, value]) => [key, isText(value) ? { a: 1 } : value]);
    await open(`${name}?screenParams=${JSON.stringify(Object.fromEntries(spoilt))}`);
    const restart = screen.queryByText('重新启动');
    if (!restart) continue;
    crashed.push(name);
    await act(async () => fireEvent.press(restart));
  }
  expect(crashed).toEqual([]);
}, 120_000);

test.each([
  'rank',
  'rankdetail?id=1',
  'majorcourse?id=1',
  'casecollection?id=1',
  'featurepage?topic_id=1',
  'collegelist?tab=1',
])('%s: touches reach the pinned bar', async (address) => {
  await open(address);
  const nativeEvent = {
    contentOffset: { x: 0, y: HEIGHT },
    contentSize: { width: WIDTH, height: 3 * HEIGHT },
    layoutMeasurement: { width: WIDTH, height: HEIGHT },
  };
  const lists = hostViews().filter(
    ({ type, props }) => String(type) === 'RCTScrollView' && !props.horizontal,
  );
  await act(async () => {
    for (const { props } of lists) props.onScroll?.({ nativeEvent });
  });
  await live();
  expect(await onPhone(drawnNow(), (page) => deadControls(page, HEIGHT))).toEqual([]);
});
