/*
 * Runs the order, reward and address screens on fake time against a mocked `post`, and checks what
 * is sent and where the student is led. `serve` sets the answers, which take a second, so the
 * tests move through a request with `wait` and tap in between. `sent` then reads the requests
 * back. Storage is emptied and the stores are made anew before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { UserInfo } from '#/account/types';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { startSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { press, wait } from '#test/steps';
import { AddressList } from '../addresses/AddressList';
import type { AddressCallBack } from '../addresses/addressRules';
import { EditAddress } from '../addresses/EditAddress';
import { ExchangeConfirm } from './ExchangeConfirm';
import { RewardReceive } from './RewardReceive';

jest.mock('#/api/client/post');
// The headers, the region picker and the bottom spacer are drawn as nothing.
jest.mock('#/ui/header/HeaderV2', () => ({ HeaderV2: () => null }));
jest.mock('#/ui/header/CustomHeader', () => ({ CustomHeader: () => null }));
jest.mock('../addresses/RegionPickerModal', () => ({ RegionPickerModal: () => null }));
jest.mock('#/ui/page/BottomSafeSpacer', () => ({ BottomSafeSpacer: () => null }));
// A string stands for a plain host element, so the children of a row are still drawn and can be
// pressed.
jest.mock('#/ui/lists/AppleStyleSwipeableRow', () => ({ AppleStyleSwipeableRow: 'Row' }));
/**
 * Jest lifts the mock calls above the other code and lets their factories use outside variables
 * whose names begin with `mock`.
 */
const mockNavigation = {
  isFocused: jest.fn(),
  addListener: jest.fn(),
  canGoBack: () => true,
  goBack: jest.fn(),
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => mockNavigation,
}));

const HOME = { id: 1, receiver_name: '家', address: '汉口路', is_default: 1 };
const NEW = { id: 9, receiver_name: '新', is_default: 0 };
/**
 * The type is a text here and a number for the virtual goods below, since both forms occur.
 */
const PHYSICAL = { goods_info: { goods_type: '1' } };
const ORDER = { goods_id: '1', number: '2' };

const navigate = jest.spyOn(RootNavigation, 'navigate');
/**
 * The fields of the requests whose path ends with the name, in the order of sending.
 */
const sent = (name: string) =>
  jest
    .mocked(post)
    .mock.calls.filter(([path]) => path.endsWith(name))
    .map(([, fields]) => fields);
const order = (params = ORDER) => <ExchangeConfirm route={{ key: 'a', name: 'comfirm', params }} />;

/** Every answer takes a second. Order information comes with a refusal, which doesn't count. */
function serve(exchangefirst: object | null, addresses: object[], exchangesecond: object = {}) {
  const answers: Record<string, unknown> = { exchangefirst, addresses };
  jest.mocked(post).mockImplementation((path) => {
    const name = path.split('/').pop() ?? '';
    // Number(true) is 1, so exchangefirst alone is refused. What a test gives for exchangesecond
    // is spread last and overrides code and data.
    const answer = {
      code: Number(name === 'exchangefirst'),
      message: '',
      data: name in answers ? answers[name] : {},
      ...(name === 'exchangesecond' && exchangesecond),
    };
    return new Promise((resolve) => setTimeout(resolve, 1000, answer));
  });
}

/**
 * Both presses come before any time passes. The second that follows is just as long as an answer
 * takes.
 */
async function tapTwice(name: string) {
  fireEvent.press(screen.getByText(name));
  fireEvent.press(screen.getByText(name));
  await wait(1000);
}

/**
 * Plays the part of the address screen: it takes the callBack from the last navigation and hands
 * back NEW, which is in no list that was served.
 */
function chooseNew() {
  fireEvent.press(screen.getByText('请填写收货地址'));
  const [, params] = navigate.mock.lastCall ?? [];
  act(() => (params as { callBack: AddressCallBack }).callBack(NEW));
}

beforeEach(async () => {
  jest.useFakeTimers().clearAllTimers();
  await appStorage.clearAll();
  jest.clearAllMocks();
  mockNavigation.isFocused.mockReturnValue(true);
  createStores();
});

// Physical goods go with an address_id, virtual ones without it even though there is an address.
// With no address, or no goods in the information, nothing goes out.
test.each([
  ['physical goods', PHYSICAL, [HOME], [{ ...ORDER, address_id: 1 }]],
  ['physical goods without an address', PHYSICAL, [], []],
  ['virtual goods', { goods_info: { goods_type: 2 } }, [HOME], [ORDER]],
  ['refused information', {}, [HOME], []],
])(
  '%s: nothing is sent before the information, and at most one request after it',
  async (_, info, addresses, requests) => {
    serve(info, addresses);
    render(order());
    await tapTwice('确认兑换');
    expect(sent('exchangesecond')).toEqual([]);
    // The information came during the wait above, so the first press sends the order and the
    // second finds it under way.
    await tapTwice('确认兑换');
    await wait(1000);
    await tapTwice('确认兑换');
    await wait(1000);
    expect(sent('exchangesecond')).toEqual(requests);
    expect(navigate).toHaveBeenCalledTimes(requests.length);
  },
);

// The last column counts success pages. The first two answers open none; the third opens one for
// each of its two payments.
test.each([
  ['is lost', { code: 400 }, 0],
  ['has no record', { data: null }, 0],
  ['was a success whose page is left', {}, 2],
])(
  'goods whose answer %s are paid again only when the student says so',
  async (_, answer, pages) => {
    // Goods without a type aren't physical, so no address is needed.
    serve({ goods_info: {} }, [], answer);
    render(
      <>
        {order()}
        <OverlayHost />
      </>,
    );
    await wait(1000);
    await tapTwice('确认兑换');
    await tapTwice('确认兑换');
    // The second pair of taps has opened the question and sent nothing.
    expect(sent('exchangesecond')).toHaveLength(1);
    press('仍要兑换');
    await wait(1000);
    expect(sent('exchangesecond')).toHaveLength(2);
    expect(navigate).toHaveBeenCalledTimes(pages);
  },
);

test('other goods wait for their own information, and a deleted address is not used', async () => {
  serve(PHYSICAL, [HOME]);
  render(order());
  await wait(1000);
  // Another goods_id makes another key, so the screen starts again without information and these
  // taps have nothing to order.
  screen.rerender(order({ ...ORDER, goods_id: '2' }));
  await tapTwice('确认兑换');
  // The chosen address came from the list, so it goes with its entry, and physical goods can't be
  // sent without one.
  void stores.userStore.deleteAddress(1);
  await wait(1000);
  await tapTwice('确认兑换');
  expect(screen.getByText('请填写收货地址')).toBeTruthy();
  expect(sent('exchangesecond')).toEqual([]);
});

test('an order waits for the addresses, and who leaves hears of its success', async () => {
  // NEW comes first but isn't the default, and HOME is marked by a text. The address_id of 1 below
  // shows that the mark counts, not the place.
  serve(PHYSICAL, [NEW, { ...HOME, is_default: '1' }]);
  let answer = () => {};
  const list = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // What `serve` has set is kept before it is replaced, so that the other requests pass through
  // and just the address list waits for `answer`.
  const server = jest.mocked(post).getMockImplementation() ?? post;
  jest.mocked(post).mockImplementation(async (path, fields) => {
    if (path.endsWith('addresses')) await list;
    return server(path, fields);
  });
  const said = jest.spyOn(toast, 'info');
  render(order());
  await wait(1000);
  await tapTwice('确认兑换');
  // A list that hasn't come yet must not look like an empty one.
  expect(screen.queryByText('请填写收货地址')).toBeNull();
  answer();
  await wait(1000);

  fireEvent.press(screen.getByText('确认兑换'));
  // The screen loses its focus while the request is under way. The success is still announced, but
  // no page is opened.
  mockNavigation.isFocused.mockReturnValue(false);
  await wait(2000);
  expect(sent('exchangesecond')).toEqual([{ ...ORDER, address_id: 1 }]);
  expect(said.mock.calls).toEqual([['兑换成功', 1000]]);
  expect(navigate).not.toHaveBeenCalled();
});

test('the next student hears nothing of an order', async () => {
  serve({ goods_info: {} }, []);
  render(order());
  await wait(1000);
  fireEvent.press(screen.getByText('确认兑换'));
  // Half of the second that an answer takes, so the session changes while the order is under way.
  await wait(500);
  startSession();
  await wait(1000);
  expect(sent('exchangesecond')).toHaveLength(1);
  expect(navigate).not.toHaveBeenCalled();
});

test('a reward is claimed once, also while the screen takes its leave', async () => {
  serve(null, [HOME]);
  render(<RewardReceive route={{ key: 'a', name: 'gift', params: { id: '3' } }} />);
  await wait(1000);
  chooseNew();
  await tapTwice('确认领取');
  // The answer has come, but the pause of 600 ms after it isn't over. The next two taps fall into
  // that pause and must not send a second claim.
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  await tapTwice('确认领取');
  expect(sent('materialReceive')).toEqual([{ id: '3', address_id: 9 }]);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('the chooser says nothing while it loads, and hands back once', async () => {
  serve(null, [HOME]);
  const callBack = jest.fn();
  // Going back takes the focus away, as it would in the app, so the second press falls on a screen
  // that is already left.
  mockNavigation.goBack.mockImplementationOnce(() =>
    mockNavigation.isFocused.mockReturnValue(false),
  );
  render(<AddressList route={{ key: 'a', name: 'address', params: { callBack } }} />);
  expect(screen.queryByText('您还没有添加收货地址')).toBeNull();
  await wait(1000);
  await tapTwice('汉口路');
  expect(callBack.mock.calls).toEqual([[HOME]]);
});

test('the next student finds nothing of the address that was being edited', async () => {
  serve(null, []);
  const signIn = (token: string) =>
    runInAction(() => {
      stores.userStore.info = { token } as UserInfo;
    });
  signIn('first');
  const params = { type: 1, address: HOME } as const;
  render(<EditAddress route={{ key: 'a', name: 'editaddress', params }} />);
  expect(screen.getByDisplayValue('汉口路')).toBeTruthy();
  // The token changes while the editor is open, and the first student's address has to go from its
  // fields.
  act(() => signIn('second'));
  await wait(1000);
  expect(screen.queryByDisplayValue('汉口路')).toBeNull();
});
