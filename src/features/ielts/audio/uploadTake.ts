import { api } from '#/api/catalogue';
import { uploadForm } from '#/api/catalogue/uploadForm';
import type { ApiResponse } from '#/api/types';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { TAKE_EXTENSION } from './takeExtension';

const KEYS = {
  practice: (time: number) => `voice-file/list/${time}_yasi`,
  exam: (time: number) => `voice-file/mock_test/${time}_mock_test`,
};

type Variant = keyof typeof KEYS;

/** Answers the key under which the object store keeps the take, or nothing. */
async function storeTake(variant: Variant, token: string) {
  const { isFinish, uri } = stores.audioStore.recordInfo;
  if (!isFinish || !uri) return undefined;
  const file = { uri, name: `sound.${TAKE_EXTENSION}`, type: `audio/${TAKE_EXTENSION}` };
  const key = `${KEYS[variant](clock.now())}.${TAKE_EXTENSION}`;
  try {
    const form = await uploadForm(
      { file },
      { source: 'config', path: 'voice-file/list', key, token },
    );
    return (await api.uploadFile<{ key?: string } | null>(form)).data?.key;
  } catch {
    return undefined;
  }
}

/**
 * Ends the take, sends it to the object store and hands its address to `release`, whose answer it gives.
 * There is none when the upload failed or the answer has no words, which it has said then, or when `signal`
 * has called it off.
 */
export async function uploadTake(
  variant: Variant,
  release: (answer_audo: string) => Promise<ApiResponse>,
  signal: AbortSignal,
): Promise<ApiResponse | undefined> {
  const { audioStore } = stores;
  const fail = () => void toast.text('上传失败,请重试');

  await audioStore.onStopRecord();
  const token = audioStore.uploadToken || (await audioStore.getUploadToken());
  if (signal.aborted) return undefined;
  if (!token) return fail();

  const key = await storeTake(variant, token);
  if (!key) audioStore.clearToken();
  const answer = key && !signal.aborted ? await release(`${config.configHost}/${key}`) : undefined;
  if (signal.aborted) return undefined;
  return answer?.code === 0 || answer?.message ? answer : fail();
}
