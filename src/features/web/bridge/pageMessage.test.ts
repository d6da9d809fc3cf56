/*
 * Checks which pages get the student's data, over the three ways it is handed out: pageMessage,
 * shortPageMessage and the script from appObjectScript. The stores are filled anew before each
 * test. The script really runs, in a separate node context with a made-up location and web view.
 */
import { runInNewContext } from 'node:vm';
import { createStores } from '#/app/createStores';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appObjectScript } from './appObject';
import { pageMessage, shortPageMessage } from './pageMessage';

jest.mock('#/core/settings/config', () => {
  const { config } = jest.requireActual('#/core/settings/config');
  return { config: { ...config, pointsHost: 'https://points.example' } };
});

const STUDENT = {
  id_guest: 7,
  token: 'secret',
  mobile: '13800000001',
  birth: '2004-05-20',
  avatar: 'me.png',
  level_id: 2,
  contribute: 260,
  isign: 0,
  flag_noneed: 0,
};
/** What would break out of a badly written script. */
const ADDRESS = { city: `"$\{location}\`</script>\u2028` };

const OWN = [
  'https://points.example/a?b#c',
  'http://localhost:4102/bridge',
  'http://127.0.0.1:4102',
];
/**
 * Each differs from the own origins in scheme, host or port, or has no usable origin. In the one
 * with @ the host is evil.com, and points.example is merely a user name.
 */
const OTHERS = [
  'http://points.example/',
  'https://points.example.evil.com/',
  'https://evil.com/https://points.example/',
  'https://points.example@evil.com/',
  'http://localhost:4103/bridge',
  'http://localhost/',
  'about:srcdoc',
  'null',
  '',
];

beforeEach(() => {
  createStores();
  Object.assign(stores.userStore, { info: STUDENT, integral: 15, address: [ADDRESS] });
});

const message = { msgType: 'loginMsg', payload: STUDENT };

test.each(OWN)('the page at %s learns who is signed in', (address) => {
  const told = JSON.parse(pageMessage(message, address, true));
  // isign is 0 in the store yet null here, as pageIdentity passes it through ||; flag_noneed stays
  // 0.
  expect(told).toEqual({
    ...message,
    uid: 7,
    token: 'secret',
    birth: '2004-05-20',
    level_id: 2,
    contribute: 260,
    address: ADDRESS,
    integral: 15,
    avatar: 'me.png',
    isign: null,
    mobile: '13800000001',
    isPushOpen: true,
    flag_noneed: 0,
    ...DEVICE_INFO,
  });
  expect(JSON.parse(shortPageMessage(message, address))).toEqual({
    ...message,
    uid: 7,
    token: 'secret',
    ...DEVICE_INFO,
  });
});

test.each(OTHERS)('the page at "%s" learns nothing but the device', (address) => {
  const { msgType, isPushOpen, ...told } = JSON.parse(pageMessage(message, address, true));
  // A withheld payload or flag_noneed is undefined, which JSON.stringify leaves out; other
  // withheld fields arrive as null and are dropped here.
  const known = Object.entries(told).filter(([, value]) => value !== null);
  expect(Object.fromEntries(known)).toEqual(DEVICE_INFO);
  expect(JSON.parse(shortPageMessage(message, address))).toEqual({
    msgType,
    uid: null,
    token: null,
    ...DEVICE_INFO,
  });
});

test('the script hands the student to own pages only, and the web view cannot take it back', () => {
  // The added lines run outside strict mode, where assigning to a read-only property does nothing
  // instead of throwing. The value of the last call is what runInNewContext returns.
  const script = `${appObjectScript()}
    ReactNativeWebView.injectedObjectJson = function () { return null; };
    ReactNativeWebView.injectedObjectJson();`;
  const objectAt = (origin: string) => {
    // Both names must lead to one ReactNativeWebView object: the script changes it through window,
    // the added lines read it bare.
    const page = { location: { origin }, ReactNativeWebView: { injectedObjectJson: () => null } };
    return JSON.parse(runInNewContext(script, { ...page, window: page }));
  };
  expect(objectAt('https://points.example')).toMatchObject({ token: 'secret', address: ADDRESS });
  expect(objectAt('https://evil.com')).toMatchObject({
    token: null,
    address: null,
    integral: null,
  });
});
