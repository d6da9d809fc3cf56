import { api } from '#/api/catalogue';
import type { LocalFile } from '#/api/catalogue/filePart';
import { uploadForm } from '#/api/catalogue/uploadForm';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { isRecord } from '#/core/values/isRecord';
import type { UserInfo } from '../types';

/** Changes one field of the profile. Throws where nobody answers; a refusal is an answer. */
export async function saveProfile(
  change: { nicker: string } | { avatar: LocalFile },
): Promise<ApiResponse<UserInfo>> {
  const take = inThisSession((record: UserInfo | null) => {
    const { userStore } = stores;
    // A record without its token would sign the student out: the profile is asked for instead.
    void (record?.token ? userStore.updateUser(record, false) : userStore.init());
  });
  const { data: answer } = await api.updateUserInfo<UserInfo>(await uploadForm(change));
  // A hotel's network sends its login page for everything.
  if (!isRecord(answer)) throw new Error('接口超时');
  if (answer.code === 0) take(answer.data);
  return answer;
}
