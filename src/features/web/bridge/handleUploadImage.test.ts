/*
 * Runs handleUploadImage with a faked picker and a faked api.uploadImg, and checks what reaches
 * the page or the student. A table covers the outcomes that end in a reply. Two more tests cover a
 * request that changes while the picker is open and a picture that can't be read.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { api } from '#/api/catalogue';
import { events } from '#/core/state/events';
import { loadingToast } from '#/core/toast/toast';
import { handleUploadImage } from './handleUploadImage';

// The rest of the module stays real, because handleUploadImage also reads an enum from it when it
// calls the picker.
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

const pick = jest.mocked(launchImageLibraryAsync);
const send = jest.spyOn(api, 'uploadImg');
const PICTURE = { uri: 'data:image/jpeg;base64,AQID', mimeType: 'image/jpeg' };
const PICKED = { canceled: false, assets: [PICTURE] };

const answered = (data: object) => async () => ({ data }) as never;
const failed = async () => {
  throw new Error('413');
};

// Refusal and a lost network look alike to the page: upToOrvFileServer turns a code other than 0
// and a thrown error both into undefined, which is answered with uploadImage-error.
test.each([
  ['thinks better of it', { canceled: true, assets: null }, failed, 'uploadImage-cancel'],
  ['has no picker', undefined, failed, 'uploadImage-error'],
  ['is refused', PICKED, answered({ code: 1, data: {} }), 'uploadImage-error'],
  ['has no network', PICKED, failed, 'uploadImage-error'],
  ['succeeds', PICKED, answered({ code: 0, data: { url: 'a.png' } }), 'uploadImage-success'],
])('a student who %s', async (_, picked, answer, msgType) => {
  if (picked) pick.mockResolvedValue(picked as never);
  else pick.mockRejectedValue(new Error('no picker'));
  send.mockImplementation(answer);
  const reply = jest.fn();
  await handleUploadImage('library', () => ({ reply }));
  const payload = msgType === 'uploadImage-success' ? [{ url: 'a.png' }] : [];
  // The whole list of calls is compared, so a second reply would fail too.
  expect(reply.mock.calls).toEqual([[msgType, ...payload]]);
  expect(loadingToast.shown).toBeNull();
});

test('a picture is for what the page asked last, and goes back to the page that did', async () => {
  let latest = { source: 'contract', reply: jest.fn() };
  const first = latest;
  // The request changes before the picker resolves, so reading latestRequest any earlier would
  // send "contract".
  pick.mockImplementation(async () => {
    latest = { source: 'passport', reply: jest.fn() };
    return PICKED as never;
  });
  send.mockImplementation(answered({ code: 0, data: { url: 'a.png' } }));
  await handleUploadImage(
    'library',
    () => latest,
    () => 1_000,
  );
  const sent = send.mock.lastCall?.[0] as unknown as Iterable<[string, unknown]>;
  expect(Object.fromEntries(sent)).toMatchObject({
    source: 'passport',
    type: '1',
    timestamp: '1000',
  });
  expect(first.reply).not.toHaveBeenCalled();
  expect(latest.reply).toHaveBeenCalledWith('uploadImage-success', { url: 'a.png' });
});

test('a picture that cannot be read is said to the student', async () => {
  // uploadForm is awaited outside upToOrvFileServer, so its error reaches the outer catch, which
  // shows a toast.
  pick.mockResolvedValue({ canceled: false, assets: [{ uri: 'gone:' }] } as never);
  const reply = jest.fn();
  const said = jest.fn();
  const stop = events.on('toast', said);
  await handleUploadImage('library', () => ({ reply }));
  stop();
  expect(said).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'error', text: expect.stringContaining('图片上传失败：') }),
  );
  expect(reply).not.toHaveBeenCalled();
});
