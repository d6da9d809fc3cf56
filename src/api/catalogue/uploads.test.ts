/*
 * Sends real uploads to a local HTTP server and checks the path, headers and form that arrive. One
 * server serves all the tests: its handler parses each body, leaves the request in `received` and
 * answers with the shared `status`. A test therefore sets its student and status first, awaits the
 * upload, and only then reads `received`.
 */
import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { buffer } from 'node:stream/consumers';
import { createStores } from '#/app/createStores';
import { config } from '#/core/settings/config';
import { DEVICE_INFO, globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { uploadForm } from './uploadForm';
import { uploads } from './uploads';

let server: Server;
let status = 200;
/**
 * Holds the latest request only; a second upload in the same test replaces it.
 */
let received: { url?: string; headers: IncomingHttpHeaders; form: FormData };

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const { url, headers } = request;
    // A `Response` around the collected bytes lets `formData` do the multipart parsing. It needs
    // the request's content type, which carries the boundary between the parts.
    const body = new Response(new Uint8Array(await buffer(request)), {
      headers: { 'Content-Type': headers['content-type'] ?? '' },
    });
    // Typed as the phones' form, which can't be read.
    const form = (await body.formData()) as unknown as FormData;
    // Stored before the answer ends, so it is in place once the awaited upload returns.
    received = { url, headers, form };
    response.statusCode = status;
    response.end(JSON.stringify({ code: 0, message: '', data: { url: 'a.png' } }));
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => server.close());

beforeEach(() => {
  // The first test signs a student in and the second begins as a guest, so the stores are made
  // anew each time.
  createStores();
  status = 200;
  const { port } = server.address() as AddressInfo;
  // `uploads` reads the host at each call, so replacing the property is enough to redirect it.
  jest.replaceProperty(globals, 'API_HOST', `http://127.0.0.1:${port}/api/`);
});
afterEach(() => jest.restoreAllMocks());

test('a picture goes up with the word in place of a sign, and without the student', async () => {
  stores.userStore.info = { id_guest: 7, token: 'secret' };
  // A data address carries its own bytes. Four base64 characters without padding make three bytes,
  // hence the size 3 expected below.
  const picture = { uri: 'data:image/jpeg;base64,AQID', name: 'image.png', type: 'image/jpeg' };
  const form = await uploadForm({ file: picture }, { source: 'contract', type: '1' });
  const answer = await uploads.uploadImg<{ url: string }>(form);
  expect(answer.data.data?.url).toBe('a.png');

  expect(received.url).toBe('/api/v1/uploads/file');
  expect(received.headers).not.toHaveProperty('authorization');
  expect(received.headers).not.toHaveProperty('uid');
  // The order counts too: content, then time and word, then the extras, as `uploadForm` appends
  // them.
  expect([...received.form.keys()]).toEqual(['file', 'timestamp', 'sign', 'source', 'type']);
  expect(received.form.get('sign')).toBe(config.uploadWord);
  const file = received.form.get('file') as File;
  expect([file.name, file.type, file.size]).toEqual(['image.png', 'image/jpeg', 3]);
});

test('the profile names the student and the device; a guest has no token to send', async () => {
  await uploads.updateUserInfo(await uploadForm({ nicker: '小明' }));
  expect(received.url).toBe('/api/v1/user/profile/update');
  expect(received.form.get('nicker')).toBe('小明');
  expect(received.headers).not.toHaveProperty('authorization');

  stores.userStore.info = { id_guest: 7, token: 'secret' };
  await uploads.updateUserInfo(await uploadForm({ nicker: '小明' }));
  // Node lower-cases header names and gives values as text, so `appKey` arrives as `appkey` and 7
  // as '7'.
  expect(received.headers).toMatchObject({
    authorization: 'secret',
    uid: '7',
    appkey: DEVICE_INFO.appKey,
    deviceid: DEVICE_INFO.deviceId,
  });
});

test('a refused upload is thrown', async () => {
  status = 413;
  // By default axios rejects a status outside 200 to 299 and names it in the message.
  await expect(uploads.uploadImg(await uploadForm({ nicker: '' }))).rejects.toThrow('413');
});
