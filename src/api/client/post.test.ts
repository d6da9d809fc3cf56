import {
  createServer,
  type IncomingHttpHeaders,
  type Server,
  type ServerResponse,
} from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { configure } from 'mobx';
import { createStores } from '#/app/createStores';
import { crashReporter } from '#/core/crashes/crashReporter';
import { globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import clientConfig from '../clientConfig';
import { post } from './post';

type Received = { url?: string; body: string; headers: IncomingHttpHeaders };

let server: Server;
let host: string;
let received: Received[];
let answer: (response: ServerResponse) => void;

const answerWith = (body: unknown, status = 200) => {
  answer = (response) => {
    response.statusCode = status;
    response.end(typeof body === 'string' ? body : JSON.stringify(body));
  };
};

beforeAll(async () => {
  server = createServer(async (request, response) => {
    received.push({ url: request.url, headers: request.headers, body: await text(request) });
    answer(response);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

beforeEach(() => {
  // The network runs on what stays real.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  configure({ safeDescriptors: false }); // so that a test can replace an operation
  createStores();
  received = [];
  answerWith({ code: 0, message: '', data: null });
  jest.replaceProperty(globals, 'API_HOST', `${host}/api/`);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [{}, '8516ac99dc60603295de7bdb6a153530', ''],
  [{ a: 1, b: 'a', c: true }, '7381f9dd836a2b2f2f99d682ebb2f4cc', '&a=1&b=a&c=true'],
  [{ a: undefined }, '4c75815de94560beab4328089056319f', ''],
  [{ a: null }, '8a80d6e71c2c41a1a720ea999d612811', '&a='],
  [{ a: [3, 5] }, '4fedde6d1841d5dce4cc41d9ee6e49bf', '&a%5B0%5D=3&a%5B1%5D=5'],
  [
    { a: [{ id: 7 }, { id: 8 }] },
    'e8ee8b3d81d13cf2c3e612c701b6b45d',
    '&a%5B0%5D%5Bid%5D=7&a%5B1%5D%5Bid%5D=8',
  ],
  [{ a: 'é' }, 'e0dd0fafd1a34bb8b9a1b23d46b0199c', '&a=%C3%A9'],
  [{ a: '清华' }, '5242f4882b4cc3d0c98dc44f4bb50d87', '&a=%E6%B8%85%E5%8D%8E'],
])('signs and encodes %j', async (params, sign, pairs) => {
  jest.replaceProperty(clientConfig, 'SECRET', '0123456789abcdef0123456789abcdef');
  await post('path', params);
  expect(received[0]?.body).toBe(`sign=${sign}&timestamp=${Date.now()}${pairs}`);
});

test('says who asks: a guest with empty headers, then the student of the device, then of the store', async () => {
  await post('/rank');
  await appStorage.setItem('user', { id_guest: 5, token: 'stored' });
  await post('rank', {}, { caid: '归因 id', channel: undefined });
  stores.userStore.info = { id_guest: 7, token: 'signed-in' };
  await post(`${host}/elsewhere`, {}, { uid: '' }, true);
  await appStorage.removeItem('user');

  const [guest, stored, signedIn] = received;
  expect(guest).toMatchObject({
    url: '/api//rank',
    headers: {
      'content-type': 'application/x-www-form-urlencoded',
      authorization: '',
      uid: '',
      idfv: '',
      appkey: 'halvenor',
      channel: '1',
      'x-request-id': expect.stringMatching(/^[0-9a-z]+-[0-9a-z]{1,8}$/),
    },
  });
  expect(stored).toMatchObject({
    url: '/api/rank',
    headers: { authorization: 'stored', uid: '5', caid: 'id' },
  });
  expect(stored?.headers).not.toHaveProperty('channel');
  expect(signedIn).toMatchObject({
    url: '/elsewhere',
    headers: { authorization: 'signed-in', uid: '' },
  });
});

const failure = (message: string) => ({ code: 400, message, data: {} });
const SLOW = failure('网络似乎不太稳定，请稍后重试');
const OFFLINE = failure('当前网络连接异常，请检查网络后重试');
const refusal = { code: 1001, message: '请先登录', data: [] };

test.each([
  [200, refusal, refusal],
  [200, { ...refusal, code: '0' }, { ...refusal, code: 0 }],
  [200, { ...refusal, code: '' }, { ...refusal, code: '' }],
  [200, '', failure('接口超时')],
  [200, '<html>Wi-Fi</html>', failure('接口超时')],
  [204, '', failure('接口超时')],
  [201, refusal, failure('接口超时')],
  [500, refusal, failure('Request failed with status code 500')],
])('status %i with %j', async (status, body, result) => {
  answerWith(body, status);
  expect(await post('path')).toEqual(result);
});

test('a broken connection, silence and fields that cannot be sent are answers too', async () => {
  answer = (response) => response.destroy();
  expect(await post('path')).toEqual(OFFLINE);

  answer = () => jest.advanceTimersByTime(30_000);
  expect(await post('path')).toEqual(SLOW);

  const endless: Record<string, unknown> = {};
  endless.itself = endless;
  expect(await post('path', endless)).toEqual(failure('Cyclic object value'));
});

test('granted points show 200 ms after the answer, and are fetched anew', async () => {
  const toasts: string[] = [];
  const stop = events.on('toast', ({ text }) => toasts.push(text));
  const refresh = jest.spyOn(stores.userStore, 'updateUserIntegral').mockResolvedValue();
  const grant = async (code: unknown, integral: unknown) => {
    answerWith({ code, data: { integral } });
    await post('path');
    jest.advanceTimersByTime(199);
    const early = toasts.length;
    jest.advanceTimersByTime(1);
    return toasts.splice(0).slice(early);
  };

  expect(await grant(0, { msg: '浏览奖励 +', integral: 5 })).toEqual(['浏览奖励 +5']);
  expect(await grant('0', { msg: '签到成功' })).toEqual(['签到成功']);
  expect(refresh).toHaveBeenCalledTimes(2);
  expect(await grant(0, 5)).toEqual([]);
  expect(await grant(1, { msg: '浏览奖励 +', integral: 5 })).toEqual([]);
  expect(refresh).toHaveBeenCalledTimes(2);
  stop();
});

test.each([
  [2999, 'path', null],
  [3000, 'path', '3-5s'],
  [5000, 'path', '5-10s'],
  [30_000, 'path', 'timeout'],
  [5000, 'api/behavior/user', null],
])('a request of %i ms to %s is reported as %s', async (duration, path, bucket) => {
  const captureMessage = jest.spyOn(crashReporter, 'captureMessage');
  answer = (response) => {
    jest.advanceTimersByTime(duration);
    response.end('{"code":7,"message":"忙"}');
  };
  await post(path);

  if (!bucket) return expect(captureMessage).not.toHaveBeenCalled();
  const answered = bucket !== 'timeout';
  const url = `${host}/api/path`;
  expect(captureMessage).toHaveBeenCalledWith('slow_http_request', {
    level: 'warning',
    tags: {
      'http.method': 'POST',
      'http.endpoint': url,
      'http.status_code': answered ? '200' : 'unknown',
      'http.duration_bucket': bucket,
    },
    contexts: {
      slow_http_request: {
        method: 'POST',
        url,
        request_id: received[0]?.headers['x-request-id'],
        duration_ms: duration,
        duration_bucket: bucket,
        ...(answered
          ? { status_code: 200, response_code: 7, response_message: '忙' }
          : { error_code: 'ETIMEDOUT', error_message: expect.stringContaining('timeout') }),
      },
    },
  });
});
