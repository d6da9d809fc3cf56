import axios, { type RawAxiosRequestHeaders } from 'axios';
import { _getUserInfo } from '#/api/client/getUserInfo';
import { post } from '#/api/client/post';
import type { ApiResponse } from '#/api/types';
import { config } from '#/core/settings/config';
import { DEVICE_INFO, globals } from '#/core/settings/globals';

const TEN_MINUTES = 600_000;

/** Answers the raw HTTP answer and throws on every failure, unlike signed requests. */
const upload = <Body>(
  url: string,
  form: FormData,
  headers: RawAxiosRequestHeaders = {},
  timeout = TEN_MINUTES,
) =>
  axios.post<Body>(url, form, {
    headers: { Accept: 'application/json', 'Content-Type': 'multipart/form-data', ...headers },
    timeout,
  });

/** Files, and the profile that goes up as a form. `uploadForm` builds what they take. */
export const uploads = {
  getUploadToken: <T>() => post<T>('uploads/token', { source: 'config' }),
  uploadImg: <T>(form: FormData) =>
    upload<ApiResponse<T>>(`${globals.API_HOST}v1/uploads/file`, form),
  /** To the object store, whose answer has no envelope. */
  uploadFile: <T>(form: FormData) => upload<T>(config.objectStore, form),
  updateUserInfo: async <T>(form: FormData) => {
    const { token, id_guest } = await _getUserInfo();
    const { appKey, deviceType, deviceId, version, mobiletype } = DEVICE_INFO;
    return upload<ApiResponse<T>>(
      `${globals.API_HOST}v1/user/profile/update`,
      form,
      { Authorization: token, uid: id_guest, appKey, deviceType, deviceId, version, mobiletype },
      0,
    );
  },
};
