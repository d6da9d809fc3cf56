import { api } from '#/api/catalogue';
import type { LocalFile } from '#/api/catalogue/filePart';
import { uploadForm } from '#/api/catalogue/uploadForm';
import { withNumericCode } from '#/api/client/withNumericCode';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { isRecord } from '#/core/values/isRecord';
import type { UserInfo } from '../types';

let lastSave = 0;

/** Changes one field of the profile. Throws where nobody answers; a refusal is an answer. */
export async function saveProfile(
  change: { nicker: string } | { avatar: LocalFile },
): Promise<ApiResponse<UserInfo>> {
  lastSave += 1;
  const save = lastSave;
  const take = inThisSession((record: UserInfo | null) => {
    const { userStore } = stores;
    // A record without its token would sign the student out, and one that a later save has overtaken would
    // undo that: the profile is asked for instead.
    const isWhole = record?.token && save === lastSave;
    void (isWhole ? userStore.updateUser(record, false) : userStore.init());
  });
  const { data } = await api.updateUserInfo<UserInfo>(await uploadForm(change));
  // A hotel's network sends its login page for everything.
  if (!isRecord(data)) throw new Error('接口超时');
  const answer = withNumericCode(data);
  if (answer.code === 0) take(answer.data);
  return answer;
}
