import { api } from '#/api/catalogue';
import { post } from '#/api/client/post';
import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse, Fields } from '#/api/types';
import { type Stores, stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { AudioStore } from './audio/AudioStore';
import { fakeAudio } from './audio/fakeAudio';
import * as loader from './audio/loadAudioPort';

export const ok = (data: unknown = {}): ApiResponse => ({ code: 0, message: '', data });
export const REFUSED: ApiResponse = { code: 1, message: '服务繁忙', data: null };
export const LOST: ApiResponse = { code: NO_REPLY, message: '网络异常', data: {} };

export const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

/** An answer that takes its time. */
export const after = <T>(ms: number, value: T) =>
  new Promise<T>((resolve) => setTimeout(resolve, ms, value));

type Server = Record<string, (fields: Fields) => ApiResponse | Promise<ApiResponse>>;

/**
 * For tests that have mocked `post` and `filePart`: a fresh audio store on the fake port, and a server whose
 * paths go by their last word and succeed unless `server` says otherwise.
 */
export async function testBench(server: Server = {}) {
  jest.restoreAllMocks();
  jest.useFakeTimers().clearAllTimers();
  await fakeAudio.stopRecorder();
  jest.spyOn(loader, 'loadAudioPort').mockResolvedValue(fakeAudio);
  stores.audioStore = new AudioStore();
  stores.userStore = { info: null } as Stores['userStore'];

  const requests: [string, Fields][] = [];
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    const name = path.split('/').pop() ?? '';
    requests.push([name, fields]);
    return server[name]?.(fields) ?? ok({ token: 'token' });
  });
  const upload = jest.spyOn(api, 'uploadFile');
  const storeAfter = (ms: number, data: object = { key: 'stored' }) =>
    upload.mockImplementation(() => after(ms, { data }) as ReturnType<typeof api.uploadFile>);
  storeAfter(0);

  return {
    audio: stores.audioStore,
    upload,
    storeAfter,
    toasts: jest.spyOn(toast, 'text'),
    sent: (name: string) => requests.filter(([path]) => path === name).map(([, fields]) => fields),
  };
}
