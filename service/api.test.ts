import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
import { stringify } from 'qs';
import { api } from './api.ts';
import type { Fields } from './family.ts';
import { ownPages } from './pages/index.ts';
import { signIn } from './students/points.ts';
import { findUser } from './students/users.ts';

const SIGN = '0123456789abcdef0123456789abcdef';

const send = (path: string, body: BodyInit, headers: Record<string, string> = {}) =>
  api.request(path, { method: 'POST', body, headers });

/** To the server, or with a leading slash to any host's address. */
async function post(path: string, fields: Fields = {}, headers: Record<string, string> = {}) {
  const address = path.startsWith('/') ? path : `/index.php/api/${path}`;
  const answer = await send(address, stringify({ sign: SIGN, ...fields }), {
    'Content-Type': 'application/x-www-form-urlencoded',
    ...headers,
  });
  return answer.json();
}

const logged = async (path: string, headers = {}) =>
  (await api.request(`/__requests?path=${path}`, { headers })).json();

const setSwitch = (path: string, change: object, headers = {}) =>
  api.request(`/__switches/${path}`, { method: 'PUT', body: JSON.stringify(change), headers });

afterEach(() => api.request('/__switches', { method: 'DELETE' }));

test('long lists and many fields arrive whole, under a path with single slashes', async () => {
  const items = Array.from({ length: 1_200 }, (_, index) => ({ id: String(index) }));
  await post('v1//app/config', { items, last: '清华' });
  expect(await logged('v1/app/config')).toMatchObject([
    { path: 'v1/app/config', fields: { items, last: '清华' }, status: 200, code: 0 },
  ]);
});

test('a nickname and a picture change the student that the token names, also after a restart', async () => {
  const Authorization = 'local-13911112222-1790000000000';
  const form = new FormData();
  form.set('sign', 'word');
  form.set('nicker', '小满');
  form.set('avatar', new File(['png'], 'avatar.png', { type: 'image/png' }));
  await send('/index.php/api/v1/user/profile/update', form, { Authorization });

  const { data } = await post('v1/user/profile/show', {}, { Authorization });
  expect(data).toMatchObject({ mobile: '13911112222', nicker: '小满', token: Authorization });
  expect(await (await api.request(new URL(data.avatar).pathname)).text()).toBe('png');
  expect(await post('v1/user/profile/show')).toMatchObject({ code: 401 });
});

test('a task adds once to points and contribution, and lifts the level', async () => {
  const headers = { Authorization: 'local-13911113333-1790000000000' };
  await post('article/view', { id: 3 }, headers);
  const user = findUser('13911113333');
  if (!user) throw new Error('The service knows no such student');
  signIn(user);
  signIn(user);
  expect(user.info).toMatchObject({ contribute: 5, level_id: 2 });
  const { data } = await post('guestlevel/app/detailList', { page: 1, size: 20 }, headers);
  expect(data.list).toMatchObject([{ change_reason: '阅读一篇留学文章', change_score: 5 }]);
});

test('a request without a sign is refused', async () => {
  expect(await post('v1/app/config', { sign: undefined })).toMatchObject({ code: 1 });
});

test('switches act on one path of either host, so often as they say, and for the test that set them', async () => {
  await setSwitch('api/behavior/user', { answer: { code: 7 }, times: 1 });
  const record = () => post('/api/behavior/user');
  expect([await record(), await record()]).toMatchObject([{ code: 7 }, { code: 0 }]);

  const mine = { 'x-test': 'mine' };
  await setSwitch('*', { answer: { code: 8 } }, mine);
  expect(await post('v1/app/config', {}, mine)).toEqual({ code: 8 });
  expect(await post('v1/app/config')).toMatchObject({ code: 0 });
  expect(await logged('v1/app/config', mine)).toMatchObject([{ code: 8 }]);
});

test('a switch breaks the answer or the connection', async () => {
  const server = createAdaptorServer({ fetch: api.fetch }).listen(0);
  const { port } = server.address() as AddressInfo;
  const ask = () => fetch(`http://localhost:${port}/index.php/api/v1/broken`, { method: 'POST' });

  await setSwitch('v1/broken', { status: 204, times: 1 });
  expect((await ask()).status).toBe(204);
  await setSwitch('v1/broken', { status: 0 });
  await expect(ask()).rejects.toThrow('fetch failed');
  server.close();
});

test.each([
  ['univ/1', '帝国理工学院'],
  ['majr/1', '帝国理工学院管理学理学硕士'],
  ['newst/1', '萧同学'],
  ['article/1', '英国硕士申请这一年'],
  ['univ/999', '页面不存在'],
])('the copied link %s shows %s to a friend without the app', async (path, text) => {
  expect(await (await ownPages.request(`/${path}`)).text()).toContain(text);
});
